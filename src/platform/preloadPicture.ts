import { Image } from 'react-native';

/** Loads a picture while the page that shows it is still being rendered. */
export function preloadPicture(uri: string): void {
  // If this fails, the picture is requested again where it is shown.
  Image.prefetch(uri).catch(() => {});
}
