/*
 * Works out which prices apply to the current shopper and how they compare with the list price.
 * The two selectors combine the employee status from the store with a price object passed as an
 * argument. The two functions don't read the store, so their caller passes on the
 * showEmployeePrice flag that the first selector returned.
 */
import { createSelector } from '@reduxjs/toolkit';
import { selectIsEmployee } from '@/api/account/selectors';
import type { RootState } from '@/core/store/state';

/** Prices, including employee prices and the price range of the variants. */
export interface PriceBreakdownInfo {
  /** Null if employees pay the regular price. */
  employeePrice?: number | null;
  listPrice?: number | null;
  salePrice?: number | null;
  maxVariantPrice?: number | null;
  minVariantPrice?: number | null;
  maxEmployeePrice?: number | null;
  minEmployeePrice?: number | null;
  productSetPrice?: number | null;
  seePriceInCart?: boolean;
  seePriceInStore?: boolean;
}

/**
 * Hands the argument on as a selector input. The results are memoized by the object's identity, so
 * a new object with equal prices is computed again.
 */
const selectPriceInfo = (_: RootState, priceInfo: PriceBreakdownInfo) => priceInfo;

export const selectPriceSummaryBreakdownValues = createSelector(
  selectIsEmployee,
  selectPriceInfo,
  (isEmployee, { employeePrice, listPrice, salePrice, maxVariantPrice }) => {
    const hasEmployeePrice = employeePrice !== null;
    const showEmployeePrice = isEmployee && hasEmployeePrice;
    // The sale price must be strictly lower: 50 against 50 is no reduction. A missing list price
    // counts as 0, so nothing can be below it.
    const isReduced = Boolean(salePrice) && (salePrice ?? 0) < (listPrice ?? 0);
    return {
      hasEmployeePrice,
      showEmployeePrice,
      isMaxAndListPriceEqual: maxVariantPrice === listPrice,
      hasSalePrice: isReduced || showEmployeePrice,
    };
  },
);

/** The lowest and highest price for the current shopper. */
export const selectPriceRangeValues = createSelector(
  selectIsEmployee,
  selectPriceInfo,
  (isEmployee, prices) => {
    const { listPrice, minEmployeePrice, maxEmployeePrice } = prices;
    // Both employee bounds must be present and not 0. The two ends then switch together, so a
    // range never mixes an employee price with a regular one.
    const isForEmployees = isEmployee && minEmployeePrice && maxEmployeePrice;
    const minVariantPrice = isForEmployees ? minEmployeePrice : prices.minVariantPrice;
    const maxVariantPrice = isForEmployees ? maxEmployeePrice : prices.maxVariantPrice;
    return {
      minVariantPrice,
      maxVariantPrice,
      isMinPriceOnSale: (minVariantPrice ?? 0) < (listPrice ?? 0),
      isMaxPriceOnSale: (maxVariantPrice ?? 0) < (listPrice ?? 0),
    };
  },
);

/** The price that the shopper pays. */
export function currentPriceOf(
  { employeePrice, listPrice, salePrice }: PriceBreakdownInfo,
  showEmployeePrice: boolean,
) {
  if (showEmployeePrice) return employeePrice;
  return listPrice && salePrice ? salePrice : listPrice;
}

/** The difference between the list price and the price that the shopper pays. */
export function savingsOf(
  { employeePrice, listPrice, salePrice }: PriceBreakdownInfo,
  showEmployeePrice: boolean,
): number {
  const list = listPrice ?? 0;
  // With a list price of 100, an employee price of 60 saves 40. Other shoppers with a sale price
  // of 80 save 20.
  if (showEmployeePrice && employeePrice) return list - employeePrice;
  return salePrice && salePrice < list ? list - salePrice : 0;
}
