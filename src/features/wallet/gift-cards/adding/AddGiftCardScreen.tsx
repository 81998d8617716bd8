import { useNavigation } from '@react-navigation/native';
import { BarcodeScanStackScreens, RootStackScreens } from '@/core/routes';
import { useWithCamera } from '@/ui/camera/useWithCamera';
import { AddGiftCardWithScanView } from './AddGiftCardWithScanView';
import { useSaveGiftCard } from './useSaveGiftCard';

/** Takes a gift card into the wallet, or leads to the camera that reads several. */
export function AddGiftCardScreen() {
  const navigation = useNavigation();
  const openScanner = useWithCamera(() => navigation.navigate(RootStackScreens.BARCODE_SCANNER));
  const { errorMessage, save } = useSaveGiftCard({
    onSaved: () =>
      navigation.navigate(RootStackScreens.BARCODE_SCANNER, {
        screen: BarcodeScanStackScreens.BARCODE_SCAN_SUMMARY,
      }),
  });
  return (
    <AddGiftCardWithScanView
      errorMessage={errorMessage}
      handleOnPressScan={openScanner}
      handleOnSubmit={save}
      showCameraIcon
    />
  );
}
