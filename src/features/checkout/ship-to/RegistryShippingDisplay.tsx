/*
 * Draws three lines that name a registry's recipient in place of an address. They come in a
 * Fragment, so the parent supplies the box around them. Without a name the third line is empty.
 */
import { StyleSheet, Text } from 'react-native';
import { Colors } from '@/ui/theme/colors';
import { BodyTextStyles, FONT_FAMILY } from '@/ui/theme/type';

/** Shown instead of the address of a registry's owner, which the shopper doesn't know. */
export const RegistryShippingDisplay = ({ registrantName }: { registrantName?: string | null }) => (
  <>
    <Text maxFontSizeMultiplier={1.5} style={[styles.line, styles.title]}>
      Recipient Shipping
    </Text>
    <Text maxFontSizeMultiplier={1.5} style={styles.line}>
      Shipping directly to
    </Text>
    <Text maxFontSizeMultiplier={1.5} style={styles.line}>
      {registrantName}
    </Text>
  </>
);

/**
 * title follows line in the style array, so its font and colour win.
 */
const styles = StyleSheet.create({
  line: { ...BodyTextStyles.medium, color: Colors.TEXT },
  title: { fontFamily: FONT_FAMILY.ROBOTO.BOLD, color: Colors.GRAY_700 },
});
