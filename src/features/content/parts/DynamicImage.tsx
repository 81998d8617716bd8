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

/** A picture as wide as its place, in its own proportions. One that doesn't load takes no room. */
export function DynamicImage({ image, alt, aspectRatio = 3 / 2 }: DynamicImageProps) {
  const address = makeAmpImageUrl(image);
  const [ended, setEnded] = useState({ address: '', isLost: false });
  const isComing = ended.address !== address;
  if (!isComing && ended.isLost) return null;
  return (
    <AspectRatioImage
      aspectRatio={aspectRatio}
      imageAlt={alt}
      imageUrl={address}
      onError={() => setEnded({ address, isLost: true })}
      onLoad={() => setEnded({ address, isLost: false })}
      style={[styles.image, isComing && styles.coming]}
    />
  );
}

const styles = StyleSheet.create({
  image: { width: '100%' },
  // On whatever the module lies.
  coming: { backgroundColor: Colors.TRANSPARENT_DARK_05 },
});
