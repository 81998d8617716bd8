import { use } from 'react';
import { ProductIdContext, useProductIdSelector } from '@/features/products/ProductIdContext';
import { FeaturesWithFindAStore } from '@/features/stores/find/findAStoreParams';
import { useStoreFinder } from '@/features/stores/find/useStoreFinder';
import { selectProductSpecificStoreId } from '@/features/stores/productStores';

/**
 * Returns a function that opens the list of stores to choose where to pick up the current product.
 */
export function usePickUpStoreFinder() {
  const productId = use(ProductIdContext);
  const initiallySelectedStoreId = useProductIdSelector(selectProductSpecificStoreId);
  const context = FeaturesWithFindAStore.ProductDetail;
  return useStoreFinder({ productId, initiallySelectedStoreId, context });
}
