/*
 * Lists the complementary products stored with the current product as cards in a titled section.
 * Pressing a card opens that product and reports the pair of products to analytics.
 */
import { use } from 'react';
import { AppAnalytics } from '@/core/reports/analytics';
import { selectProduct } from '@/features/products/details/chosenVariant';
import { useProductOpener } from '@/features/products/opening/useProductOpener';
import { ProductIdContext, useProductIdSelector } from '@/features/products/ProductIdContext';
import { ProductDetailsSection } from '../page/ProductDetailsSection';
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

/** Products that the retailer recommends to buy with this one. */
export function ComplementaryProducts() {
  const productId = use(ProductIdContext);
  // A product that isn't in the store counts as one without recommendations, so the section stays
  // away in both cases.
  const products = useProductIdSelector(selectProduct)?.complementaryProducts ?? [];
  const openProduct = useProductOpener();
  if (products.length === 0) return null;
  return (
    <ProductDetailsSection title="Add the Essentials">
      {products.map((product) => (
        <ComplementaryProductCard
          key={product.key}
          onPress={() => {
            // The event is logged only if `openProduct` returns a truthy result, so a press that
            // opens nothing isn't counted as a view.
            if (openProduct(product.key)) viewComplementaryProductEvent(productId, product.key);
          }}
          product={product}
        />
      ))}
    </ProductDetailsSection>
  );
}
