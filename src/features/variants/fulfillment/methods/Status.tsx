/*
 * Lays out a centred column: a title row, a line of text and then any children, leaving out what
 * is empty. The live region lets Android screen readers announce a change without moving the
 * focus.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, FONT_FAMILY } from '@/ui/theme/type';

interface StatusProps {
  /**
   * Drawn inside the title row, so it doesn't appear without a title.
   */
  icon?: ReactNode;
  title?: string;
  titleColor?: string;
  /** Whether to capitalize each word of the title, as in the names of stores. */
  isCapitalized?: boolean;
  /**
   * Null, undefined and "" all drop the line. The `!!` matters because React Native doesn't accept
   * a bare string, even an empty one, directly in a `View`.
   */
  text?: string | null;
  children?: ReactNode;
}

/** The status of the chosen variant for the chosen delivery method. */
export const Status = ({
  icon,
  title,
  titleColor = Colors.TEXT,
  isCapitalized = false,
  text,
  children,
}: StatusProps) => (
  <View accessibilityLiveRegion="polite" style={styles.status}>
    {!!title && (
      <View style={styles.row}>
        {icon}
        <Text
          maxFontSizeMultiplier={1.5}
          style={[styles.title, { color: titleColor }, isCapitalized && styles.capitalized]}
        >
          {title}
        </Text>
      </View>
    )}
    {!!text && (
      <Text maxFontSizeMultiplier={1.5} style={styles.text}>
        {text}
      </Text>
    )}
    {children}
  </View>
);

const styles = StyleSheet.create({
  status: { alignItems: 'center', gap: Spacing.X1 },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.X1 },
  title: {
    ...BodyTextStyles.medium,
    flexShrink: 1,
    fontFamily: FONT_FAMILY.ROBOTO.MEDIUM,
    textAlign: 'center',
  },
  capitalized: { textTransform: 'capitalize' },
  text: { ...BodyTextStyles.small, color: Colors.TEXT_SUBTLE, textAlign: 'center' },
});
