/*
 * Lays out product pictures as pressable tiles that flow from left to right and wrap onto new
 * rows. The caller chooses the tile size and what a press does, and the grid hands back the id of
 * the pressed product. While search results are pending, which it reads from the store, the tiles
 * are faded and take no presses.
 */
import { type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/core/store/hooks';
import { selectIsPendingSearchResults } from '@/features/search/state/selectors';
import { IMAGE_BUTTON } from '@/platform/imageButton';
import { Picture } from '@/platform/Picture';
import { Pressable } from '@/platform/Pressable';

/** Products without an image keep their place in the grid. */
interface GridProduct {
  id: string;
  /**
   * Becomes the accessibility label of the tile, which has no other text.
   */
  title?: string;
  image?: ImageSourcePropType;
}

interface PictureGridProps {
  products: GridProduct[];
  /** The width and height of each image. */
  size: number;
  onPress: (id: string) => void;
}

/** The space on each side of an image. */
export const PICTURE_MARGIN = 6;

/** Images of products, in two columns. */
export function PictureGrid({ products, size, onPress }: PictureGridProps) {
  // One flag for the whole grid, so a pending search blocks all tiles at once and not just the
  // pressed one.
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
          {product.image && <Picture source={product.image} style={styles.fill} />}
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
