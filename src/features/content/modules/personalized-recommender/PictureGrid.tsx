import { type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/core/store/hooks';
import { ProductPicture } from '@/features/products/cards/ProductPicture';
import { selectIsPendingSearchResults } from '@/features/search/state/selectors';
import { IMAGE_BUTTON } from '@/platform/imageButton';
import { Pressable } from '@/platform/Pressable';

/** One without a picture keeps its place. */
interface GridProduct {
  id: string;
  title?: string;
  image?: ImageSourcePropType;
}

interface PictureGridProps {
  products: GridProduct[];
  /** Of each picture, which is square. */
  size: number;
  onPress: (id: string) => void;
}

/** On every side. */
export const PICTURE_MARGIN = 6;

/** Pictures of products, two to a row. */
export function PictureGrid({ products, size, onPress }: PictureGridProps) {
  const isSearching = useAppSelector(selectIsPendingSearchResults);
  return (
    <View style={styles.grid}>
      {products.map((product) => (
        <Pressable
          accessibilityLabel={product.title}
          accessibilityRole={IMAGE_BUTTON}
          disabled={isSearching}
          key={product.id}
          onPress={() => onPress(product.id)}
          style={({ pressed }) => [
            styles.picture,
            { width: size, height: size },
            (pressed || isSearching) && styles.faded,
          ]}
        >
          {product.image && <ProductPicture source={product.image} style={styles.fill} />}
        </Pressable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  picture: { margin: PICTURE_MARGIN },
  faded: { opacity: 0.6 },
  fill: { width: '100%', height: '100%' },
});
