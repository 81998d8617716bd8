import type { PictureProps } from './Picture';

export type { PictureProps } from './Picture';

/** React Native's `Image` renders three times and measures the page: too slow for a list. */
export const Picture = ({
  source,
  alt = '',
  onError,
  onLoad,
  isLowPriority: isPatient,
  style,
}: PictureProps) => (
  <img
    alt={alt}
    draggable={false}
    loading={isPatient ? 'lazy' : undefined}
    onError={onError}
    onLoad={onLoad}
    src={typeof source === 'object' && 'uri' in source ? source.uri : undefined}
    style={{ objectFit: 'contain', ...style }}
  />
);
