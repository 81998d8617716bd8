import { use } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppAnalytics } from '@/core/reports/analytics';
import { ModuleLineBreakTitle } from '@/features/content/parts/ModuleLineBreakTitle';
import {
  ProductIdContext,
  useProductIdSelector,
} from '@/features/products/components/ProductIdContext';
import { useProductOpener } from '@/features/products/components/useProductOpener';
import { selectProduct } from '@/features/products/details/chosenVariant';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { HeadingTextStyles } from '@/ui/theme/type';
import { ProductDetailsDivider } from '../page/ProductDetailsDivider';
import { ComplementaryProductCard } from './ComplementaryProductCard';

const viewComplementaryProductEvent = (
  origin_product_key: string,
  complementary_product_key: string,
) =>
  AppAnalytics.logEvent({
    event: 'view_complementary_product',
    origin_product_key,
    complementary_product_key,
  });

/** What the retailer advises to buy with the product. */
export function ComplementaryProducts() {
  const productId = use(ProductIdContext);
  const products = useProductIdSelector(selectProduct)?.complementaryProducts ?? [];
  const openProduct = useProductOpener();
  if (products.length === 0) return null;
  return (
    <>
      <ProductDetailsDivider />
      <View style={styles.block}>
        <ModuleLineBreakTitle title="Add the Essentials" titleStyle={styles.title} />
        {products.map((product) => (
          <ComplementaryProductCard
            key={product.key}
            onPress={() => {
              if (openProduct(product.key)) viewComplementaryProductEvent(productId, product.key);
            }}
            product={product}
          />
        ))}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  block: { gap: Spacing.X2, padding: Spacing.GUTTER, backgroundColor: Colors.WHITE },
  title: { ...HeadingTextStyles.title2, textAlign: 'center', marginVertical: Spacing.X2 },
});
