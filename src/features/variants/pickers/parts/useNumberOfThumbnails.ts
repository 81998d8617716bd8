import { useWindowDimensions } from 'react-native';

const NARROW = 325;

/** The number of columns in a grid of thumbnails. */
export const useNumberOfThumbnails = (): number => (useWindowDimensions().width < NARROW ? 3 : 4);
