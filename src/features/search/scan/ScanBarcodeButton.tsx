/*
 * Draws a row that opens the barcode scanner, or nothing if remote config has turned scanning off.
 * Pressing it runs useOpenBarcodeScanner, which checks the camera permission and picks the
 * scanner, the prompt or an alert.
 */
import { StyleSheet, Text } from 'react-native';
import { selectBarcodeScanEnabled } from '@/core/remote-config/selectors';
import { useAppSelector } from '@/core/store/hooks';
import { Pressable } from '@/platform/Pressable';
import { Icons } from '@/ui/icons/Icons';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';
import { useOpenBarcodeScanner } from './useOpenBarcodeScanner';

export function ScanBarcodeButton() {
  const isEnabled = useAppSelector(selectBarcodeScanEnabled);
  // Called before the early return, because hooks must run on each render. 'search' is reported as
  // the origin if access was already granted; otherwise the prompt reports its own.
  const openScanner = useOpenBarcodeScanner('search');
  if (!isEnabled) return null;
  return (
    <Pressable
      accessibilityRole="button"
      onPress={openScanner}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <Icons.BarCodeScan />
      <Text maxFontSizeMultiplier={1.25} style={styles.text}>
        Scan a barcode to get product details
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.X3,
    minHeight: Spacing.X14,
    paddingHorizontal: Spacing.GUTTER_TEXT,
    paddingVertical: Spacing.X2,
    borderBottomColor: Colors.GRAY_100,
    borderBottomWidth: 1,
  },
  pressed: { backgroundColor: Colors.GRAY_50 },
  text: { ...BodyTextStyles.small, flex: 1, color: Colors.TEXT },
});
