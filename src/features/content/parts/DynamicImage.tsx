import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { AspectRatioImage } from '@/ui/controls/AspectRatioImage';
import { Colors } from '@/ui/theme/colors';
import { type CoreImageLinkModel, makeAmpImageUrl } from './picture';

interface DynamicImageProps {
  image?: CoreImageLinkModel;
  alt?: string;
  /** Keeps room for the picture until its own ratio is known. */
  aspectRatio?: number;
}

/**
 * A picture as wide as its place, in its own proportions. One that doesn't load takes no room, and is
 * tried again when its page is loaded again.
 */
export function DynamicImage({ image, alt, aspectRatio = 3 / 2 }: DynamicImageProps) {
  const address = makeAmpImageUrl(image);
  const [loadedAddress, setLoadedAddress] = useState('');
  const [lostImage, setLostImage] = useState<CoreImageLinkModel>();
  if (image === lostImage) return null;
  return (
    <AspectRatioImage
      aspectRatio={aspectRatio}
      imageAlt={alt}
      imageUrl={address}
      onError={() => setLostImage(image)}
      onLoad={() => setLoadedAddress(address)}
      style={[styles.image, loadedAddress !== address && styles.coming]}
    />
  );
}

const styles = StyleSheet.create({
  image: { width: '100%' },
  // On whatever the module lies.
  coming: { backgroundColor: Colors.TRANSPARENT_DARK_05 },
});
