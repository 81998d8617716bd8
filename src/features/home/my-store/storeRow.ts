import { StyleSheet } from 'react-native';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';

/** A fixed height, so that nothing moves when the store has loaded. */
export const { storeRow } = StyleSheet.create({
  storeRow: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.X2,
    minHeight: 48,
    paddingHorizontal: Spacing.GUTTER_TEXT,
    backgroundColor: Colors.WHITE,
  },
});
