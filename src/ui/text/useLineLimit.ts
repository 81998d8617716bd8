import { useWindowDimensions } from 'react-native';

/** The most lines of a short text: twice as many when the phone's font is larger than usual. */
export const useLineLimit = (lines = 1): number =>
  useWindowDimensions().fontScale > 1 ? 2 * lines : lines;
