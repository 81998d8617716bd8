import type { RecommendationsRequest } from 'algoliasearch/lite';
import { AS_SENT, mobileApi, modelOf } from '@/api/http/service';
import { API_PATHS } from '@/api/paths';
import { ALGOLIA_ANALYTICS_TAGS } from '../query/api';
import { getProductRecords, searchClient, searchResult } from '../query/client';
import { getAlgoliaIndexName, PRODUCTION_PRODUCT_INDEX } from '../query/indexNames';
import { AlgoliaSearchModel, type ProductSearchRecord, readHits } from '../query/models';
import { RecommenderModelTypes } from './types';

export interface RecommenderRequest {
  /** In the service's filter syntax. */
  filters: string;
  limit?: number;
  /** The lowest score that counts. */
  threshold?: number;
  /** The product that the others go with. */
  objectID?: string;
  /** The place in the state where the products are kept. */
  recommenderId?: string;
}

const NO_EVENTS_NOR_FIREARMS =
  'NOT attributes.isEvent:true AND NOT attributes.isFirearm:true AND NOT searchable:0';

const joined = (...filters: string[]) => filters.filter(Boolean).join(' AND ');

/** An answer without a list of results is a failure: it leaves the products that are held. */
function onlyResult<Result>(results: Result[]): Result | undefined {
  if (!Array.isArray(results)) throw new Error('The search service sent no results');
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

  /** The service only knows trends of the shop itself, so every build asks for those. */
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

  /** The products that the index still holds, in the order of the ids. */
  getAlgoliaProductsByIds: (ids: string[]) =>
    searchResult(getProductRecords(ids), 'getAlgoliaProductsByIds'),

  /** Goes through the mobile API instead of the search service. */
  searchEmployeeProducts: (request: { indexName: string; filters: string }) =>
    modelOf(
      mobileApi.post(API_PATHS.employeeSearch, { ...request, facets: ['*'] }),
      AlgoliaSearchModel,
      AS_SENT,
    ),
};
