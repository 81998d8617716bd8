/** What products of the mobile API and hits of the search have in common. */
export interface PricedRecord {
  pricing?: { groups?: Record<string, PriceGroup | undefined> } | null;
  attributes?: Record<string, unknown[] | undefined> | null;
}

export interface PriceGroup {
  minRetail?: number;
  maxRetail?: number;
  minSale?: number;
  maxSale?: number;
  onSale?: boolean;
}

export interface PriceSummaryInfo extends PriceGroup {
  seePriceInCart?: boolean;
  seePriceInStore?: boolean;
  isNew: boolean;
}

/** The prices that a shopper of a pricing group sees; without prices of its own, everyone's. */
export function preparePriceInfo(record: PricedRecord, pricingGroup: string): PriceSummaryInfo {
  const groups = record.pricing?.groups;
  const { minRetail, maxRetail, minSale, maxSale, onSale } =
    groups?.[pricingGroup] ?? groups?.default ?? {};
  const { specialPricing, isNew } = record.attributes ?? {};
  return {
    seePriceInCart: specialPricing?.includes('priceInCart'),
    seePriceInStore: specialPricing?.includes('priceInStore'),
    maxRetail,
    minRetail,
    maxSale,
    minSale,
    onSale,
    isNew: isNew?.includes('true') ?? false,
  };
}
