import { Image, type ImageResizeMode, type ImageStyle, type StyleProp } from 'react-native';
import { reachable } from '@/core/config/environment';
import { useAspectRatio } from './useAspectRatio';

interface AspectRatioImageProps {
  imageUrl?: string;
  /** Used until the image's own ratio is known. */
  aspectRatio?: number;
  /** Set either the width or the height. The other follows from the ratio. */
  style?: StyleProp<ImageStyle>;
  imageAlt?: string;
  resizeMode?: ImageResizeMode;
  onError?: () => void;
  onLoad?: () => void;
}

export function AspectRatioImage({
  imageUrl,
  aspectRatio: initialRatio,
  style,
  imageAlt,
  resizeMode,
  onError,
  onLoad,
}: AspectRatioImageProps) {
  const aspectRatio = useAspectRatio(imageUrl, initialRatio);
  if (!imageUrl) return null;
  return (
    <Image
      accessibilityLabel={imageAlt}
      onError={({ nativeEvent }) => {
        console.debug('AspectRatioImage load error', nativeEvent);
        onError?.();
      }}
      onLoad={onLoad}
      resizeMode={resizeMode}
      source={{ uri: reachable(imageUrl) }}
      style={[style, { aspectRatio }]}
    />
  );
}
