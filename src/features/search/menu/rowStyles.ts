/*
 * Styles for a menu row with its content side by side and a thin line on top. The name fills the
 * remaining width, and its color replaces any from the shared text style.
 */
import { StyleSheet } from 'react-native';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';

export const rowStyles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.X3,
    minHeight: Spacing.X14,
    paddingHorizontal: Spacing.GUTTER_TEXT,
    paddingVertical: Spacing.X2,
    borderTopColor: Colors.GRAY_100,
    borderTopWidth: 1,
  },
  name: { ...BodyTextStyles.medium, flex: 1, color: Colors.TEXT },
});
