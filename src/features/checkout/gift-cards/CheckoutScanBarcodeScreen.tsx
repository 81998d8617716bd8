/*
 * Shows the barcode scanner and passes the data of a scanned code on, unchecked, as the number for
 * the screen that completes the card.
 */
import { useNavigation } from '@react-navigation/native';
import { CheckoutStackScreens } from '@/core/routes';
import { BarcodeScannerView } from '@/features/wallet/gift-cards/scan/BarcodeScannerView';

/** Scans a gift card to pay with. */
export function CheckoutScanBarcodeScreen() {
  const navigation = useNavigation();
  return (
    <BarcodeScannerView
      handleBarCodeScanned={({ data: scannedNumber }) =>
        navigation.navigate(CheckoutStackScreens.SCAN_SUCCESS_SCREEN, { scannedNumber })
      }
    />
  );
}
