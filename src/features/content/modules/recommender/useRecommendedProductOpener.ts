/*
 * Opens a product from a recommender row and reports it under the name of that row.
 */
import { useProductOpener } from '@/features/products/opening/useProductOpener';
import type { ProductCardRecord } from '@/features/search/state/cards';
import { viewProductFromRecommenderModule } from './events';

export function useRecommendedProductOpener(moduleName: string) {
  const openProduct = useProductOpener();
  return ({ id, title }: Pick<ProductCardRecord, 'id' | 'title'>) => {
    // A press that openProduct turns down isn't reported.
    if (openProduct(id)) viewProductFromRecommenderModule(title, moduleName);
  };
}
