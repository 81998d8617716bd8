import { useState } from 'react';
import type { ImageSourcePropType } from 'react-native';
import placeholder from '@/assets/images/placeholder.png';

export interface PictureSource {
  source: ImageSourcePropType;
  /** Shown if the picture fails to load. By default, a gray placeholder. */
  fallback?: ImageSourcePropType;
  onError?: () => void;
}

/** Returns undefined for a picture that is part of the app. */
const uriOf = (source: ImageSourcePropType) =>
  typeof source === 'object' && 'uri' in source ? source.uri : undefined;

/** Replaces a picture that has failed to load, until `source` changes. */
export function usePictureFallback({ source, fallback = placeholder, onError }: PictureSource) {
  const [lostUri, setLostUri] = useState<string>();
  const uri = uriOf(source);
  return {
    source: uri && uri === lostUri ? fallback : source,
    onError() {
      setLostUri(uri);
      onError?.();
    },
  };
}
