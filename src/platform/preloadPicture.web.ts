import { preload } from 'react-dom';

/** Starts the request at once. An image element would start it only after rendering. */
export const preloadPicture = (uri: string): void => preload(uri, { as: 'image' });
