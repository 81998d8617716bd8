import type { ViewStyle } from 'react-native';

/** In milliseconds. */
const SLIDE_DURATION = 300;

/** Otherwise the tab key could reach the panel and scroll it onto the screen. */
export const hiddenPanel = {
  transitionDuration: `${SLIDE_DURATION}ms`,
  transitionProperty: 'visibility',
  visibility: 'hidden',
} as ViewStyle;

/** For the view around panels that are side by side. With `clip`, the browser can't scroll it. */
export const panelWindow = { overflow: 'clip' } as object as ViewStyle;
