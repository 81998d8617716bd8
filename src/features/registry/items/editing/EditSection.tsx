/*
 * Lays out one row of the edit sheet, with a title and hint on the left and a control on the
 * right. The row has no behavior of its own, so a caller can pass a control as its child or wrap
 * the whole row in something tappable.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';

interface EditSectionProps {
  title: string;
  /**
   * Smaller, subtler text below the title.
   */
  hint: string;
  /** The control that changes the setting. */
  children: ReactNode;
}

/** A setting of an item. */
export const EditSection = ({ title, hint, children }: EditSectionProps) => (
  <View style={styles.section}>
    <View style={styles.texts}>
      <Text maxFontSizeMultiplier={1.5} style={styles.title}>
        {title}
      </Text>
      <Text maxFontSizeMultiplier={1.5} style={styles.hint}>
        {hint}
      </Text>
    </View>
    {children}
  </View>
);

/**
 * The text column has flex: 1, so it takes the remaining width. Long hints wrap there instead of
 * squeezing the control.
 */
const styles = StyleSheet.create({
  section: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.X3,
    paddingVertical: Spacing.X3,
    paddingHorizontal: Spacing.GUTTER_TEXT,
    borderBottomWidth: 1,
    borderBottomColor: Colors.GRAY_100,
  },
  texts: { flex: 1 },
  title: { ...BodyTextStyles.medium, color: Colors.TEXT, fontWeight: '500' },
  hint: { ...BodyTextStyles.small, color: Colors.TEXT_SUBTLE },
});
