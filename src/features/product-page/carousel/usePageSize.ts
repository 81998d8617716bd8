import { useWindowDimensions } from 'react-native';

/** So much of a window may be picture when it is wider than high, as that of a turned browser. */
const LARGEST_SHARE = 0.7;

/** The size of one picture, in the width of the window unless another one is given. */
export function usePageSize(hasMore: boolean, fullWidth?: number) {
  const window = useWindowDimensions();
  // The edge of the next picture shows that there is more.
  const width = (fullWidth ?? window.width) * (hasMore ? 0.9 : 1);
  return { width, height: Math.min(width, LARGEST_SHARE * window.height) };
}
