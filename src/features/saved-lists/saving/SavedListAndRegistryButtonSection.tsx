/*
 * Decides which of two buttons a product gets: one for lists, one for a registry, both or neither.
 * Lists depend on a feature flag, and the registry on a selector for the chosen variant. When both
 * are shown, the list button gets a shorter title and its own font size to fit into its half of
 * the row.
 */
import { use } from 'react';
import { StyleSheet, View } from 'react-native';
import { useFeatureFlag } from '@/core/remote-config/flags';
import type { ProductDetails } from '@/features/products/details/productDetails';
import { ProductIdContext } from '@/features/products/ProductIdContext';
import { useChosenVariantSelector } from '@/features/products/useChosenVariantSelector';
import { ProductRegistryButton } from '@/features/registry/adding/ProductRegistryButton';
import { selectShouldShowRegistryButtonPDP } from '@/features/registry/adding/selectShouldShowRegistryButtonPDP';
import { Spacing } from '@/ui/theme/spacing';
import { ProductSavedListButton } from './ProductSavedListButton';

/** Buttons to save the product to a list or, if the shopper has one, to a registry. */
export function SavedListAndRegistryButtonSection({ product }: { product: ProductDetails }) {
  const productId = use(ProductIdContext);
  const hasLists = useFeatureFlag('savedTabEnabled');
  const hasRegistry = useChosenVariantSelector(selectShouldShowRegistryButtonPDP);
  // Gift cards and events get neither button. This comes after the hooks, since React needs them
  // to run in the same order on every render, even if `product` changes.
  if (product.isGiftCard || product.isEvent) return null;
  return (
    <View style={styles.row}>
      {hasLists && (
        <View style={styles.button}>
          <ProductSavedListButton
            customTitle={hasRegistry ? 'Save For Later' : undefined}
            fontSize={hasRegistry ? 16 : undefined}
            productId={productId}
          />
        </View>
      )}
      {hasRegistry && (
        <View style={styles.half}>
          <ProductRegistryButton />
        </View>
      )}
    </View>
  );
}

/**
 * The registry button has a fixed share of the width and the list button takes the rest. Beside
 * the registry it gets 51% less the gap, and alone it fills the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: Spacing.X2 },
  button: { flex: 1 },
  half: { width: '49%' },
});
