import type { ImageSourcePropType } from 'react-native';
import placeholder from '@/assets/images/placeholder.png';
import { useLostPicture } from './useLostPicture';

export interface PictureSource {
  source: ImageSourcePropType;
  /** Shown if the picture fails to load. By default, a gray placeholder. */
  fallback?: ImageSourcePropType;
  onError?: () => void;
}

/** A `fallback` for pictures behind other contents. */
export const NO_PICTURE: ImageSourcePropType = {};

/** Returns undefined for a picture that is part of the app. */
const uriOf = (source: ImageSourcePropType) =>
  typeof source === 'object' && 'uri' in source ? source.uri : undefined;

/** Replaces a picture that has failed to load, until a refresh brings it back. */
export function usePictureFallback({ source, fallback = placeholder, onError }: PictureSource) {
  const { isLost, noteLoss } = useLostPicture(uriOf(source));
  return {
    source: isLost ? fallback : source,
    onError() {
      noteLoss();
      onError?.();
    },
  };
}
