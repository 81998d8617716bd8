import {
  dictionary,
  list,
  nested,
  number,
  type RecordOf,
  record,
  text,
} from '@/core/records/record';
import { attributeLists } from '@/features/products/record/models';
import { PriceGroup } from '@/features/products/record/prices';

/** A hit of the product index: what the app reads of it. */
export const ProductSearchRecord = record({
  objectID: '',
  primarySKU: '',
  title: '',
  image: '',
  variants: list(record({ sku: '', images: list(text) })),
  swatchImages: list(record({ swatchURL: '' })),
  averageRating: 0,
  reviewCount: 0,
  isProductBundle: false,
  attributes: attributeLists,
  pricing: nested(record({ groups: dictionary(PriceGroup) })),
});
export type ProductSearchRecord = RecordOf<typeof ProductSearchRecord>;

/** Hits that come as a bare list; anything else is no answer. */
export function readHits(hits: unknown): ProductSearchRecord[] {
  if (!Array.isArray(hits)) throw new TypeError('The search service sent no list');
  return list(ProductSearchRecord).read(hits);
}

export const PopularFilter = record({
  attributeName: '',
  attributeValue: '',
  id: '',
  key: '',
  type: '',
});
export type PopularFilter = RecordOf<typeof PopularFilter>;

/** How many hits have each value of an attribute. */
export type FacetCounts = Record<string, number>;

export const AlgoliaSearchModel = record({
  facets: dictionary(dictionary(number)),
  hits: list(ProductSearchRecord),
  hitsPerPage: 0,
  nbHits: 0,
  nbPages: 0,
  page: 0,
  /** The parameters that the service applied, as a query string. */
  params: '',
  query: '',
});
export type AlgoliaSearchModel = RecordOf<typeof AlgoliaSearchModel>;
