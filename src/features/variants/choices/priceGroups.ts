import { dollarsIn } from '@/core/format/money';
import {
  ALL_VARIANTS_GROUP_NAME,
  COMING_SOON_GROUP,
  type PriceGroups,
  SEE_PRICE_IN_CART_GROUP,
} from '@/features/products/state/priceGroups';

/** Groups without a price come last. */
const LAST = [SEE_PRICE_IN_CART_GROUP, COMING_SOON_GROUP];

/** Sorts the groups by price, the lowest first. */
const sortPriceGroups = (keys: string[]): string[] =>
  [...keys].sort(
    (one, other) =>
      LAST.indexOf(one) - LAST.indexOf(other) ||
      dollarsIn(one) - dollarsIn(other) ||
      one.localeCompare(other),
  );

/** Colors or flavors with the same price. */
export interface ThumbnailGroup {
  key: string;
  label: string;
  valueIds: string[];
}

/** The price groups in display order, with their labels. */
export function arrangePriceGroups(groups: PriceGroups = {}): ThumbnailGroup[] {
  const keys = sortPriceGroups(Object.keys(groups));
  // If there is only one price next to the "coming soon" group, it needs no label.
  const hasLabels = keys.length !== 2 || !keys.includes(COMING_SOON_GROUP);
  const isLabeled = (key: string) =>
    key === COMING_SOON_GROUP || (hasLabels && key !== ALL_VARIANTS_GROUP_NAME);
  return keys.map((key) => ({
    key,
    label: isLabeled(key) ? key : '',
    valueIds: groups[key] ?? [],
  }));
}
