import { useWindowDimensions } from 'react-native';

const NARROW = 325;

/** How many thumbnails stand side by side in a grid. */
export const useNumberOfThumbnails = (): number => (useWindowDimensions().width < NARROW ? 3 : 4);
