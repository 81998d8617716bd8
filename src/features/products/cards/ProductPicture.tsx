/*
 * Swaps a picture for its fallback once loading fails, until it gets another address.
 */
import { useState } from 'react';
import type { ImageSourcePropType, ImageURISource } from 'react-native';
import { ImageAssets } from '@/core/constants/images';
import { Picture, type PictureProps } from '@/platform/Picture';

interface ProductPictureProps extends Omit<PictureProps, 'onError'> {
  /** Shown if the picture fails to load. */
  fallback?: ImageSourcePropType;
}

/** A product picture of fixed size. */
export function ProductPicture({
  source,
  fallback = ImageAssets.placeholder,
  ...frame
}: ProductPictureProps) {
  // Remembers the address that failed instead of a flag, so a new `source` gets its own attempt
  // when a list reuses the component.
  const [lostUri, setLostUri] = useState('');
  // Undefined for a bundled image, which is a number; the fallback is then not used.
  const { uri } = source as ImageURISource;
  return (
    <Picture
      onError={() => setLostUri(uri ?? '')}
      source={uri && uri === lostUri ? fallback : source}
      {...frame}
    />
  );
}
