/*
 * Draws a fixed notice that asks for a street address. The parent decides when it appears, and the
 * alert role lets screen readers announce it without the shopper moving to it.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Colors } from '@/ui/theme/colors';
import { BodyTextStyles, FONT_FAMILY } from '@/ui/theme/type';
import { CheckoutBlockStyles } from '../blocks/CheckoutBlockStyles';

export const POBoxWarning = () => (
  <View role="alert" style={CheckoutBlockStyles.notice}>
    <Text maxFontSizeMultiplier={1.5} style={[styles.text, styles.title]}>
      Please Note: Street Address Required
    </Text>
    <Text maxFontSizeMultiplier={1.5} style={styles.text}>
      One or more items on your order cannot be shipped to a PO Box. Please provide a physical
      street address.
    </Text>
  </View>
);

/**
 * title follows text in the style array, so it replaces only the font.
 */
const styles = StyleSheet.create({
  text: { ...BodyTextStyles.small, fontSize: 13, color: Colors.TEXT, textAlign: 'center' },
  title: { fontFamily: FONT_FAMILY.ROBOTO.MEDIUM },
});
