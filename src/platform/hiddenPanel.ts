import type { ViewStyle } from 'react-native';

/** For a panel beyond the screen's edge, where no touch reaches it. */
export const hiddenPanel: ViewStyle = {};

/** Around panels that lie side by side. */
export const panelWindow: ViewStyle = { overflow: 'hidden' };
