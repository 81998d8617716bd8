/** Conditions on the lowest sale price; all of them must hold. */
export type PriceConditions = string[];

export interface PriceRange {
  label: string;
  start?: number;
  end?: number;
}

const PRICE = 'pricing.groups.default.minSale';

export const atLeast = (amount: number | string): string => `${PRICE}>=${amount}`;
export const atMost = (amount: number | string): string => `${PRICE}<=${amount}`;

/** A range without an end is open; one from 0 to 0 asks for what costs nothing. */
export function priceRangeConditions({
  start = 0,
  end,
}: Omit<PriceRange, 'label'>): PriceConditions {
  const isOpen = end === undefined || (end === 0 && start !== 0);
  return isOpen ? [atLeast(start)] : [atLeast(start), atMost(end)];
}

/** A fixed range replaces whatever is applied; chosen again, it is cleared. */
export const _toggleNumericFilter = (
  current: PriceConditions,
  range: PriceConditions,
): PriceConditions => (range.every((condition) => current.includes(condition)) ? [] : range);
