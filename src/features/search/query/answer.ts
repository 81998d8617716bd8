import { dictionary, list, number, record } from '@/core/records/record';
import { AlgoliaSearchModel, type FacetCounts, PopularFilter } from './models';

const MOST_SUGGESTIONS = 6;

export interface ProductSearchAnswer {
  products: AlgoliaSearchModel;
  suggestedTerms: string[];
  popularFilters: PopularFilter[];
  /** The number of products for each value if the filters on the same attribute are ignored. */
  allBrandsFacet?: FacetCounts;
  allProductTypeFacet?: FacetCounts;
}

const Suggestions = record({ hits: list(record({ query: '' })) });
const PopularFilters = record({ hits: list(PopularFilter) });
const Counts = record({ facets: dictionary(dictionary(number)) });

/** Removes filters with duplicate values. */
const distinct = (filters: PopularFilter[]): PopularFilter[] =>
  filters.filter(
    ({ attributeValue }, at) =>
      filters.findIndex((other) => other.attributeValue === attributeValue) === at,
  );

/**
 * Reads the five results of a search, which have the same order as in the request. Returns
 * undefined for an invalid response.
 */
export function readSearchAnswer(results: unknown): ProductSearchAnswer | undefined {
  if (!Array.isArray(results) || !Array.isArray(results[0]?.hits)) return undefined;
  const [products, suggestions, popular, withoutBrands, withoutProductTypes] = results;
  return {
    products: AlgoliaSearchModel(products),
    suggestedTerms: Suggestions(suggestions)
      .hits.map(({ query }) => query)
      .filter(Boolean)
      .slice(0, MOST_SUGGESTIONS),
    popularFilters: distinct(PopularFilters(popular).hits),
    allBrandsFacet: Counts(withoutBrands).facets.brand,
    allProductTypeFacet: Counts(withoutProductTypes).facets.productType,
  };
}
