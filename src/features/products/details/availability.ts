/*
 * Turns the stock, release and pre-order data of one variant into the texts and flags of a
 * product's page. The selectors for a chosen variant share one lookup by product id and SKU, then
 * read the variant's attribute lists or its availability. A text is null when there is nothing to
 * say. Dates are compared in whole days, where 0 is today.
 */
import { getFormattedDate, getFormattedDateWithCustomMonth } from '@/core/dates/format';
import { daysUntil } from '@/core/dates/today';
import { own } from '@/core/records/own';
import type { RootState } from '@/core/store/state';
import { firstText, firstValue } from '../record/attributes';
import { selectIsStoreEvent } from './selectors';
import { selectVariantOfSku } from './variantSelectors';

/**
 * Callers pass the SKU in; it isn't worked out here from the shopper's choices.
 */
export interface ChosenVariant {
  productId: string;
  validSelectedVariantId?: string;
}

const chosenVariant = (state: RootState, { productId, validSelectedVariantId }: ChosenVariant) =>
  selectVariantOfSku(state, { productId, variantId: validSelectedVariantId });

/** The expected date of a variant that can be pre-ordered; undefined once it has passed. */
function preOrderDate(state: RootState, chosen: ChosenVariant): string | undefined {
  const date = firstText(chosenVariant(state, chosen)?.newAttributes, 'inStockDate');
  // Today gives 0 and still counts. A text that isn't a date fails the comparison, and a missing
  // date gives undefined either way.
  return daysUntil(date) >= 0 ? date : undefined;
}

export function selectProductInStockDate(state: RootState, chosen: ChosenVariant): string | null {
  const date = preOrderDate(state, chosen);
  return date
    ? `Pre-order now to reserve your gear with an estimated ship date of ${getFormattedDate(date, 'M/D/YYYY')}.`
    : null;
}

/** Pre-ordered products can't be picked up. */
export const selectShowFulfillmentBasedOnInStockDate = (
  state: RootState,
  chosen: ChosenVariant,
): boolean => !preOrderDate(state, chosen);

export function selectProductIsComingSoon(state: RootState, chosen: ChosenVariant): string | null {
  const variant = chosenVariant(state, chosen);
  const isComingSoon = firstValue(variant?.newAttributes, 'comingSoon');
  // Being in stock wins over the comingSoon attribute. Missing stock data doesn't, so such a
  // variant is still announced.
  if (!isComingSoon || variant?.availability?.isInStock) return null;
  const date = firstText(variant?.newAttributes, 'releaseDate');
  // Only a later day is named; a release date of today, in the past or missing falls back to the
  // general text.
  return daysUntil(date) > 0
    ? `Coming Soon - Available ${getFormattedDateWithCustomMonth(date)}`
    : 'This Product is Coming Soon!';
}

/** Variants without stock data count as in stock. */
export function selectIsProductOutOfStock(state: RootState, chosen: ChosenVariant): string | null {
  const variant = chosenVariant(state, chosen);
  if (!variant || (variant.availability?.isInStock ?? true)) return null;
  return selectIsStoreEvent(state, chosen.productId)
    ? 'Event Sold Out'
    : 'This Product is currently out of stock';
}

/** Whether the shopper can sign up for an email when the variant is available. */
export function selectShouldShowSignUpForm(state: RootState, chosen: ChosenVariant): boolean {
  // A variant that is coming soon qualifies whatever its stock. With oosEmailSignup alone it must
  // not be in stock, and here missing stock data counts as not in stock, unlike in
  // selectIsProductOutOfStock.
  const variant = chosenVariant(state, chosen);
  const first = (name: string) => Boolean(firstValue(variant?.newAttributes, name));
  return first('comingSoon') || (first('oosEmailSignup') && !variant?.availability?.isInStock);
}

/**
 * One shared array, so that the selector returns the same reference each time; a new [] per call
 * would look like a change to subscribed components.
 */
const NO_STORES: string[] = [];

export const selectStoresWhereProductIsAvailable = (
  state: RootState,
  productId: string,
): string[] => own(state.products.storesProductIsAvailableAt, productId) ?? NO_STORES;

export const selectVariantNoticeCalloutMessage = (
  state: RootState,
  query: { productId: string; variantId?: string },
): string => selectVariantOfSku(state, query)?.pdpCalloutMessage ?? '';
