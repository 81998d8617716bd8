import { StyleSheet, View } from 'react-native';
import { FeatureFlag } from '@/core/remote-config/flags';
import { useParametricSelector } from '@/core/store/hooks';
import { selectIsStoreEvent } from '@/features/products/details/selectors';
import { Spacing } from '@/ui/theme/spacing';
import { ProductShare } from './ProductShare';
import { SavedListPdpButton } from './SavedListPdpButton';

/** What can be done with the product from anywhere on its page. */
export function ProductScreenHeaderRight({ productId }: { productId: string }) {
  const isEvent = useParametricSelector(selectIsStoreEvent, productId);
  return (
    <View style={styles.row}>
      {!isEvent && (
        <FeatureFlag flagId="savedTabEnabled">
          <SavedListPdpButton productId={productId} />
        </FeatureFlag>
      )}
      <ProductShare productId={productId} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: Spacing.X4, marginRight: Spacing.X2 },
});
