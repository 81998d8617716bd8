import { useWindowDimensions } from 'react-native';

/** The most lines for a short text. Twice as many if the phone's font is larger than usual. */
export const useLineLimit = (lines = 1): number =>
  useWindowDimensions().fontScale > 1 ? 2 * lines : lines;
