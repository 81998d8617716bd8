import { createSelector } from '@reduxjs/toolkit';
import { ImageUtility } from '@/core/images/imageSize';
import { list, nested, number, optional, type RecordOf, record, text } from '@/core/records/record';
import { imageUriCheck } from '@/features/products/details/images';
import { selectVariantOfSku } from '@/features/products/details/variantSelectors';
import type { PriceSummaryInfo } from '@/features/products/record/prices';
import type { ProductCardRecord } from '@/features/search/state/cards';

const PriceRange = record({
  min: optional(number),
  max: optional(number),
  /** Whether the higher price is the previous price, rather than that of another variant. */
  onSameSaleOnly: false,
});

const LookItem = record({
  productKey: '',
  sku: '',
  name: '',
  images: list(text),
  priceRange: nested(PriceRange),
  averageRating: 0,
  reviewCount: 0,
});
type LookItem = RecordOf<typeof LookItem>;

const LookGroup = record({ items: list(LookItem) });

/** A product of a look. */
export interface LookProduct {
  card: ProductCardRecord;
  /** The SKU of the variant that is part of the look. */
  variantId: string;
}

function priceInfoOf({ min, max = min, onSameSaleOnly }: LookItem['priceRange']): PriceSummaryInfo {
  const prices = { minSale: min, maxSale: onSameSaleOnly ? min : max };
  return { ...prices, minRetail: onSameSaleOnly ? max : min, maxRetail: max, isNew: false };
}

const toLookProduct = (item: LookItem): LookProduct => ({
  variantId: item.sku,
  card: {
    id: item.productKey || item.sku,
    title: item.name,
    image: ImageUtility.getImage(imageUriCheck(item.images[0])),
    priceInfo: priceInfoOf(item.priceRange),
    rating: item.averageRating,
    reviewCount: item.reviewCount,
    isEvent: false,
    isVariant: false,
    hasSwatches: false,
    swatches: [],
    isRestricted: false,
    isProductBundle: false,
  },
});

/** The products that go with a variant, in the order set by the stylists. */
export const selectLook = createSelector(selectVariantOfSku, (variant): LookProduct[] =>
  list(LookGroup)
    .read(variant?.completeTheLookGroups)
    .flatMap(({ items }) => items)
    .filter(({ name, images }) => name && images.length > 0)
    .map(toLookProduct),
);
