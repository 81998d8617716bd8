import { Image } from 'react-native';

/**
 * Loads a picture before it is shown, and resolves to whether that has worked. If not, it is
 * requested again where it is shown.
 */
export const preloadPicture = (uri: string): Promise<boolean> =>
  // Unlike `prefetch`, this fails if the file isn't a picture.
  Image.getSize(uri).then(
    () => true,
    () => false,
  );
