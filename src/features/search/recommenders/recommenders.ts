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
    load: getAlgoliaSearchRecommenderProducts,
    entities: 'searchEntities',
  },
  [RecommenderTypes.TRENDING]: {
    load: getAlgoliaTrendingRecommenderProducts,
    entities: 'trendingEntities',
  },
  [RecommenderTypes.COMPLEMENTARY]: {
    load: getAlgoliaComplementaryRecommenderProducts,
    entities: 'complementaryEntities',
  },
  [RecommenderTypes.ALTERNATIVE]: {
    load: getAlgoliaAlternativeRecommenderProducts,
    entities: 'alternativeEntities',
  },
} as const;
