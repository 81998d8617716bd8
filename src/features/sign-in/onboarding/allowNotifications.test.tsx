/*
 * Declines on the notifications screen, then makes the permission request of a later start and
 * checks that the system is never asked.
 */
import { fireEvent, screen } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { RootStackScreens } from '@/core/routes';
import { requestUserPermission } from '@/features/notifications/permission/permissions';
import { NotificationPermission } from '@/platform/notificationPermission';
import { testApp } from '@/testing/app';
import { drawScreens, navigation, ParamsPage } from '@/testing/screens';
import { AllowNotificationsScreen } from './AllowNotificationsScreen';

test('doesn’t ask for notifications again at the next start when the shopper has declined', async () => {
  // The spy sits on the platform call, below the code that remembers the answer, so that code
  // really runs.
  const request = vi.spyOn(NotificationPermission, 'request');
  const screens = { Allow: AllowNotificationsScreen, [RootStackScreens.MAIN]: ParamsPage };
  drawScreens(testApp().store, screens);
  fireEvent.click(screen.getByText('No thanks'));
  // Also proves that declining has ended the onboarding.
  expect(navigation.getCurrentRoute()?.name).toBe(RootStackScreens.MAIN);
  await requestUserPermission();
  expect(request).not.toHaveBeenCalled();
});
