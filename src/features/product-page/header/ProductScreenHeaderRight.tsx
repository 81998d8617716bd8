/*
 * Draws the save and share buttons at the right of a product page's header once the product's
 * details are in the store. Saving needs two things, a product that is no event and the
 * `savedTabEnabled` flag, while sharing depends on neither.
 */
import { StyleSheet, View } from 'react-native';
import { FeatureFlag } from '@/core/remote-config/flags';
import { useParametricSelector } from '@/core/store/hooks';
import { selectProductDetails } from '@/features/products/details/selectors';
import { Later } from '@/ui/screens/Later';
import { Spacing } from '@/ui/theme/spacing';
import { ProductShare } from './ProductShare';
import { SavedListPdpButton } from './SavedListPdpButton';

/** The buttons to save and share the product. */
export function ProductScreenHeaderRight({ productId }: { productId: string }) {
  const product = useParametricSelector(selectProductDetails, productId);
  // `isEvent` is read below, so nothing is drawn while the store has no details for this id.
  if (!product) return null;
  return (
    <Later turn={2}>
      <View style={styles.row}>
        {!product.isEvent && (
          <FeatureFlag flagId="savedTabEnabled">
            <SavedListPdpButton productId={productId} />
          </FeatureFlag>
        )}
        <ProductShare productId={productId} />
      </View>
    </Later>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: Spacing.X4, marginRight: Spacing.X2 },
});
