/*
 * Holds styles for the contents of checkout blocks.
 */
import { StyleSheet } from 'react-native';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';

/**
 * The notice has side margins where content has padding, so its border stays clear of the block's
 * edges.
 */
export const CheckoutBlockStyles = StyleSheet.create({
  content: { paddingHorizontal: Spacing.GUTTER, paddingVertical: Spacing.X2 },
  /** A note to read before placing the order. */
  notice: {
    marginHorizontal: Spacing.GUTTER,
    marginVertical: Spacing.X2,
    padding: Spacing.X3,
    borderWidth: 2,
    borderColor: Colors.YELLOW,
    backgroundColor: Colors.LIGHT_YELLOW,
  },
});
