import { act, screen } from '@testing-library/react';
import { afterEach, expect, test, vi } from 'vitest';
import { ScreenCapture } from '@/platform/screenCapture';
import { newGuest } from '@/testing/guest';
import { testSandbox } from '@/testing/sandbox';
import { drawScreens } from '@/testing/screens';
import { signIn } from '@/testing/session';
import { getGiftCards } from './gift-cards/operations';
import { OfferBarcodeSheet } from './offers/details/OfferBarcodeSheet';
import { RewardsSheetWindow } from './rewards-sheet/RewardsSheetWindow';

const sandbox = testSandbox();
const onClose = () => {};
const Rewards = () => <RewardsSheetWindow onClose={onClose} />;
const Offer = () => <OfferBarcodeSheet barcodeId="4417" onClose={onClose} />;

afterEach(() => vi.unstubAllEnvs());

// On Android, a modal window is only protected from screenshots if the screen behind it was
// protected when it opened.
test.each([
  ['rewards', Rewards],
  ['an offer', Offer],
])('opens the barcode of %s only after the phone has blocked screenshots', async (_, Page) => {
  const { store, rest } = await newGuest(sandbox().world);
  await signIn();
  store.dispatch(getGiftCards());
  await rest();
  vi.stubEnv('EXPO_PUBLIC_APP_ENV', 'production');
  let refuse = (_: Error) => {};
  const guarding = new Promise<void>((_, reject) => {
    refuse = reject;
  });
  vi.spyOn(ScreenCapture, 'prevent').mockReturnValueOnce(guarding);
  drawScreens(store, { Page });
  expect(screen.queryByRole('dialog')).toBeNull();
  // If the phone can't block screenshots, the barcode is shown anyway, because the shopper is
  // waiting at the checkout.
  await act(async () => refuse(new Error('No activity')));
  expect(screen.getByRole('dialog')).toBeTruthy();
  expect(screen.getAllByLabelText('Barcode')).not.toHaveLength(0);
});
