import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { AspectRatioImage } from '@/ui/controls/AspectRatioImage';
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
  const [lostAddress, setLostAddress] = useState('');
  if (address === lostAddress) return null;
  return (
    <AspectRatioImage
      aspectRatio={aspectRatio}
      imageAlt={alt}
      imageUrl={address}
      onError={() => setLostAddress(address)}
      style={styles.image}
    />
  );
}

const styles = StyleSheet.create({ image: { width: '100%' } });
