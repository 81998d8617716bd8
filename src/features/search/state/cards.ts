/*
 * Turns the product records of a search into the data that product cards draw. One selector gets
 * its records from the caller, the other looks them up by the ids of a search, and both use the
 * same memoized function. The pricing group and the picture prefix come from the store and are
 * arguments of that function, so a change to either makes new cards, while an unchanged record
 * keeps its card object.
 */
import { createSelector, weakMapMemoize } from '@reduxjs/toolkit';
import type { ImageSourcePropType } from 'react-native';
import { selectPricingCustomerGroup } from '@/api/account/selectors';
import { ImageUtility } from '@/core/images/imageSize';
import { own } from '@/core/records/own';
import {
  selectFilterOutBundleProducts,
  selectQuorvelImagePrefix,
} from '@/core/remote-config/selectors';
import type { RootState } from '@/core/store/state';
import { firstText, firstValue } from '@/features/products/record/attributes';
import { buildImageUrl } from '@/features/products/record/images';
import { type PriceSummaryInfo, preparePriceInfo } from '@/features/products/record/prices';
import type { ProductSearchRecord } from '../query/models';
import { ofSearch } from './selectors';

/** The data of a product card. */
export interface ProductCardRecord {
  id: string;
  image: ImageSourcePropType;
  isEvent: boolean;
  /** Whether this is a single variant rather than a whole product. */
  isVariant: boolean;
  /**
   * Worked out for one pricing group, so it holds only for shoppers in that group.
   */
  priceInfo: PriceSummaryInfo;
  rating: number;
  reviewCount: number;
  title: string;
  hasSwatches: boolean;
  /**
   * Full picture addresses, in the order of the record's swatches. The list is empty exactly when
   * hasSwatches is false.
   */
  swatches: string[];
  productPromotions?: string;
  productBadge?: string;
  isRestricted: boolean;
  isProductBundle: boolean;
}

/**
 * Tries the record's own picture, then the first one of the primary variant, then the first one of
 * the first variant. An empty text counts as missing and moves on to the next choice. With the
 * primary SKU "v2", the picture of "v2" is used even if "v1" comes first. The result is undefined
 * if there is no picture at all.
 */
function imagePath({ image, variants, primarySKU }: ProductSearchRecord): string | undefined {
  const primary = variants.find(({ sku }) => sku === primarySKU);
  return image || primary?.images[0] || variants[0]?.images[0];
}

/** Memoized for each record, so that loading another page doesn't redraw existing cards. */
export const formatAlgoliaSearchResultCard = weakMapMemoize(
  (record: ProductSearchRecord, pricingGroup: string, imagePrefix: string): ProductCardRecord => {
    const { attributes, averageRating, isProductBundle, objectID, reviewCount, title } = record;
    const swatches = record.swatchImages.map(({ swatchURL }) =>
      buildImageUrl(imagePrefix, swatchURL),
    );
    // A card is a variant if its primary SKU differs from its object id, as with "v2" and "P1".
    // Hyphens in a badge become spaces, so "best-seller" reads "best seller".
    return {
      id: objectID,
      image: ImageUtility.getImage(buildImageUrl(imagePrefix, imagePath(record))),
      isEvent: Boolean(firstValue(attributes, 'isEvent')),
      isVariant: record.primarySKU !== objectID,
      priceInfo: preparePriceInfo(record, pricingGroup),
      rating: averageRating,
      reviewCount,
      title,
      hasSwatches: swatches.length > 0,
      swatches,
      productPromotions: firstText(attributes, 'discountMessage'),
      productBadge: firstText(attributes, 'productBadge')?.replaceAll('-', ' '),
      isRestricted: Boolean(firstValue(attributes, 'appRestricted')),
      isProductBundle,
    };
  },
);

/** Converts products to cards with the prices for the current shopper. */
export const selectProductCards = createSelector(
  (_: RootState, records: ProductSearchRecord[]) => records,
  selectPricingCustomerGroup,
  selectQuorvelImagePrefix,
  (records, pricingGroup, imagePrefix): ProductCardRecord[] =>
    records.map((record) => formatAlgoliaSearchResultCard(record, pricingGroup, imagePrefix)),
);

/**
 * Selected apart from the ids, so that the cards are computed again only if one of the two
 * changes, and not when some other part of the search does.
 */
const selectEntities = ofSearch(({ entities }) => entities);
/**
 * Sets which cards appear and in what order. An id without a record is skipped rather than leaving
 * a gap. Bundles are removed last, by the flag on the finished card, and only if the remote
 * configuration asks for it, so there can be fewer cards than ids.
 */
const selectProductIds = ofSearch(({ productIds }) => productIds);

/** The cards of a search. */
export const selectAlgoliaSearchResults = createSelector(
  selectEntities,
  selectProductIds,
  selectPricingCustomerGroup,
  selectQuorvelImagePrefix,
  selectFilterOutBundleProducts,
  (entities, productIds, pricingGroup, imagePrefix, filterOutBundles): ProductCardRecord[] =>
    productIds
      .map((id) => own(entities, id))
      .filter((record) => record !== undefined)
      .map((record) => formatAlgoliaSearchResultCard(record, pricingGroup, imagePrefix))
      .filter(({ isProductBundle }) => !(filterOutBundles && isProductBundle)),
);
