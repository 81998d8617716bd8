/*
 * Lays out the scanning page: a header, an error box and the camera with a text over its lower
 * part. The page keeps no state of its own. Codes go straight to the caller, whose `errorMessage`
 * decides what lies over the camera: the instructions when it is empty, otherwise a panel with
 * another way to add the card.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, Text, View } from 'react-native';
import type { ScannedCode } from '@/platform/BarcodeCamera';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { BarcodeScannerOverlay } from '@/ui/camera/BarcodeScannerOverlay';
import { ErrorBox } from '@/ui/controls/ErrorBox';
import { GlobalHeader } from '@/ui/headers/GlobalHeader';
import { Icons } from '@/ui/icons/Icons';
import { usePaddingBottom } from '@/ui/sheets/usePaddingBottom';
import { Colors } from '@/ui/theme/colors';
import { LayoutStyles, Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, HeadingTextStyles } from '@/ui/theme/type';

interface BarcodeScannerViewProps {
  /**
   * Can be called repeatedly, also while an error is shown, because the camera stays mounted and
   * allows multiple scans. The caller has to cope with the same code coming twice.
   */
  handleBarCodeScanned: (code: ScannedCode) => void;
  /** Offers to type the number in. The camera goes on reading. */
  errorMessage?: string;
}

/** Reads the number of a gift card. */
export const BarcodeScannerView = ({
  handleBarCodeScanned,
  errorMessage = '',
}: BarcodeScannerViewProps) => (
  <View style={styles.screen}>
    <GlobalHeader
      backText="Cancel"
      textAlign="center"
      title="Add Gift Card"
      titleStyle="secondary"
    />
    <ErrorBox message={errorMessage} />
    <View style={LayoutStyles.fill}>
      <BarcodeScannerOverlay allowMultipleScans onScan={handleBarCodeScanned} />
      {errorMessage ? <OtherWay /> : <Prompt />}
    </View>
  </View>
);

/**
 * Lies over the camera, so its style turns pointer events off and touches reach what is below.
 */
const Prompt = () => (
  <View style={styles.prompt}>
    <Text maxFontSizeMultiplier={1.5} role="heading" style={[styles.title, styles.onBlack]}>
      Scan The Barcode
    </Text>
    <Text maxFontSizeMultiplier={1.5} style={[styles.text, styles.onBlack]}>
      Use your camera to scan the barcode{'\n'}located on the back of your gift card.
    </Text>
  </View>
);

/**
 * Goes back instead of opening a form, so the button keeps its promise when the page before this
 * one is where numbers are typed.
 */
function OtherWay() {
  const navigation = useNavigation();
  // Replaces the bottom part of the panel's general `padding`, since the more specific property
  // wins. The white background still reaches the edge of the screen.
  const paddingBottom = usePaddingBottom();
  return (
    <View style={[styles.panel, { paddingBottom }]}>
      <Text maxFontSizeMultiplier={1.5} role="heading" style={styles.title}>
        Failed to find barcode
      </Text>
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
 * `title` and `text` set a dark color, so `onBlack` must come after them in a style array to take
 * effect.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.BLACK },
  prompt: {
    position: 'absolute',
    bottom: 76,
    left: Spacing.GUTTER_TEXT,
    right: Spacing.GUTTER_TEXT,
    pointerEvents: 'none',
  },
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
  onBlack: { color: Colors.WHITE },
});
