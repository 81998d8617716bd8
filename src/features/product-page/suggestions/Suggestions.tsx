/*
 * Draws a slider of recommended products for one product, behind a feature flag and for customers
 * who aren't employees. The flag and the account decide whether recommendations are wanted, and
 * the recommender hook supplies the products and the loading state.
 */
import { View } from 'react-native';
import { selectIsEmployee } from '@/api/account/selectors';
import type { FeatureFlagId } from '@/core/remote-config/defaults';
import { useFeatureFlag } from '@/core/remote-config/flags';
import { useAppSelector } from '@/core/store/hooks';
import { AlgoliaRecommenderSlider } from '@/features/content/modules/recommender/AlgoliaRecommenderSlider';
import { ProductDetailsDivider } from '@/features/products/ProductDetailsDivider';
import type { RecommenderTypes } from '@/features/search/recommenders/types';
import { useRecommender } from '@/features/search/recommenders/useRecommender';
import { restsOffScreen } from '@/platform/restsOffScreen';

interface SuggestionsProps {
  productId: string;
  title: string;
  flagId: FeatureFlagId;
  recommenderType: RecommenderTypes;
}

/** A row of products that the search service recommends for this one. */
export function Suggestions({ productId, title, flagId, recommenderType }: SuggestionsProps) {
  const isEnabled = useFeatureFlag(flagId);
  const isEmployee = useAppSelector(selectIsEmployee);
  const isWanted = isEnabled && !isEmployee;
  // Hooks can't be called conditionally, so the decision goes in as `isWanted`. Returning early
  // instead would change the order of hooks between renders.
  const { products, isPending } = useRecommender({
    recommenderType,
    recommenderId: productId,
    objectID: productId,
    isWanted,
  });
  // An empty list hides the row once loading is over. While the request is pending the row stays,
  // so the slider can show that it is loading.
  if (!isWanted || (products.length === 0 && !isPending)) return null;
  return (
    <View style={restsOffScreen}>
      <ProductDetailsDivider />
      <AlgoliaRecommenderSlider isPending={isPending} products={products} title={title} />
    </View>
  );
}
