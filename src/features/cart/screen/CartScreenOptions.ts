/*
 * Paints the stack card grey, behind the cart's white panels.
 */
import type { StackNavigationOptions } from '@react-navigation/stack';
import { Colors } from '@/ui/theme/colors';

export const CartScreenOptions: StackNavigationOptions = {
  cardStyle: { backgroundColor: Colors.GRAY_100 },
};
