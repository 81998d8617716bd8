/*
 * Turns recommended products into cards within a product row, which also receives the title and
 * the loading state. All cards share one opener.
 */
import { ProductRow } from '@/features/products/cards/ProductRow';
import type { ProductCardRecord } from '@/features/search/state/cards';
import { AlgoliaRecommenderModuleCard } from './AlgoliaRecommenderModuleCard';
import { useRecommendedProductOpener } from './useRecommendedProductOpener';

interface AlgoliaRecommenderSliderProps {
  products: ProductCardRecord[];
  title?: string;
  /** Whether the products are loading. */
  isPending?: boolean;
}

/** A row of recommended products. */
export function AlgoliaRecommenderSlider({
  products,
  title = '',
  isPending = false,
}: AlgoliaRecommenderSliderProps) {
  // The title doubles as the module name in analytics, so renaming a row also changes its reports.
  const openProduct = useRecommendedProductOpener(title);
  // Positions as keys stay unique even if a product is recommended twice.
  return (
    <ProductRow isPending={isPending} title={title}>
      {products.map((product, position) => (
        <AlgoliaRecommenderModuleCard key={position} onPress={openProduct} product={product} />
      ))}
    </ProductRow>
  );
}
