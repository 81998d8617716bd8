import type { ViewStyle } from 'react-native';

const SLIDE = 300;

/** In a browser the tab key would reach the panel, and pull it onto the screen. */
export const hiddenPanel = {
  transitionDuration: `${SLIDE}ms`,
  transitionProperty: 'visibility',
  visibility: 'hidden',
} as ViewStyle;

/** Around panels that lie side by side. Nothing scrolls it, whatever a browser looks for within. */
export const panelWindow = { overflow: 'clip' } as object as ViewStyle;
