import {
  getAlgoliaAlternativeRecommenderProducts,
  getAlgoliaComplementaryRecommenderProducts,
  getAlgoliaSearchRecommenderProducts,
  getAlgoliaTrendingRecommenderProducts,
} from './operations';
import { RecommenderTypes } from './types';

/** The operation for each type, and the part of the state that stores its products. */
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
