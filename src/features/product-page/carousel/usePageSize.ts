import { useWindowDimensions } from 'react-native';

/**
 * The largest share of the window's height for a picture. It limits the picture in wide windows.
 */
const LARGEST_SHARE = 0.7;

/** The size of a picture. By default, it is based on the width of the window. */
export function usePageSize(hasMore: boolean, fullWidth?: number) {
  const window = useWindowDimensions();
  // Leave the edge of the next picture visible, so that the shopper knows there are more.
  const width = (fullWidth ?? window.width) * (hasMore ? 0.9 : 1);
  return { width, height: Math.min(width, LARGEST_SHARE * window.height) };
}
