import { useNavigation } from '@react-navigation/native';
import { CheckoutStackScreens } from '@/core/routes';
import { AddGiftCardWithScanView } from '@/features/wallet/gift-cards/adding/AddGiftCardWithScanView';
import { useWithCamera } from '@/ui/camera/useWithCamera';
import { FullScreenActivityIndicator } from '@/ui/loaders/FullScreenActivityIndicator';
import { useNewGiftCard } from './useNewGiftCard';

const FAILURE = 'Error adding gift card';

/** Adds another gift card to pay with. Its number can be typed or scanned. */
export function GiftCardScreen() {
  const navigation = useNavigation();
  const { enteredNumber, errorMessage, isBusy, pay } = useNewGiftCard({
    onPaying: () => navigation.goBack(),
    walletFailure: FAILURE,
    cartFailure: (reason) => reason || FAILURE,
  });

  const scan = useWithCamera(() => navigation.navigate(CheckoutStackScreens.BARCODE_SCANNER));

  if (isBusy) return <FullScreenActivityIndicator />;
  return (
    <AddGiftCardWithScanView
      // After an error, only the PIN has to be entered again.
      defaultCardNumber={enteredNumber}
      errorMessage={errorMessage}
      handleOnPressScan={scan}
      handleOnSubmit={pay}
      showCameraIcon
    />
  );
}
