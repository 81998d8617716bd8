/*
 * Draws the camera with a header above it and a panel over its lower part. A code from the camera
 * has to pass a lock before it reaches the caller, who decides what happens with it. The number of
 * added cards selects the panel and adds a Done button to the header. A hint from useReadingHint
 * overrides the panel with one that offers to type the number instead.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, Text, View } from 'react-native';
import { BarcodeScanStackScreens } from '@/core/routes';
import { countOf } from '@/core/text/countOf';
import type { ScannedCode } from '@/platform/BarcodeCamera';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { TextButton } from '@/ui/buttons/TextButton';
import { BarcodeScannerOverlay } from '@/ui/camera/BarcodeScannerOverlay';
import { ErrorBox } from '@/ui/controls/ErrorBox';
import { PageHeader } from '@/ui/headers/PageHeader';
import { Icons } from '@/ui/icons/Icons';
import { useNavigateLock } from '@/ui/screens/useNavigateLock';
import { usePaddingBottom } from '@/ui/sheets/usePaddingBottom';
import { Heading } from '@/ui/text/Heading';
import { Colors } from '@/ui/theme/colors';
import { LayoutStyles, Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, HeadingTextStyles } from '@/ui/theme/type';
import { useReadingHint } from './useReadingHint';

interface BarcodeScannerViewProps {
  /** Called once for each visit to the screen. */
  handleBarCodeScanned: (code: ScannedCode) => void;
  /** The number of cards that were added one after the other. */
  scannedCardsInSessionCount?: number;
}

/** Scans the number of a gift card. */
export function BarcodeScannerView({
  handleBarCodeScanned,
  scannedCardsInSessionCount: count = 0,
}: BarcodeScannerViewProps) {
  const navigateLock = useNavigateLock();
  const hint = useReadingHint();
  // At 0 the shopper is told how to scan; from 1 on, the number of added cards takes that place.
  const panel = count > 0 ? <CountPanel count={count} /> : <Prompt />;
  return (
    <View style={styles.screen}>
      <PageHeader
        backText="Cancel"
        renderRight={count > 0 ? () => <DoneButton /> : undefined}
        title="Add Gift Card"
      />
      <ErrorBox message={hint} />
      <View style={LayoutStyles.fill}>
        <BarcodeScannerOverlay
          allowMultipleScans
          onScan={(code) => {
            // The overlay may report more codes while this screen is open, so the lock decides
            // which one counts. Without it, a barcode that stays in view could open a second page.
            if (navigateLock()) handleBarCodeScanned(code);
          }}
        />
        {hint ? <OtherWay /> : panel}
      </View>
    </View>
  );
}

/**
 * Only opens the summary. The list of added cards stays as it is, because the summary still needs
 * it.
 */
function DoneButton() {
  const navigation = useNavigation();
  return (
    <TextButton
      onPress={() => navigation.navigate(BarcodeScanStackScreens.BARCODE_SCAN_SUMMARY)}
      title="Done"
    />
  );
}

/**
 * The empty view at the top takes up the spare height and pushes the text down. The one at the
 * bottom keeps up to 76 free below the text, but shrinks when large text needs the room.
 */
const Prompt = () => (
  <View style={styles.prompt}>
    <View style={LayoutStyles.fill} />
    <Heading style={[styles.title, styles.onBlack]}>Scan The Barcode</Heading>
    <Text maxFontSizeMultiplier={1.5} style={[styles.text, styles.onBlack]}>
      Use your camera to scan the barcode{'\n'}located on the back of your gift card.
    </Text>
    <View style={styles.belowPrompt} />
  </View>
);

/**
 * The status role lets screen readers announce the new number without moving the focus. The
 * padding from the hook replaces the panel's own at the bottom only.
 */
function CountPanel({ count }: { count: number }) {
  const paddingBottom = usePaddingBottom();
  return (
    <View style={[styles.panel, { paddingBottom }]}>
      <Text maxFontSizeMultiplier={1.5} role="status" style={styles.text}>
        {countOf(count, 'Gift Card')} <Text style={styles.uploaded}>Uploaded</Text>
      </Text>
    </View>
  );
}

/**
 * Goes back one screen rather than to a named one, so where the shopper can type the number
 * depends on where the scanner was opened.
 */
function OtherWay() {
  const navigation = useNavigation();
  const paddingBottom = usePaddingBottom();
  return (
    <View style={[styles.panel, { paddingBottom }]}>
      <Heading style={styles.title}>Failed to find barcode</Heading>
      <Text maxFontSizeMultiplier={1.5} style={styles.text}>
        Try adding it another way.
      </Text>
      <GlobalButton
        onPress={() => navigation.goBack()}
        renderIcon={(color) => <Icons.CreditCard color={color} />}
        title="Type in my gift card"
      />
    </View>
  );
}

/**
 * The prompt and the panels lie over the camera, so its size stays the same whichever of them is
 * drawn. The prompt lets touches through to what is below it.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.BLACK },
  prompt: {
    position: 'absolute',
    top: '50%',
    bottom: 0,
    left: Spacing.GUTTER_TEXT,
    right: Spacing.GUTTER_TEXT,
    // Keeps large text below the frame for the barcode.
    paddingTop: 66,
    pointerEvents: 'none',
  },
  belowPrompt: { flexShrink: 1, height: 76 },
  panel: {
    position: 'absolute',
    bottom: 0,
    left: 0,
    right: 0,
    gap: Spacing.X3,
    padding: Spacing.GUTTER_TEXT,
    backgroundColor: Colors.WHITE,
  },
  title: { ...HeadingTextStyles.title4, color: Colors.TEXT, textAlign: 'center' },
  text: { ...BodyTextStyles.medium, color: Colors.TEXT, textAlign: 'center' },
  uploaded: { color: Colors.GREEN },
  onBlack: { color: Colors.WHITE },
});
