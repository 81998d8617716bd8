/** Numeric filters for the lowest sale price. A product must match all of them. */
export type PriceConditions = string[];

export interface PriceRange {
  label: string;
  start?: number;
  end?: number;
}

const PRICE = 'pricing.groups.default.minSale';

export const atLeast = (amount: number | string): string => `${PRICE}>=${amount}`;
export const atMost = (amount: number | string): string => `${PRICE}<=${amount}`;

/** A range without an end has no upper limit. The range from 0 to 0 only matches free products. */
export function priceRangeConditions({
  start = 0,
  end,
}: Omit<PriceRange, 'label'>): PriceConditions {
  const isOpen = end === undefined || (end === 0 && start !== 0);
  return isOpen ? [atLeast(start)] : [atLeast(start), atMost(end)];
}

/** Replaces the current range with a fixed one. If that is already applied, clears it. */
export const _toggleNumericFilter = (
  current: PriceConditions,
  range: PriceConditions,
): PriceConditions => (range.every((condition) => current.includes(condition)) ? [] : range);
