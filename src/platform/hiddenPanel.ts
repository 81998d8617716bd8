import type { ViewStyle } from 'react-native';

/** For a panel outside the screen. Phones need no style, because it can't be touched there. */
export const hiddenPanel: ViewStyle = {};
