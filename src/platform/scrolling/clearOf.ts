import type { ViewStyle } from 'react-native';

interface CoveredEdges {
  top?: number;
  bottom?: number;
}

/** Only needed in browsers. */
export const clearOf = (_covered: CoveredEdges): ViewStyle => ({});
