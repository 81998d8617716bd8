/*
 * Connects the entry form with the saving hook and the camera. The form passes its card to `save`
 * and shows the hook's error message if the wallet has none.
 */
import { useNavigation } from '@react-navigation/native';
import { BarcodeScanStackScreens, RootStackScreens } from '@/core/routes';
import { useWithCamera } from '@/ui/camera/useWithCamera';
import { AddGiftCardWithScanView } from './AddGiftCardWithScanView';
import { useSaveGiftCard } from './useSaveGiftCard';

/** Adds a gift card to the wallet. Can also open the camera to scan several. */
export function AddGiftCardScreen() {
  const navigation = useNavigation();
  const openScanner = useWithCamera(() => navigation.navigate(RootStackScreens.BARCODE_SCANNER));
  // Names the summary inside the scanner's stack, so a saved card leads there and not to the
  // camera.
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
