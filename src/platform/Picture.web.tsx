import type { PictureProps } from './Picture';
import { usePictureFallback } from './usePictureFallback';

export type { PictureProps } from './Picture';

/** React Native's `Image` renders three times and measures the page: too slow for a list. */
export function Picture(props: PictureProps) {
  const { alt = '', isLowPriority, onLoad, style } = props;
  const { source, onError } = usePictureFallback(props);
  return (
    <img
      alt={alt}
      draggable={false}
      loading={isLowPriority ? 'lazy' : undefined}
      onError={onError}
      onLoad={onLoad}
      src={typeof source === 'object' && 'uri' in source ? source.uri : undefined}
      style={{ objectFit: 'contain', ...style }}
    />
  );
}
