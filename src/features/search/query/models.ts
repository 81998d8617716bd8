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

/** A product in the search index, with the fields that the app uses. */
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

/** Reads a list of products. Throws if the response isn't a list. */
export function readHits(hits: unknown): ProductSearchRecord[] {
  if (!Array.isArray(hits)) throw new TypeError('The response of the search service isn’t a list');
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

/** The number of products for each value of an attribute. */
export type FacetCounts = Record<string, number>;

export const AlgoliaSearchModel = record({
  facets: dictionary(dictionary(number)),
  hits: list(ProductSearchRecord),
  hitsPerPage: 0,
  nbHits: 0,
  nbPages: 0,
  page: 0,
  /** The parameters that the server applied, as a query string. */
  params: '',
  query: '',
});
export type AlgoliaSearchModel = RecordOf<typeof AlgoliaSearchModel>;
