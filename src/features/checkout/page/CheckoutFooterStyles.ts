import { StyleSheet } from 'react-native';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';

/** The bar with the button that leads on. */
export const CheckoutFooterStyles = StyleSheet.create({
  bar: {
    paddingHorizontal: Spacing.GUTTER,
    paddingTop: Spacing.X3,
    borderTopWidth: 1,
    borderTopColor: Colors.GRAY_100,
    backgroundColor: Colors.WHITE,
  },
});
