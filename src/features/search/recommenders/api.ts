import type { RecommendationsRequest } from 'algoliasearch/lite';
import { AS_SENT, mobileApi, modelOf } from '@/api/http/service';
import { API_PATHS } from '@/api/paths';
import { ALGOLIA_ANALYTICS_TAGS } from '../query/api';
import { getProductRecords, searchClient, searchResult } from '../query/client';
import { getAlgoliaIndexName, PRODUCTION_PRODUCT_INDEX } from '../query/indexNames';
import { AlgoliaSearchModel, type ProductSearchRecord, readHits } from '../query/models';
import { RecommenderModelTypes } from './types';

export interface RecommenderRequest {
  /** In the filter syntax of the search service. */
  filters: string;
  limit?: number;
  /** The minimum score of a recommendation. */
  threshold?: number;
  /** The product to find recommendations for. */
  objectID?: string;
  /** The key under which the products are stored. */
  recommenderId?: string;
}

const NO_EVENTS_NOR_FIREARMS =
  'NOT attributes.isEvent:true AND NOT attributes.isFirearm:true AND NOT searchable:0';

const joined = (...filters: string[]) => filters.filter(Boolean).join(' AND ');

/**
 * Returns the first result. Throws if the response has no list of results, so that the current
 * products are kept.
 */
function onlyResult<Result>(results: Result[]): Result | undefined {
  if (!Array.isArray(results)) throw new Error('The response of the search service has no results');
  return results[0];
}

async function recommendations(request: RecommendationsRequest): Promise<ProductSearchRecord[]> {
  const { results } = await searchClient().getRecommendations({ requests: [request] });
  return readHits(onlyResult(results)?.hits);
}

const relatedProducts = (
  { limit = 10, threshold = 20, objectID = '' }: RecommenderRequest,
  filters: string,
) =>
  recommendations({
    indexName: getAlgoliaIndexName(),
    model: RecommenderModelTypes.RELATED_PRODUCTS,
    objectID,
    threshold,
    maxRecommendations: limit,
    queryParameters: { filters, analyticsTags: ALGOLIA_ANALYTICS_TAGS },
  });

export const AlgoliaRecommenderApi = {
  async getAlgoliaSearchRecommenderProducts({
    filters,
    limit = 10,
  }: RecommenderRequest): Promise<ProductSearchRecord[]> {
    const { results } = await searchClient().search({
      requests: [
        {
          indexName: getAlgoliaIndexName(),
          facets: ['*'],
          filters,
          hitsPerPage: limit,
          analyticsTags: ALGOLIA_ANALYTICS_TAGS,
        },
      ],
    });
    return AlgoliaSearchModel(onlyResult(results)).hits;
  },

  /** Trends only exist for the production index, so all builds use it. */
  getAlgoliaTrendingProducts: ({ filters, limit = 10, threshold = 20 }: RecommenderRequest) =>
    recommendations({
      indexName: PRODUCTION_PRODUCT_INDEX,
      model: RecommenderModelTypes.TRENDING_ITEMS,
      threshold,
      maxRecommendations: limit,
      queryParameters: {
        filters: joined(NO_EVENTS_NOR_FIREARMS, filters),
        analyticsTags: ALGOLIA_ANALYTICS_TAGS,
      },
      fallbackParameters: { filters: joined(filters, NO_EVENTS_NOR_FIREARMS) },
    }),

  getAlgoliaComplementaryProducts: (request: RecommenderRequest) =>
    relatedProducts(request, joined(NO_EVENTS_NOR_FIREARMS, request.filters)),

  getAlgoliaAlternativeProducts: (request: RecommenderRequest) =>
    relatedProducts(request, request.filters),

  /** The products with these ids in the same order, without those missing from the index. */
  getAlgoliaProductsByIds: (ids: string[]) =>
    searchResult(getProductRecords(ids), 'getAlgoliaProductsByIds'),

  /** Uses the mobile API instead of the search service. */
  searchEmployeeProducts: (request: { indexName: string; filters: string }) =>
    modelOf(
      mobileApi.post(API_PATHS.employeeSearch, { ...request, facets: ['*'] }),
      AlgoliaSearchModel,
      AS_SENT,
    ),
};
