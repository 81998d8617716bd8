import type { StackNavigationOptions } from '@react-navigation/stack';

/**
 * `CarouselScreen` opens a `FrontWindow`, which has its own animation and shows the previous page
 * behind it.
 */
export const CarouselScreenOptions: StackNavigationOptions = {
  animation: 'none',
  cardStyle: { backgroundColor: 'transparent' },
  headerShown: false,
  presentation: 'transparentModal',
};
