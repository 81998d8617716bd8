import { StyleSheet } from 'react-native';
import { AspectRatioImage } from '@/ui/controls/AspectRatioImage';
import { type CoreImageLinkModel, makeAmpImageUrl } from './picture';

interface DynamicImageProps {
  image?: CoreImageLinkModel;
  alt?: string;
}

/** A picture as wide as its place, in its own proportions. */
export function DynamicImage({ image, alt }: DynamicImageProps) {
  return <AspectRatioImage imageAlt={alt} imageUrl={makeAmpImageUrl(image)} style={styles.image} />;
}

const styles = StyleSheet.create({ image: { width: '100%' } });
