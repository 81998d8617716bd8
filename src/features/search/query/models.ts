import { dictionary, list, type RecordOf, record } from '@/core/records/record';
import type { PricedRecord } from '@/features/products/constants/prices';

/** A hit of the product index, kept as the search service sends it. */
export interface ProductSearchRecord extends PricedRecord {
  objectID: string;
  primarySKU?: string;
  title?: string;
  image?: string;
  variants?: { sku?: string; images?: string[] }[];
  swatchImages?: { swatchURL: string }[];
  averageRating?: number;
  reviewCount?: number;
  isProductBundle?: boolean;
}

export interface PopularFilter {
  attributeName: string;
  attributeValue: string;
  id: string;
  key: string;
  refinements?: unknown;
  rn?: unknown;
  type: string;
}

/** How many hits have each value of an attribute. */
export type FacetCounts = Record<string, number>;

export const AlgoliaSearchModel = record({
  facets: dictionary<FacetCounts>(),
  hits: list<ProductSearchRecord>(),
  hitsPerPage: 0,
  nbHits: 0,
  nbPages: 0,
  page: 0,
  /** The parameters that the service applied, as a query string. */
  params: '',
  query: '',
});
export type AlgoliaSearchModel = RecordOf<typeof AlgoliaSearchModel>;
