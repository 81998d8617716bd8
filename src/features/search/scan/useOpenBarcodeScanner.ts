import { useNavigation } from '@react-navigation/native';
import type { NameIn } from '@/core/routeParams';
import { ProductBarcodeScanStackScreens, RootStackScreens } from '@/core/routes';
import { Camera } from '@/platform/camera';
import { showCameraDisabledAlert } from '@/ui/camera/showCameraDisabledAlert';
import { useWhileOpen } from '@/ui/screens/useWhileOpen';
import { openBarcodeScannerEvent } from './events';

/**
 * Returns a function that opens the scanner. If the phone is going to ask for camera access, an
 * explanation is shown first.
 */
export function useOpenBarcodeScanner(origin: string) {
  const navigation = useNavigation();
  const whileOpen = useWhileOpen();

  const open = whileOpen((screen: NameIn<typeof ProductBarcodeScanStackScreens>) =>
    navigation.navigate(RootStackScreens.PRODUCT_BARCODE_SCANNER, { screen }),
  );

  return async () => {
    const permission = await Camera.permission();
    if (permission === 'denied') return showCameraDisabledAlert();
    if (permission !== 'granted') return open(ProductBarcodeScanStackScreens.CAMERA_PROMPT);
    openBarcodeScannerEvent(origin);
    open(ProductBarcodeScanStackScreens.SCAN_SCREEN);
  };
}
