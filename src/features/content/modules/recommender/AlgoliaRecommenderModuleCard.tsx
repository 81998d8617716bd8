/*
 * Fits a product card into a horizontal row by giving it a share of the window width, and hands
 * the whole product to the press handler instead of just an id.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useAppSelector } from '@/core/store/hooks';
import { ProductCard } from '@/features/products/cards/ProductCard';
import { selectShouldHidePriceOnPLP } from '@/features/products/details/restriction';
import type { ProductCardRecord } from '@/features/search/state/cards';
import { Spacing } from '@/ui/theme/spacing';

interface AlgoliaRecommenderModuleCardProps {
  product: ProductCardRecord;
  onPress: (product: ProductCardRecord) => void;
}

export function AlgoliaRecommenderModuleCard({
  product,
  onPress,
}: AlgoliaRecommenderModuleCardProps) {
  const { width } = useWindowDimensions();
  // Both conditions must hold: the setting alone doesn't affect unrestricted products.
  const isPriceHidden = useAppSelector(selectShouldHidePriceOnPLP) && product.isRestricted;
  // In a window 390 wide a card is 150 wide, so at most two fit completely and the next one is cut
  // off, which hints at scrolling.
  return (
    <View style={[styles.card, { width: width / 2.6 }]}>
      <ProductCard
        item={product}
        onPress={() => onPress(product)}
        priceNotice={isPriceHidden ? null : undefined}
      />
    </View>
  );
}

const styles = StyleSheet.create({ card: { margin: Spacing.X1, padding: Spacing.X1 } });
