/*
 * Sets up the shared suggestions row for complementary products, with its own feature flag and
 * title.
 */
import { RecommenderTypes } from '@/features/search/recommenders/types';
import { Suggestions } from './Suggestions';

export const FrequentlyBoughtWithModule = ({ productId }: { productId: string }) => (
  <Suggestions
    flagId="frequentlyBoughtWithModuleEnabled"
    productId={productId}
    recommenderType={RecommenderTypes.COMPLEMENTARY}
    title="Frequently Bought With"
  />
);
