import type { ViewStyle } from 'react-native';

/** Otherwise browsers lay out and paint the view again whenever the page changes. */
export const restsOffScreen = {
  contentVisibility: 'auto',
  containIntrinsicHeight: 'auto 340px',
} as ViewStyle;
