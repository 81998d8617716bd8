import { Image, StyleSheet } from 'react-native';
import { reachable } from '@/core/config/environment';
import { NO_PICTURE, usePictureFallback } from '@/platform/usePictureFallback';
import { makeAmpImageUrl } from '../../documents/picture';
import type { CardContentModel } from './model';

/** An image that fills its card. */
export function CardPicture({ card: { image, imageAlt } }: { card: CardContentModel }) {
  const address = makeAmpImageUrl(image);
  const picture = usePictureFallback({
    source: { uri: reachable(address) },
    fallback: NO_PICTURE,
  });
  return (
    address !== '' && (
      <Image {...picture} accessibilityLabel={imageAlt} resizeMode="cover" style={styles.picture} />
    )
  );
}

const styles = StyleSheet.create({
  picture: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
});
