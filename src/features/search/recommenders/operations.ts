/*
 * Builds the store operations that load recommendations, each from a type string and an API
 * method. The caller's filters are appended to `DEFAULT_FILTERS` with AND, so they can narrow the
 * defaults but not replace them. The type is part of the resource key, which keeps different
 * recommenders with the same id apart.
 */
import { operation } from '@/core/store/operation';
import { searchResult } from '../query/client';
import { DEFAULT_FILTERS } from '../query/facetFilters';
import { AlgoliaRecommenderApi, type RecommenderRequest } from './api';

/** Only recommends products that are available. */
const recommender = <Products>(
  type: string,
  load: (request: RecommenderRequest) => Promise<Products>,
) =>
  operation(
    type,
    ({ filters, ...request }: Partial<RecommenderRequest>) =>
      searchResult(
        load({
          ...request,
          filters: filters ? `${DEFAULT_FILTERS} AND ${filters}` : DEFAULT_FILTERS,
        }),
        type,
      ),
    { shared: true, resource: ({ recommenderId = '' }) => `${type} ${recommenderId}` },
  );

export const getAlgoliaSearchRecommenderProducts = recommender(
  'getAlgoliaSearchRecommender',
  AlgoliaRecommenderApi.getAlgoliaSearchRecommenderProducts,
);

export const getAlgoliaTrendingRecommenderProducts = recommender(
  'getAlgoliaTrendingRecommender',
  AlgoliaRecommenderApi.getAlgoliaTrendingProducts,
);

/**
 * Needs an `objectID`, since the API method otherwise sends an empty one.
 */
export const getAlgoliaComplementaryRecommenderProducts = recommender(
  'getAlgoliaComplementaryRecommender',
  AlgoliaRecommenderApi.getAlgoliaComplementaryProducts,
);

/**
 * Uses the same model as the complementary products, but without the filter against events and
 * firearms.
 */
export const getAlgoliaAlternativeRecommenderProducts = recommender(
  'getAlgoliaAlternativeRecommender',
  AlgoliaRecommenderApi.getAlgoliaAlternativeProducts,
);
