/*
 * Draws a centered title and text, with any children below them. The role makes the title a
 * heading for screen readers, and both texts grow to at most 1.5 times their size when the shopper
 * enlarges the system font.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { LayoutStyles, Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, HeadingTextStyles } from '@/ui/theme/type';

interface EmptyNoticeProps {
  title: string;
  text: string;
  /** What the shopper can do about it. */
  children?: ReactNode;
}

/** Stands where a list would. */
export const EmptyNotice = ({ title, text, children }: EmptyNoticeProps) => (
  <View style={[LayoutStyles.center, styles.notice]}>
    <Text maxFontSizeMultiplier={1.5} role="heading" style={styles.title}>
      {title}
    </Text>
    <Text maxFontSizeMultiplier={1.5} style={styles.text}>
      {text}
    </Text>
    {children}
  </View>
);

const styles = StyleSheet.create({
  notice: { gap: Spacing.X4, padding: Spacing.GUTTER_TEXT },
  title: { ...HeadingTextStyles.title3, textAlign: 'center' },
  text: { ...BodyTextStyles.medium, textAlign: 'center' },
});
