/*
 * Renders a centered title and text in white, with font scaling capped at 1.5 times.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Colors } from '@/ui/theme/colors';
import { LayoutStyles, Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, HeadingTextStyles } from '@/ui/theme/type';

/** Tells why a tab of the sheet is empty. */
export const SheetNotice = ({ title, text }: { title: string; text: string }) => (
  <View style={[LayoutStyles.center, styles.notice]}>
    <Text maxFontSizeMultiplier={1.5} role="heading" style={styles.title}>
      {title}
    </Text>
    <Text maxFontSizeMultiplier={1.5} style={styles.text}>
      {text}
    </Text>
  </View>
);

/**
 * `as const` keeps "center" a literal type, which `textAlign` requires. Spread last in the styles
 * below, it overrides any color or alignment of the type styles.
 */
const white = { color: Colors.WHITE, textAlign: 'center' } as const;

const styles = StyleSheet.create({
  notice: { gap: Spacing.X2, padding: Spacing.GUTTER_TEXT },
  title: { ...HeadingTextStyles.title3, ...white },
  text: { ...BodyTextStyles.medium, ...white },
});
