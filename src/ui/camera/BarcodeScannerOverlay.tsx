/*
 * Shows the camera with a shaded frame around a clear window, and passes scanned codes on to
 * `onScan`. Whether the page is shown switches the camera on and off. If the camera fails, a
 * message appears in the shade just above the window.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BarcodeCamera, type ScannedCode } from '@/platform/BarcodeCamera';
import { useIsShown } from '@/ui/screens/useIsShown';
import { AlertText } from '@/ui/text/AlertText';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';
import { BarcodeReticle } from './BarcodeReticle';

interface BarcodeScannerOverlayProps {
  onScan: (code: ScannedCode) => void;
  /** While true, the camera stays on but ignores all codes. */
  barcodeScanned?: boolean;
  /** By default, only the first code is reported. */
  allowMultipleScans?: boolean;
}

/** The camera's picture, dimmed outside the scan window. The camera is off behind other pages. */
export function BarcodeScannerOverlay({
  onScan,
  barcodeScanned = false,
  allowMultipleScans = false,
}: BarcodeScannerOverlayProps) {
  const isShown = useIsShown();
  // A ref, not state, so that a second code arriving before the next render is already turned
  // away. It is never reset: leaving the page and coming back doesn't allow another scan while the
  // overlay stays mounted.
  const hasScanned = useRef(false);
  const [hasFailed, setHasFailed] = useState(false);
  // Drops the message once the page is out of view, so that the next attempt starts without it.
  // Checking `hasFailed` first keeps this update during rendering from repeating endlessly.
  if (hasFailed && !isShown) setHasFailed(false);

  function accept(code: ScannedCode) {
    if (hasScanned.current && !allowMultipleScans) return;
    hasScanned.current = true;
    onScan(code);
  }

  return (
    <BarcodeCamera
      isOn={isShown}
      onError={() => setHasFailed(true)}
      onScan={barcodeScanned ? undefined : accept}
      style={styles.area}
    >
      <View style={styles.frame}>
        <View style={styles.dimmed}>
          {hasFailed && <AlertText style={styles.error}>{FAILURE}</AlertText>}
        </View>
        <View style={styles.strip}>
          <View style={styles.gutter} />
          <View style={styles.window}>
            <BarcodeReticle />
          </View>
          <View style={styles.gutter} />
        </View>
        <View style={styles.dimmed} />
      </View>
    </BarcodeCamera>
  );
}

const FAILURE =
  'The camera can’t be used right now. Close other apps that use it, then open this page again.';
const SHADE = 'rgba(66, 66, 66, 0.75)';

/**
 * The two dimmed areas share the height that the strip leaves over: 300 each if the overlay is 777
 * high. The frame takes no touches, so they reach what lies beneath it.
 */
const styles = StyleSheet.create({
  area: { flex: 1 },
  frame: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  dimmed: { flex: 1, justifyContent: 'flex-end', backgroundColor: SHADE },
  error: {
    ...BodyTextStyles.medium,
    padding: Spacing.GUTTER_TEXT,
    color: Colors.WHITE,
    textAlign: 'center',
  },
  strip: { flexDirection: 'row', height: 177 },
  gutter: { width: Spacing.X6, backgroundColor: SHADE },
  window: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
