import {
  ALL_VARIANTS_GROUP_NAME,
  COMING_SOON_GROUP,
  type PriceGroups,
  SEE_PRICE_IN_CART_GROUP,
} from '@/features/products/state/priceGroups';

export const isComingSoonPrice = (key: string): boolean => key === COMING_SOON_GROUP;

/** What has no price to compare stands at the end. */
const LAST = [SEE_PRICE_IN_CART_GROUP, COMING_SOON_GROUP];

const amountOf = (key: string) => Number.parseFloat(key.replace(/[^\d.]/g, ''));

/** From the cheapest group to the dearest. */
export const sortPriceGroups = (keys: string[]): string[] =>
  [...keys].sort(
    (one, other) =>
      LAST.indexOf(one) - LAST.indexOf(other) ||
      amountOf(one) - amountOf(other) ||
      one.localeCompare(other),
  );

/** A single price beside what is coming soon needs no label. */
export const shouldShowPriceGroupLabel = (keys: string[]): boolean =>
  keys.length === 2 ? !keys.some(isComingSoonPrice) : keys.length > 0;

export const shouldShowSpecificPriceLabel = (key: string, areLabelsShown: boolean): boolean =>
  areLabelsShown || isComingSoonPrice(key);

export interface PriceGroup {
  key: string;
  label: string;
  valueIds: string[];
}

/** The groups as the shopper reads them. */
export function arrangePriceGroups(groups: PriceGroups = {}): PriceGroup[] {
  const keys = sortPriceGroups(Object.keys(groups));
  const areLabelsShown = shouldShowPriceGroupLabel(keys);
  const isLabelled = (key: string) =>
    key !== ALL_VARIANTS_GROUP_NAME && shouldShowSpecificPriceLabel(key, areLabelsShown);
  return keys.map((key) => ({
    key,
    label: isLabelled(key) ? key : '',
    valueIds: groups[key] ?? [],
  }));
}
