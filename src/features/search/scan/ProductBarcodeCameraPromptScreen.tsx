/*
 * Tells the shopper what the camera is for and, on Continue, has the phone ask for permission. The
 * answer decides where to go: 'granted' reports the opening and moves on to the scan screen of the
 * same stack, 'denied' goes back, and any other answer leaves the prompt on screen. Nothing is
 * requested until the button is pressed, so the explanation can be read first.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, Text, View } from 'react-native';
import { ProductBarcodeScanStackScreens } from '@/core/routes';
import { Content } from '@/features/content/display/Content';
import { ContentKeys } from '@/features/content/documents/contentKeys';
import { Camera } from '@/platform/camera';
import { CloseIconButton } from '@/ui/buttons/CloseIconButton';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { FocusStatusBar } from '@/ui/headers/FocusStatusBar';
import { Icons } from '@/ui/icons/Icons';
import { useWhileOpen } from '@/ui/screens/useWhileOpen';
import { usePaddingBottom } from '@/ui/sheets/usePaddingBottom';
import { usePaddingTop } from '@/ui/sheets/usePaddingTop';
import { Heading } from '@/ui/text/Heading';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, HeadingTextStyles } from '@/ui/theme/type';
import { openBarcodeScannerEvent } from './events';

/** Explains why the app needs the camera before the phone asks for permission. */
export function ProductBarcodeCameraPromptScreen() {
  const navigation = useNavigation();
  const whileOpen = useWhileOpen();
  const paddingTop = usePaddingTop();
  const paddingBottom = usePaddingBottom();

  // The answer comes after an await, and the shopper may have closed the prompt by then, so the
  // follow-up goes through whileOpen instead of navigating directly.
  const proceed = whileOpen((permission: string) => {
    // After going back, 'denied' also reaches the next check, which ends the function before
    // anything is reported.
    if (permission === 'denied') navigation.goBack();
    if (permission !== 'granted') return;
    // useOpenBarcodeScanner skips its own report when it sends the shopper here, so an opening by
    // way of the prompt is counted once, with 'camera_prompt' as its origin.
    openBarcodeScannerEvent('camera_prompt');
    navigation.navigate(ProductBarcodeScanStackScreens.SCAN_SCREEN);
  });
  // The request is awaited before proceed is called, so proceed receives the plain answer; if the
  // request fails, proceed doesn't run.
  const askForCamera = async () => proceed(await Camera.requestPermission());

  return (
    <View style={[styles.screen, { paddingTop, paddingBottom }]}>
      <FocusStatusBar />
      <View style={styles.close}>
        <CloseIconButton accessibilityLabel="go back to previous screen" />
      </View>
      <Content contentId={ContentKeys.PRODUCT_BARCODE_CAMERA_PERMISSION}>
        <View style={styles.reason}>
          <Icons.BarCodeScanLarge />
          <Heading style={styles.title}>Scan a barcode</Heading>
          <Text maxFontSizeMultiplier={1.5} style={styles.text}>
            Point your camera at a product in the store to see its price, sizes and reviews.
          </Text>
        </View>
      </Content>
      <View style={styles.button}>
        <GlobalButton
          onPress={askForCamera}
          renderIcon={(color) => <Icons.Camera color={color} />}
          title="Continue"
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.WHITE },
  close: { alignItems: 'flex-start', marginHorizontal: Spacing.GUTTER_TEXT },
  reason: { alignItems: 'center', gap: Spacing.X4, marginHorizontal: Spacing.GUTTER_TEXT },
  button: { marginHorizontal: Spacing.GUTTER_TEXT },
  title: { ...HeadingTextStyles.title3, color: Colors.TEXT },
  text: { ...BodyTextStyles.medium, color: Colors.TEXT_SUBTLE, textAlign: 'center' },
});
