import { Image, type ImageResizeMode, type ImageStyle, type StyleProp } from 'react-native';
import { reachable } from '@/core/config/environment';
import { useLostPicture } from '@/platform/useLostPicture';
import { NO_PICTURE } from '@/platform/usePictureFallback';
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
  const uri = imageUrl && reachable(imageUrl);
  const { isLost, noteLoss } = useLostPicture(uri);
  // Measures the picture when it comes back.
  const aspectRatio = useAspectRatio(isLost ? '' : imageUrl, initialRatio);
  if (!imageUrl) return null;
  return (
    <Image
      accessibilityLabel={imageAlt}
      onError={({ nativeEvent }) => {
        console.debug('AspectRatioImage load error', nativeEvent);
        noteLoss();
        onError?.();
      }}
      onLoad={onLoad}
      resizeMode={resizeMode}
      source={isLost ? NO_PICTURE : { uri }}
      style={[style, { aspectRatio }]}
    />
  );
}
