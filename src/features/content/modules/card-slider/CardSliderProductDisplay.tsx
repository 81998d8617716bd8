/*
 * Shows the products of a card as one large button above a strip of at most three small ones. The
 * first product is taken off the list, and the strip is a window on the rest, moved one product at
 * a time by the arrows. The only state is the wanted start of that window, which each render
 * limits to the current list. Large and small products share one button component and one callback
 * for opening them.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { IMAGE_BUTTON } from '@/platform/imageButton';
import { Picture } from '@/platform/Picture';
import { IconButton } from '@/ui/buttons/IconButton';
import { Tappable } from '@/ui/buttons/Tappable';
import { Icons } from '@/ui/icons/Icons';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { useRecommendedProductOpener } from '../recommender/useRecommendedProductOpener';
import type { CardProduct } from './cardProducts';

const MAX_IN_STRIP = 3;
/**
 * Used for both the style of the arrows and the calculation of the thumbnail size, so that the two
 * stay in step.
 */
const ARROW_WIDTH = 36;
const MAX_THUMBNAIL_SIZE = 80;

interface CardSliderProductDisplayProps {
  products: CardProduct[];
  moduleName: string;
  cardWidth: number;
}

/** A large image of the first product, and a row of smaller ones for the others. */
export function CardSliderProductDisplay({
  products: [featured, ...others],
  moduleName,
  cardWidth,
}: CardSliderProductDisplayProps) {
  const openProduct = useRecommendedProductOpener(moduleName);
  const [position, setPosition] = useState(0);
  // The highest start that still fills the strip. Five other products give 5 - 3 = 2, so the
  // window can start at 0, 1 or 2. Three or fewer give 0, which also removes the arrows.
  const last = Math.max(others.length - MAX_IN_STRIP, 0);
  // The list can become shorter after the shopper has moved the strip. A position of 2 with only
  // three products left becomes 0, where slicing from 2 would show a single one. The arrows count
  // from this value and not from the stored position.
  const first = Math.min(position, last);
  const hasArrows = last > 0;
  // With arrows, the thumbnails lose the width of two arrows and two gaps. Without them, only
  // three gaps are taken off.
  const margins = hasArrows ? 2 * (ARROW_WIDTH + Spacing.X2) : 3 * Spacing.X2;
  // A third of the remaining width, but at most 80, which fits into the strip's fixed height of
  // 100.
  const side = Math.min((cardWidth - margins) / MAX_IN_STRIP, MAX_THUMBNAIL_SIZE);

  return (
    <View style={styles.box}>
      {featured && <ProductButton onPress={openProduct} product={featured} />}
      {others.length > 0 && (
        <View style={styles.strip}>
          {hasArrows && (
            <Arrow
              direction="left"
              isDisabled={first === 0}
              label="Previous product"
              onPress={() => setPosition(first - 1)}
            />
          )}
          <View style={styles.thumbnails}>
            {others.slice(first, first + MAX_IN_STRIP).map((product) => (
              <View key={product.id} style={[styles.thumbnail, { width: side, height: side }]}>
                <ProductButton onPress={openProduct} product={product} />
              </View>
            ))}
          </View>
          {hasArrows && (
            <Arrow
              direction="right"
              isDisabled={first === last}
              label="Next product"
              onPress={() => setPosition(first + 1)}
            />
          )}
        </View>
      )}
    </View>
  );
}

interface ProductButtonProps {
  product: CardProduct;
  onPress: (product: CardProduct) => void;
}

/**
 * The picture fills the button absolutely, so its own size never affects the layout. The parent
 * decides the size: the rest of the box for the large product, a square for a thumbnail.
 */
const ProductButton = ({ product, onPress }: ProductButtonProps) => (
  <Tappable
    accessibilityLabel={product.title}
    accessibilityRole={IMAGE_BUTTON}
    onPress={() => onPress(product)}
    style={styles.product}
  >
    <View style={StyleSheet.absoluteFill}>
      <Picture source={product.image} style={styles.picture} />
    </View>
  </Tappable>
);

interface ArrowProps {
  label: string;
  direction: 'left' | 'right';
  isDisabled: boolean;
  onPress: () => void;
}

/**
 * Disabling is more than a visual state here. At the start, another step to the left would store
 * -1, which the upper limit on the position does not correct.
 */
const Arrow = ({ label, direction, isDisabled, onPress }: ArrowProps) => (
  <IconButton
    label={label}
    disabled={isDisabled}
    onPress={onPress}
    style={[styles.arrow, isDisabled && styles.disabled]}
  >
    <Icons.Chevron color={Colors.BLACK} direction={direction} size={24} />
  </IconButton>
);

const styles = StyleSheet.create({
  box: {
    flex: 1,
    minHeight: 220,
    overflow: 'hidden',
    borderRadius: 12,
    backgroundColor: Colors.GRAY_100,
  },
  product: { flex: 1, backgroundColor: Colors.WHITE },
  picture: { width: '100%', height: '100%' },
  strip: { flexDirection: 'row', alignItems: 'center', height: 100 },
  thumbnails: { flex: 1, flexDirection: 'row', justifyContent: 'center', gap: Spacing.X2 },
  thumbnail: { overflow: 'hidden', borderRadius: 6 },
  arrow: { alignItems: 'center', width: ARROW_WIDTH },
  disabled: { opacity: 0.3 },
});
