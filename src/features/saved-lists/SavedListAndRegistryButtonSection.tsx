/*
 * Shows up to two buttons side by side below a product: one saves it to a list, the other belongs
 * to the registry. A feature flag decides about the first, the chosen variant about the second,
 * and each works without the other.
 */
import { use } from 'react';
import { StyleSheet, View } from 'react-native';
import { useFeatureFlag } from '@/core/remote-config/flags';
import { ProductIdContext } from '@/features/products/components/ProductIdContext';
import { useChosenVariantSelector } from '@/features/products/components/useChosenVariantSelector';
import type { ProductDetails } from '@/features/products/details/productDetails';
import { ProductRegistryButton } from '@/features/registry/ProductRegistryButton';
import { selectShouldShowRegistryButtonPDP } from '@/features/registry/selectors';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { Icons } from '@/ui/icons/Icons';
import { Spacing } from '@/ui/theme/spacing';
import { useSavedListButton } from './useSavedListButton';

/** Keeps the product of a page in a list or, for who has one, in a registry. */
export function SavedListAndRegistryButtonSection({ product }: { product: ProductDetails }) {
  const hasLists = useFeatureFlag('savedTabEnabled');
  // Depends on the chosen variant, so the layout can change while the page is open. With a
  // registry the list's button has half the row and takes a shorter title in size 16.
  const hasRegistry = useChosenVariantSelector(selectShouldShowRegistryButtonPDP);
  const saveToList = useSavedListButton(use(ProductIdContext));
  // Gift cards and events get neither button. The check comes after the hooks, which have to run
  // in the same order on every render.
  if (product.isGiftCard || product.isEvent) return null;
  return (
    <View style={styles.row}>
      {hasLists && (
        <View style={styles.button}>
          <GlobalButton
            fontSize={hasRegistry ? 16 : undefined}
            onPress={saveToList}
            renderIcon={(color) => <Icons.Heart color={color} size={20} />}
            title={hasRegistry ? 'Save For Later' : 'Save to your list'}
            variant="tertiary"
          />
        </View>
      )}
      {hasRegistry && (
        <View style={styles.button}>
          <ProductRegistryButton />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: Spacing.X2 },
  button: { flex: 1 },
});
