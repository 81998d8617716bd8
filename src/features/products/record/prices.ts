import { flag, number, optional, type RecordOf, record } from '@/core/records/record';

/** What products of the mobile API and search results have in common. */
interface PricedRecord {
  pricing?: { groups?: Record<string, PriceGroup | undefined> } | null;
  attributes?: Record<string, unknown[] | undefined> | null;
}

/** The price range of a product for one group of shoppers. */
export const PriceGroup = record({
  minRetail: optional(number),
  maxRetail: optional(number),
  minSale: optional(number),
  maxSale: optional(number),
  onSale: optional(flag),
});
export type PriceGroup = Partial<RecordOf<typeof PriceGroup>>;

export interface PriceSummaryInfo extends PriceGroup {
  seePriceInCart?: boolean;
  seePriceInStore?: boolean;
  isNew: boolean;
}

/** Where the shopper can see a price that the app may not show. */
export function specialPricing(attributes: PricedRecord['attributes']) {
  const places = attributes?.specialPricing;
  return {
    seePriceInCart: places?.includes('priceInCart') ?? false,
    seePriceInStore: places?.includes('priceInStore') ?? false,
  };
}

/** The prices for a pricing group. If it has none of its own, the default prices. */
export function preparePriceInfo(record: PricedRecord, pricingGroup: string): PriceSummaryInfo {
  const groups = record.pricing?.groups;
  const { minRetail, maxRetail, minSale, maxSale, onSale } =
    groups?.[pricingGroup] ?? groups?.default ?? {};
  return {
    ...specialPricing(record.attributes),
    maxRetail,
    minRetail,
    maxSale,
    minSale,
    onSale,
    isNew: record.attributes?.isNew?.includes('true') ?? false,
  };
}
