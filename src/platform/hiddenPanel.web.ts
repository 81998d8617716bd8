import type { ViewStyle } from 'react-native';

/** In milliseconds. */
const SLIDE_DURATION = 300;

/** Otherwise the tab key could reach the panel and scroll it onto the screen. */
export const hiddenPanel = {
  transitionDuration: `${SLIDE_DURATION}ms`,
  transitionProperty: 'visibility',
  visibility: 'hidden',
} as ViewStyle;
