import { Image, StyleSheet } from 'react-native';
import { reachable } from '@/core/config/environment';
import { useProductIdSelector } from '@/features/products/components/ProductIdContext';
import { selectProductDetails } from '@/features/products/details/selectors';

export function ImageCarousel(_: { navFrom: string }) {
  const product = useProductIdSelector(selectProductDetails);
  const picture = product?.carouselImages[0]?.uri;
  if (!picture) return null;
  return (
    <Image
      accessibilityLabel={product.name}
      resizeMode="contain"
      source={{ uri: reachable(picture) }}
      style={styles.picture}
    />
  );
}

const styles = StyleSheet.create({ picture: { width: '100%', aspectRatio: 1 } });
