import { Image, StyleSheet } from 'react-native';
import { reachable } from '@/core/config/environment';
import { makeAmpImageUrl } from '../../documents/picture';
import type { CardContentModel } from './model';

/** An image that fills its card. */
export function CardPicture({ card: { image, imageAlt } }: { card: CardContentModel }) {
  const address = makeAmpImageUrl(image);
  return (
    address !== '' && (
      <Image
        accessibilityLabel={imageAlt}
        resizeMode="cover"
        source={{ uri: reachable(address) }}
        style={styles.picture}
      />
    )
  );
}

const styles = StyleSheet.create({
  picture: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
});
