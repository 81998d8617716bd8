/*
 * Shows an offer's barcode in a bottom sheet, with bars sized to the window. Nothing is drawn
 * unless usePreventScreenCapture returns a truthy value. A feature flag decides whether the code
 * is also printed as text below the bars.
 */
import { StyleSheet, Text, useWindowDimensions } from 'react-native';
import { useFeatureFlag } from '@/core/remote-config/flags';
import { usePreventScreenCapture } from '@/ui/screens/usePreventScreenCapture';
import { BottomSheet } from '@/ui/sheets/BottomSheet';
import { SheetBody } from '@/ui/sheets/SheetBody';
import { FONT_FAMILY } from '@/ui/theme/type';
import { BarcodeComponent } from '../../BarcodeComponent';

/** The maximum width of a bar, so that the barcode fits. Each character needs 11 bars. */
export const calculateBarWidth = (value: string, width: number): number =>
  width / (value.length * 11);

interface OfferBarcodeSheetProps {
  /**
   * Must not be empty, because the width of a bar is divided by its length. OfferActions checks
   * this before it opens the sheet.
   */
  barcodeId: string;
  onClose: () => void;
}

export function OfferBarcodeSheet({ barcodeId, onClose }: OfferBarcodeSheetProps) {
  // Follows the window, so the bars are computed again after the device is turned.
  const { width } = useWindowDimensions();
  const showCode = useFeatureFlag('showOfferBarcodeCode');
  const isGuarded = usePreventScreenCapture();
  // Comes after all hooks, so the sheet can still appear in a later render.
  if (!isGuarded) return null;
  return (
    <BottomSheet
      hasCloseIcon
      onClose={onClose}
      renderComponent={() => (
        <SheetBody style={styles.body}>
          <BarcodeComponent
            height={75}
            value={barcodeId}
            width={calculateBarWidth(barcodeId, width * 0.9)}
          />
          {showCode && <Text style={styles.code}>{barcodeId}</Text>}
        </SheetBody>
      )}
      title="Offer Barcode"
    />
  );
}

const styles = StyleSheet.create({
  body: { alignItems: 'center', marginVertical: 20 },
  code: { fontFamily: FONT_FAMILY.ROBOTO.REGULAR, fontSize: 12 },
});
