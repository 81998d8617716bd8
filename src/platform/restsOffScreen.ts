import type { ViewStyle } from 'react-native';

/** For what is costly to draw and often lies below the screen. The phone draws only what it shows. */
export const restsOffScreen: ViewStyle = {};
