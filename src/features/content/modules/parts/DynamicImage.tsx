import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { reachable } from '@/core/config/environment';
import { useLostPicture } from '@/platform/useLostPicture';
import { AspectRatioImage } from '@/ui/controls/AspectRatioImage';
import { Colors } from '@/ui/theme/colors';
import { type CoreImageLinkModel, makeAmpImageUrl } from '../../documents/picture';

const USUAL_RATIO = 3 / 2;

interface DynamicImageProps {
  image?: CoreImageLinkModel;
  alt?: string;
  /** The aspect ratio to use until the image has loaded. */
  aspectRatio?: number;
}

/**
 * An image with the full width and its own aspect ratio. If it fails to load, it is hidden until
 * its page is refreshed.
 */
export function DynamicImage({ image, alt, aspectRatio = USUAL_RATIO }: DynamicImageProps) {
  const address = makeAmpImageUrl(image);
  const [loadedAddress, setLoadedAddress] = useState('');
  const { isLost, noteLoss } = useLostPicture(reachable(address));
  if (isLost) return null;
  return (
    <AspectRatioImage
      aspectRatio={aspectRatio}
      imageAlt={alt}
      imageUrl={address}
      onError={noteLoss}
      onLoad={() => setLoadedAddress(address)}
      style={[styles.image, loadedAddress !== address && styles.coming]}
    />
  );
}

const styles = StyleSheet.create({
  image: { width: '100%' },
  // Translucent, so that it fits on any background.
  coming: { backgroundColor: Colors.TRANSPARENT_DARK_05 },
});
