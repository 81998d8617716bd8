import type { ViewStyle } from 'react-native';

/** A browser would lay out and paint it again with every change of the page. */
export const restsOffScreen = {
  contentVisibility: 'auto',
  containIntrinsicHeight: 'auto 340px',
} as ViewStyle;
