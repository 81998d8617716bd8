import { useNavigation } from '@react-navigation/native';
import { CheckoutStackScreens } from '@/core/routes';
import { AddGiftCardWithScanView } from '@/features/wallet/gift-cards/adding/AddGiftCardWithScanView';
import { useWithCamera } from '@/ui/camera/useWithCamera';
import { FullScreenActivityIndicator } from '@/ui/loaders/FullScreenActivityIndicator';
import { useNewGiftCard } from './useNewGiftCard';

const FAILURE = 'Error adding gift card';

/** Takes a further gift card to pay with, typed in or read by the camera. */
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
      // After a failure only the PIN has to be typed again.
      defaultCardNumber={enteredNumber}
      errorMessage={errorMessage}
      handleOnPressScan={scan}
      handleOnSubmit={pay}
      showCameraIcon
    />
  );
}
