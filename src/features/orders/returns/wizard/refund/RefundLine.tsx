/*
 * Draws one line of text for a refund option; the bold font comes last in the style list, so it
 * overrides the body font.
 */
import { StyleSheet, Text } from 'react-native';
import { BodyTextStyles, FONT_FAMILY } from '@/ui/theme/type';

export const RefundLine = ({ text, isBold = false }: { text: string; isBold?: boolean }) => (
  <Text maxFontSizeMultiplier={1.5} style={[BodyTextStyles.medium, isBold && styles.bold]}>
    {text}
  </Text>
);

const styles = StyleSheet.create({ bold: { fontFamily: FONT_FAMILY.ROBOTO.BOLD } });
