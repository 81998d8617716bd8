/*
 * Completes a scanned card: the scanned number prefills the form, and `pay` from `useNewGiftCard`
 * handles the submission.
 */
import { useNavigation } from '@react-navigation/native';
import { CheckoutStackScreens } from '@/core/routes';
import { AddGiftCardWithScanView } from '@/features/wallet/gift-cards/adding/AddGiftCardWithScanView';
import { useScannedNumber } from '@/features/wallet/gift-cards/scan/useScannedNumber';
import { FullScreenActivityIndicator } from '@/ui/loaders/FullScreenActivityIndicator';
import { returnTo } from '@/ui/screens/navigation';
import { useNewGiftCard } from './useNewGiftCard';

/** Asks for the PIN of a scanned gift card, then pays with it. */
export function CheckoutScanSuccessScreen() {
  const navigation = useNavigation();
  const scannedNumber = useScannedNumber();
  const { errorMessage, isBusy, pay } = useNewGiftCard({
    isCamera: true,
    onPaying: () => returnTo(navigation, CheckoutStackScreens.CHECKOUT),
    walletFailure: 'Error adding giftcard',
    // Ignores whatever it is called with, so each cart failure shows the same text.
    cartFailure: () =>
      'Error adding gift card. Card either has balance of $0 or has been entered in incorrectly.',
  });

  // The loader replaces the form, which therefore mounts anew after a failure, with the scanned
  // number and the error message.
  if (isBusy) return <FullScreenActivityIndicator />;
  return (
    <AddGiftCardWithScanView
      defaultCardNumber={scannedNumber}
      errorMessage={errorMessage}
      handleOnSubmit={pay}
    />
  );
}
