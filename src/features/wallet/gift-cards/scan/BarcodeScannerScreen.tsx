/*
 * Sends each accepted barcode on to the page that asks for the PIN, and tells the scanner how many
 * cards the series has so far.
 */
import { useNavigation } from '@react-navigation/native';
import { BarcodeScanStackScreens } from '@/core/routes';
import { useAppSelector } from '@/core/store/hooks';
import { selectRecentlyUploadedGiftCardNumbers } from '../selectors';
import { BarcodeScannerView } from './BarcodeScannerView';

/** Scans several gift cards one after the other. */
export function BarcodeScannerScreen() {
  const navigation = useNavigation();
  // Only the length matters here; it is 0 again once the summary has cleared the list.
  const { length } = useAppSelector(selectRecentlyUploadedGiftCardNumbers);
  return (
    <BarcodeScannerView
      handleBarCodeScanned={({ data: scannedNumber }) =>
        navigation.navigate(BarcodeScanStackScreens.BARCODE_SCAN_SUCCESS, { scannedNumber })
      }
      scannedCardsInSessionCount={length}
    />
  );
}
