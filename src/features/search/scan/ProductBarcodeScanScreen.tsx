import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BottomTabs } from '@/core/routes';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { selectIsPendingProductGet } from '@/features/products/details/selectors';
import type { ScannedCode } from '@/platform/BarcodeCamera';
import { BarcodeScannerOverlay } from '@/ui/camera/BarcodeScannerOverlay';
import { ErrorBox } from '@/ui/controls/ErrorBox';
import { GlobalHeader } from '@/ui/headers/GlobalHeader';
import { Colors } from '@/ui/theme/colors';
import { fetchAndNavigateToProduct } from '../state/fetchAndNavigateToProduct';
import { barcodeTypeInterpreter, checkIsGiftCardScanned, formatUpc } from './barcode';
import { barcodeInvalidScanEvent, barcodeScanSuccessEvent } from './events';
import { ProductBarcodeLoadingScreen } from './ProductBarcodeLoadingScreen';
import { ProductBarcodeScannedGiftCardOptions } from './ProductBarcodeScannedGiftCardOptions';
import { useLeaveScanner } from './useLeaveScanner';

const QR_CODE_MESSAGE = 'Oops! \nQR Code scan not currently supported.';

/** Takes one code: of a product, which then opens, or of a gift card. */
export function ProductBarcodeScanScreen() {
  const dispatch = useAppDispatch();
  const app = useNavigation().getParent();
  const leaveTo = useLeaveScanner();
  const isLoadingProduct = useAppSelector(selectIsPendingProductGet);
  const [message, setMessage] = useState('');
  const [giftCard, setGiftCard] = useState('');

  function handleScan({ type, data }: ScannedCode) {
    const scanType = barcodeTypeInterpreter(type);
    if (scanType === 'qr') {
      barcodeInvalidScanEvent(data);
      setMessage(QR_CODE_MESSAGE);
    } else if (checkIsGiftCardScanned(data)) {
      setGiftCard(data);
    } else {
      findProduct(formatUpc(data, scanType));
    }
  }

  function findProduct(query: string) {
    barcodeScanSuccessEvent(query);
    leaveTo(BottomTabs.EXPLORE);
    // The scanner is gone when the product is found.
    if (app) {
      dispatch(fetchAndNavigateToProduct({ query, navigation: { ...app, isFocused: () => true } }));
    }
  }

  if (isLoadingProduct) return <ProductBarcodeLoadingScreen />;
  return (
    <View style={styles.screen}>
      <GlobalHeader
        backText="Cancel"
        onGoBackFunction={() => leaveTo(BottomTabs.EXPLORE)}
        overrideBackFunction
        textAlign="center"
        title="Scan a barcode"
        titleStyle="secondary"
      />
      <BarcodeScannerOverlay onScan={handleScan} />
      <View style={styles.message}>
        <ErrorBox message={message} />
      </View>
      {giftCard !== '' && (
        <ProductBarcodeScannedGiftCardOptions
          onClose={() => setGiftCard('')}
          scannedInput={giftCard}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.BLACK },
  message: { position: 'absolute', top: 0, left: 0, right: 0 },
});
