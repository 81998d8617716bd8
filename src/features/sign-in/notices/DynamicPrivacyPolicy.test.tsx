import { render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { expect, test, vi } from 'vitest';
import { Linking } from '@/platform/linking';
import { DynamicPrivacyPolicy } from './DynamicPrivacyPolicy';

test('links only the name of the privacy policy, and reports when it is opened', async () => {
  globalThis.__reports = [];
  const open = vi.spyOn(Linking, 'open').mockRejectedValue(new Error('No browser'));
  const { container } = render(
    <DynamicPrivacyPolicy linkingURL="https://quorvel.example/privacy" text="You agree to our" />,
  );
  expect(container.textContent).toBe('You agree to our Privacy Policy.');
  await userEvent.click(screen.getByText(/^You agree/));
  expect(open).not.toHaveBeenCalled();
  await userEvent.click(screen.getByLabelText('Quorvel Privacy Policy'));
  expect(open).toHaveBeenCalledExactlyOnceWith('https://quorvel.example/privacy');
  expect(globalThis.__reports[0]?.details[0]).toBe('view_privacy_policy');
});
