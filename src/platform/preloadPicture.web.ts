import { preload } from 'react-dom';

/** Asks at once, where an image of our own would wait for the end of the drawing. */
export const preloadPicture = (uri: string): void => preload(uri, { as: 'image' });
