import { Image } from 'react-native';

/** Has a picture come while the page that shows it is still being drawn. */
export function preloadPicture(uri: string): void {
  // Where it is shown it is asked for again.
  Image.prefetch(uri).catch(() => {});
}
