import { useNavigation } from '@react-navigation/native';
import { CheckoutStackScreens } from '@/core/routes';
import { AddGiftCardWithScanView } from '@/features/wallet/gift-cards/adding/AddGiftCardWithScanView';
import { Camera } from '@/platform/camera';
import { showCameraDisabledAlert } from '@/ui/camera/showCameraDisabledAlert';
import { FullScreenActivityIndicator } from '@/ui/loaders/FullScreenActivityIndicator';
import { useWhileOpen } from '@/ui/screens/useWhileOpen';
import { useNewGiftCard } from './useNewGiftCard';

const FAILURE = 'Error adding gift card';

/** Takes a further gift card to pay with, typed in or read by the camera. */
export function GiftCardScreen() {
  const navigation = useNavigation();
  const whileOpen = useWhileOpen();
  const { errorMessage, isBusy, pay } = useNewGiftCard({
    onPaying: () => navigation.goBack(),
    walletFailure: FAILURE,
    cartFailure: (reason) => reason || FAILURE,
  });

  const openScanner = whileOpen(() => navigation.navigate(CheckoutStackScreens.BARCODE_SCANNER));
  async function scan() {
    const permission = await Camera.permission();
    if (permission === 'denied') return showCameraDisabledAlert();
    if (permission === 'granted' || (await Camera.requestPermission()) === 'granted') openScanner();
  }

  if (isBusy) return <FullScreenActivityIndicator />;
  return (
    <AddGiftCardWithScanView
      errorMessage={errorMessage}
      handleOnPressScan={scan}
      handleOnSubmit={pay}
      showCameraIcon
    />
  );
}
