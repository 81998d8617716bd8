/*
 * Lays out a centred title, a short coloured bar, a text and the caller's buttons. It holds no
 * state and makes no decisions, so the guest and error views share one look and differ only in
 * their words and actions.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Heading } from '@/ui/text/Heading';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, HeadingTextStyles } from '@/ui/theme/type';

interface SavedListNoticeProps {
  title: string;
  text: string;
  /** Buttons for the shopper. */
  children: ReactNode;
}

/** A notice that is shown instead of the lists. */
export const SavedListNotice = ({ title, text, children }: SavedListNoticeProps) => (
  <View style={styles.notice}>
    <Heading style={styles.title}>{title}</Heading>
    <View style={styles.bar} />
    <Text maxFontSizeMultiplier={1.5} style={styles.text}>
      {text}
    </Text>
    <View style={styles.button}>{children}</View>
  </View>
);

/**
 * The notice centres its children, which would shrink a button to the width of its label.
 * `alignSelf: 'stretch'` on `button` overrides that and gives it the full width between the
 * paddings.
 */
const styles = StyleSheet.create({
  notice: {
    alignItems: 'center',
    gap: Spacing.X5,
    paddingVertical: Spacing.X8,
    paddingHorizontal: Spacing.GUTTER_TEXT,
    backgroundColor: Colors.WHITE,
  },
  title: { ...HeadingTextStyles.title3, color: Colors.TEXT, textAlign: 'center' },
  bar: { width: 60, height: 2, backgroundColor: Colors.BRAND_PRIMARY },
  text: { ...BodyTextStyles.medium, color: Colors.TEXT_SUBTLE, textAlign: 'center' },
  button: { alignSelf: 'stretch' },
});
