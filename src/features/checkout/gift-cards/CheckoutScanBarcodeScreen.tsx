import { useNavigation } from '@react-navigation/native';
import { CheckoutStackScreens } from '@/core/routes';
import { BarcodeScannerView } from '@/features/wallet/gift-cards/adding/BarcodeScannerView';
import { useReadingHint } from '@/features/wallet/gift-cards/adding/useReadingHint';
import { useNavigateLock } from '@/ui/screens/useNavigateLock';

/** Has the camera read a gift card to pay with. */
export function CheckoutScanBarcodeScreen() {
  const navigation = useNavigation();
  const navigateLock = useNavigateLock();
  const hint = useReadingHint();
  return (
    <BarcodeScannerView
      errorMessage={hint}
      handleBarCodeScanned={({ data: scannedNumber }) => {
        if (!navigateLock()) return;
        navigation.navigate(CheckoutStackScreens.SCAN_SUCCESS_SCREEN, { scannedNumber });
      }}
    />
  );
}
