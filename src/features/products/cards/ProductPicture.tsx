import { useState } from 'react';
import type { ImageURISource } from 'react-native';
import { ImageAssets } from '@/core/constants/images';
import { Picture, type PictureProps } from '@/platform/Picture';

/** A product picture of fixed size. Shows a placeholder if the picture can't be loaded. */
export function ProductPicture({ source, ...frame }: Omit<PictureProps, 'onError'>) {
  const [lostUri, setLostUri] = useState('');
  const { uri } = source as ImageURISource;
  return (
    <Picture
      onError={() => setLostUri(uri ?? '')}
      source={uri && uri === lostUri ? ImageAssets.placeholder : source}
      {...frame}
    />
  );
}
