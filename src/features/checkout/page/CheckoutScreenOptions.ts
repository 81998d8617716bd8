/*
 * Gives the checkout card a gray background, without the stack's dark overlay.
 */
import type { StackNavigationOptions } from '@react-navigation/stack';
import { Colors } from '@/ui/theme/colors';

export const CheckoutScreenOptions: StackNavigationOptions = {
  cardOverlayEnabled: false,
  cardStyle: { backgroundColor: Colors.GRAY_100 },
};
