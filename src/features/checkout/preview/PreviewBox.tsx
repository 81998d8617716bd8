/*
 * Frames a section of the preview with a thin border and sets a bold title above the children.
 * Without a title, or with an empty one, no text element is drawn and the children start right at
 * the padding.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, FONT_FAMILY } from '@/ui/theme/type';

/** A section of the order preview. */
export const PreviewBox = ({ title, children }: { title?: string; children: ReactNode }) => (
  <View style={styles.box}>
    {title ? (
      <Text maxFontSizeMultiplier={1.5} style={styles.title}>
        {title}
      </Text>
    ) : null}
    {children}
  </View>
);

const styles = StyleSheet.create({
  box: {
    marginVertical: Spacing.X2,
    padding: Spacing.GUTTER,
    borderWidth: 1,
    borderColor: Colors.GRAY_300,
  },
  title: { ...BodyTextStyles.medium, fontFamily: FONT_FAMILY.ROBOTO.BOLD, color: Colors.TEXT },
});
