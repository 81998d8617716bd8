/*
 * Sets up the shared suggestions row for alternative products, with its own feature flag and
 * title.
 */
import { RecommenderTypes } from '@/features/search/recommenders/types';
import { Suggestions } from './Suggestions';

export const YouMayAlsoLikeModule = ({ productId }: { productId: string }) => (
  <Suggestions
    flagId="youMayAlsoLikeModuleEnabled"
    productId={productId}
    recommenderType={RecommenderTypes.ALTERNATIVE}
    title="You May Also Like"
  />
);
