import { StyleSheet, View } from 'react-native';
import { Spacing } from '@/ui/theme/spacing';
import { ProductShare } from './ProductShare';

/** What can be done with the product from anywhere on its page. */
export const ProductScreenHeaderRight = ({ productId }: { productId: string }) => (
  <View style={styles.row}>
    <ProductShare productId={productId} />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: Spacing.X4, marginRight: Spacing.X2 },
});
