import type { StackNavigationOptions } from '@react-navigation/stack';

/** The window over it brings its own way in and out, in front of the page before. */
export const CarouselScreenOptions: StackNavigationOptions = {
  animation: 'none',
  cardStyle: { backgroundColor: 'transparent' },
  headerShown: false,
  presentation: 'transparentModal',
};
