/*
 * Stack options that paint the screen's card in the theme's light gray.
 */
import type { StackNavigationOptions } from '@react-navigation/stack';
import { Colors } from '@/ui/theme/colors';

export const ProductReviewScreenOptions: StackNavigationOptions = {
  cardStyle: { backgroundColor: Colors.GRAY_100 },
};
