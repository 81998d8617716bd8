import { answerOf, mobileApi } from '@/api/http/service';
import { API_PATHS } from '@/api/paths';
import { UIMessages } from '@/core/constants/messages';
import { HttpErrorResponseModel, type ServiceResult } from '@/core/errors/requestError';
import { type ProductSearchAnswer, readSearchAnswer } from './answer';
import type { FacetFilters } from './attributes';
import { searchClient, searchResult } from './client';
import { DEFAULT_FILTERS, type Filters } from './facetFilters';
import { getAlgoliaIndexName, POPULAR_FILTERS_INDEX, QUERY_SUGGESTIONS_INDEX } from './indexNames';
import { parseSearchPopularFilterQuery } from './popularFilters';
import { escapeFacetFilters } from './searchParams';

export const ALGOLIA_ANALYTICS_TAGS = ['Mobile App'];

interface ProductSearchRequest extends Partial<Filters> {
  page?: number;
  query?: string;
  /** The name of the index with the requested sort order. */
  sortBy?: string;
  isEmployee?: boolean;
  popularFiltersEnabled?: boolean;
}

const without = (attribute: string, groups: FacetFilters): FacetFilters =>
  groups.filter(([first = '']) => !first.includes(attribute));

/** The part of the query that is the same for shoppers and employees. */
const productQuery = ({
  facetFilters = [],
  numericFilters = [],
  page = 0,
  query = '',
  sortBy = getAlgoliaIndexName(),
}: ProductSearchRequest) => ({
  indexName: sortBy,
  query,
  facets: ['*'],
  facetFilters: escapeFacetFilters(facetFilters),
  numericFilters,
  page,
});

/**
 * Sends five searches in one request: for products, suggested terms and popular filters, and twice
 * more for products, without the brand filter and without the product type filter. The last two
 * only provide counts.
 */
async function searchHosted(request: ProductSearchRequest): Promise<unknown[]> {
  const { facetFilters = [], query, popularFiltersEnabled } = request;
  const products = (groups: FacetFilters) => ({
    ...productQuery({ ...request, facetFilters: groups }),
    filters: DEFAULT_FILTERS,
  });
  const popularFilters = {
    indexName: POPULAR_FILTERS_INDEX,
    filters: parseSearchPopularFilterQuery(query, facetFilters),
  };
  const { results } = await searchClient().search({
    requests: [
      { ...products(facetFilters), analyticsTags: ALGOLIA_ANALYTICS_TAGS },
      { indexName: QUERY_SUGGESTIONS_INDEX, query },
      ...(popularFiltersEnabled ? [popularFilters] : []),
      products(without('brand', facetFilters)),
      products(without('productType', facetFilters)),
    ],
  });
  if (popularFiltersEnabled) return results;
  const [found, suggestions, ...counts] = results;
  return [found, suggestions, undefined, ...counts];
}

/** Employees search through the mobile API, which returns the same format. */
const searchEmployeeProducts = (request: ProductSearchRequest) =>
  answerOf(
    mobileApi.post(API_PATHS.employeeSuggestedSearch, {
      ...productQuery(request),
      suggestionsIndexName: QUERY_SUGGESTIONS_INDEX,
      popularFiltersIndexName: POPULAR_FILTERS_INDEX,
      popularFilterString: parseSearchPopularFilterQuery(request.query, request.facetFilters),
      analyticsTags: ALGOLIA_ANALYTICS_TAGS,
    }),
  );

async function getAlgoliaProducts(
  request: ProductSearchRequest,
): Promise<ServiceResult<ProductSearchAnswer>> {
  const { data, error } = request.isEmployee
    ? await searchEmployeeProducts(request)
    : await searchResult(searchHosted(request), 'getAlgoliaProducts');
  if (error) return { error };
  const answer = readSearchAnswer(data);
  return answer
    ? { data: answer }
    : { error: HttpErrorResponseModel({ message: UIMessages.GENERIC_ERROR }) };
}

export const AlgoliaSearchApi = { getAlgoliaProducts, searchEmployeeProducts };
