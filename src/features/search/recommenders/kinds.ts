import {
  getAlgoliaAlternativeRecommenderProducts,
  getAlgoliaComplementaryRecommenderProducts,
  getAlgoliaSearchRecommenderProducts,
  getAlgoliaTrendingRecommenderProducts,
} from './operations';
import { RecommenderTypes } from './types';

/** How each kind is asked, and where the state keeps its products. */
export const RECOMMENDERS = {
  [RecommenderTypes.SEARCH]: {
    ask: getAlgoliaSearchRecommenderProducts,
    entities: 'searchEntities',
  },
  [RecommenderTypes.TRENDING]: {
    ask: getAlgoliaTrendingRecommenderProducts,
    entities: 'trendingEntities',
  },
  [RecommenderTypes.COMPLEMENTARY]: {
    ask: getAlgoliaComplementaryRecommenderProducts,
    entities: 'complementaryEntities',
  },
  [RecommenderTypes.ALTERNATIVE]: {
    ask: getAlgoliaAlternativeRecommenderProducts,
    entities: 'alternativeEntities',
  },
} as const;
