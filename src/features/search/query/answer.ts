import { AlgoliaSearchModel, type FacetCounts, type PopularFilter } from './models';

const MOST_SUGGESTIONS = 6;

export interface ProductSearchAnswer {
  products: AlgoliaSearchModel;
  suggestedTerms: string[];
  popularFilters: PopularFilter[];
  /** Counts that leave out what the shopper chose of the attribute itself. */
  allBrandsFacet?: FacetCounts;
  allProductTypeFacet?: FacetCounts;
}

interface Result {
  hits?: unknown[];
  facets?: Record<string, FacetCounts | undefined>;
}

function popularFiltersOf(records: PopularFilter[]): PopularFilter[] {
  const byValue = new Map<string, PopularFilter>();
  for (const { attributeName, attributeValue, id, key, refinements, rn, type } of records) {
    if (byValue.has(attributeValue)) continue;
    const filter = { attributeName, attributeValue, id, key, refinements, rn, type };
    byValue.set(attributeValue, filter);
  }
  return [...byValue.values()];
}

/** Reads the five results of a search, in the order in which they were asked for. */
export function readSearchAnswer(results: unknown): ProductSearchAnswer | undefined {
  if (!Array.isArray(results) || !results[0]) return undefined;
  const [products, suggestions, popular, withoutBrands, withoutProductTypes] = results as (
    | Result
    | undefined
  )[];
  return {
    products: AlgoliaSearchModel(products),
    suggestedTerms: ((suggestions?.hits ?? []) as { query: string }[])
      .slice(0, MOST_SUGGESTIONS)
      .map(({ query }) => query),
    popularFilters: popularFiltersOf((popular?.hits ?? []) as PopularFilter[]),
    allBrandsFacet: withoutBrands?.facets?.brand,
    allProductTypeFacet: withoutProductTypes?.facets?.productType,
  };
}
