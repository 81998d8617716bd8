/*
 * Sorts scanned codes into three paths. A QR code puts a message over the camera, a gift card
 * number is kept in state and opens the options on top, and anything else is converted to a search
 * text for useScannedProduct, which closes the scanner before it searches. While a product is
 * being fetched, the loading screen takes the place of the camera.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BottomTabs } from '@/core/routes';
import { useAppSelector } from '@/core/store/hooks';
import { selectIsPendingProductGet } from '@/features/products/details/selectors';
import type { ScannedCode } from '@/platform/BarcodeCamera';
import { BarcodeScannerOverlay } from '@/ui/camera/BarcodeScannerOverlay';
import { ErrorBox } from '@/ui/controls/ErrorBox';
import { PageHeader } from '@/ui/headers/PageHeader';
import { Colors } from '@/ui/theme/colors';
import { barcodeTypeInterpreter, checkIsGiftCardScanned, formatUpc } from './barcode';
import { barcodeInvalidScanEvent } from './events';
import { ProductBarcodeLoadingScreen } from './ProductBarcodeLoadingScreen';
import { ProductBarcodeScannedGiftCardOptions } from './ProductBarcodeScannedGiftCardOptions';
import { useLeaveScanner } from './useLeaveScanner';
import { useScannedProduct } from './useScannedProduct';

const QR_CODE_MESSAGE = 'Oops! \nQR Code scan not currently supported.';

/** Scans a barcode. A product is opened; for a gift card, the shopper gets several options. */
export function ProductBarcodeScanScreen() {
  const leaveTo = useLeaveScanner();
  const openProduct = useScannedProduct();
  const isLoadingProduct = useAppSelector(selectIsPendingProductGet);
  const [message, setMessage] = useState('');
  // Empty means that no gift card was scanned. A gift card number has 19 characters, so a scanned
  // one can't be mistaken for this.
  const [giftCard, setGiftCard] = useState('');

  function handleScan({ type, data }: ScannedCode) {
    const scanType = barcodeTypeInterpreter(type);
    // Checked before the content, so that a QR code containing a gift card number is still
    // rejected. An unknown type is undefined and continues below.
    if (scanType === 'qr') {
      barcodeInvalidScanEvent(data);
      setMessage(QR_CODE_MESSAGE);
    } else if (checkIsGiftCardScanned(data)) {
      setGiftCard(data);
    } else {
      // For example, '0899972550015' scanned as EAN-13 is searched for as '89997255001'.
      openProduct(formatUpc(data, scanType));
    }
  }

  // Must stay below the hooks, which have to run in the same order on each render. The message and
  // gift card survive the switch, because this component stays mounted.
  if (isLoadingProduct) return <ProductBarcodeLoadingScreen />;
  return (
    <View style={styles.screen}>
      <PageHeader
        backText="Cancel"
        onGoBackFunction={() => leaveTo({ screen: BottomTabs.EXPLORE })}
        overrideBackFunction
        title="Scan a barcode"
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
