/*
 * Draws a short text on a rounded, colored background, with defaults for the words and both
 * colors.
 */
import { StyleSheet, Text } from 'react-native';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { HeadingTextStyles } from '@/ui/theme/type';

interface VerifiedTagProps {
  text?: string;
  backgroundColor?: string;
  textColor?: string;
}

/** A small label that says why a review or an answer can be trusted. */
export const VerifiedTag = ({
  text = 'VERIFIED PURCHASE',
  backgroundColor = Colors.TAN,
  textColor = Colors.GRAY_700,
}: VerifiedTagProps) => (
  <Text maxFontSizeMultiplier={1.5} style={[styles.tag, { backgroundColor, color: textColor }]}>
    {text}
  </Text>
);

/**
 * Without `alignSelf`, the background would stretch across a parent that lays out its children in
 * a column.
 */
const styles = StyleSheet.create({
  tag: {
    ...HeadingTextStyles.title5,
    alignSelf: 'flex-start',
    paddingHorizontal: Spacing.X2,
    borderRadius: 12,
  },
});
