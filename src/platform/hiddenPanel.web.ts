import type { ViewStyle } from 'react-native';

/** In milliseconds. */
const SLIDE_DURATION = 300;

/**
 * For a panel outside the screen. It is hidden, because the tab key could otherwise reach it and scroll
 * it onto the screen.
 */
export const hiddenPanel = {
  transitionDuration: `${SLIDE_DURATION}ms`,
  transitionProperty: 'visibility',
  visibility: 'hidden',
} as ViewStyle;
