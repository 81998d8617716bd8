import { dictionary, list, type RecordOf, record } from '@/core/records/record';

export interface PriceGroup {
  minRetail?: number;
  maxRetail?: number;
  minSale?: number;
  maxSale?: number;
  onSale?: boolean;
}

/** Attribute values come as lists; most readers want the first. */
export type AttributeLists = Record<string, unknown[] | undefined>;

/** A hit of the product index, kept as the search service sends it. */
export interface ProductSearchRecord {
  objectID: string;
  primarySKU?: string;
  title?: string;
  image?: string;
  variants?: { sku?: string; images?: string[] }[];
  swatchImages?: { swatchURL: string }[];
  averageRating?: number;
  reviewCount?: number;
  isProductBundle?: boolean;
  attributes?: AttributeLists;
  pricing?: { groups?: Record<string, PriceGroup | undefined> };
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
  recommenderId: '',
});
export type AlgoliaSearchModel = RecordOf<typeof AlgoliaSearchModel>;
