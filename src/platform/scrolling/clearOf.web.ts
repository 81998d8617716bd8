import type { ViewStyle } from 'react-native';

/**
 * For a page whose edges are covered by bars. When the focus moves to a control behind a bar, the
 * page scrolls until the control is visible.
 */
export const clearOf: typeof import('./clearOf').clearOf = ({ top = 0, bottom = 0 }) =>
  ({ scrollPaddingTop: top, scrollPaddingBottom: bottom }) as ViewStyle;
