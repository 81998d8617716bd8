import type { ViewStyle } from 'react-native';

/** For views that are costly to draw and often off the screen. Phones only draw visible views. */
export const restsOffScreen: ViewStyle = {};
