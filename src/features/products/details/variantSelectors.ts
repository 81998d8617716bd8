/*
 * Answers questions about single variants: their price, stock, delivery and the values chosen in
 * the pickers. A variant is found either by its SKU, as given by the caller, or through the
 * shopper's current choice. Chosen values take two steps, from the selection to a value id and
 * from there to the entry in the attribute table. Gift cards build on the same path, since their
 * delivery method and custom amount are recognized by the display name of the chosen value.
 */
import { createSelector } from '@reduxjs/toolkit';
import { own } from '@/core/records/own';
import type { RootState } from '@/core/store/state';
import { GiftCardDenominationTypes } from '../giftCards';
import { firstValue, variantOfSku } from '../record/attributes';
import type { ProductModel, ProductVariant } from '../record/models';
import { specialPricing } from '../record/prices';
import { VariantAttributeKeys } from '../record/variantAttributes';
import type { VariantAttributeTable } from '../state/variantPreparation';
import {
  selectChosenVariant,
  selectProduct,
  selectValidSelectedVariantId,
  selectVariant,
} from './chosenVariant';
import type { ProductDetails } from './productDetails';
import { selectProductDetails } from './selectors';

interface VariantQuery {
  productId: string;
  variantId?: string;
}

export const selectVariantOfSku = (
  state: RootState,
  { productId, variantId }: VariantQuery,
): ProductVariant | undefined => variantOfSku(selectProduct(state, productId), variantId);

/**
 * Undefined until the attributes of this product have been prepared and stored.
 */
export const selectVariantAttributeTable = (
  state: RootState,
  productId: string,
): VariantAttributeTable | undefined => own(state.products.variantAttributes, productId);

// Prices

interface VariantPriceInfo {
  /**
   * Null for a gift card with a custom amount. It can also hold the price of the whole product
   * when the variant has none.
   */
  listPrice?: number | null;
  salePrice?: number | null;
  seePriceInCart?: boolean;
  seePriceInStore?: boolean;
}

/**
 * Tries three sources in order: the custom gift card, the product's uniform price and the
 * variant's own prices. Null means that no definite price can be shown.
 */
function variantPriceInfo(
  variantId: string,
  details: ProductDetails | null,
  product?: ProductModel,
): VariantPriceInfo | null {
  if (!variantId) return null;
  const variant = variantOfSku(details, variantId);
  const first = (name: string) => firstValue(variant?.newAttributes, name);
  const isCustom = first(VariantAttributeKeys.DENOMINATION) === GiftCardDenominationTypes.CUSTOM;
  // The shopper enters this amount, so both prices are explicitly null. This must come before the
  // check for missing prices, which could otherwise return the product's price.
  if (details?.isGiftCard && isCustom) return { listPrice: null, salePrice: null };
  if (!variant?.listPrice && !variant?.price) {
    // Without a price of its own, the variant takes the product's retail price only if that is the
    // same for the whole range. A minimum and maximum of 20 give a list price of 20, but 20 and 30
    // give null.
    const { minRetail, maxRetail } = product?.pricing ?? {};
    return maxRetail && maxRetail === minRetail ? { listPrice: maxRetail } : null;
  }
  const { seePriceInCart, seePriceInStore } = specialPricing(variant.newAttributes);
  // A flag set on either the variant or the product is enough to hold the price back until the
  // cart or the store.
  return {
    listPrice: variant.listPrice,
    salePrice: variant.price,
    seePriceInCart: seePriceInCart || details?.seePriceInCart,
    seePriceInStore: seePriceInStore || details?.seePriceInStore,
  };
}

/**
 * The inputs are passed to variantPriceInfo by position, so their order must match its parameters.
 */
export const selectSelectedVariantPriceInfoObject = createSelector(
  selectValidSelectedVariantId,
  selectProductDetails,
  selectProduct,
  variantPriceInfo,
);

/** The price of the chosen variant in dollars; 0 if none is chosen. */
export function selectSelectedVariantPriceValue(state: RootState, productId: string): number {
  const product = selectProduct(state, productId);
  const variant = selectChosenVariant(state, productId);
  if (!variant) return 0;
  const price = variant.price ?? variant.listPrice;
  // If the variant yields 0 or nothing, the product's lowest original price is used, then its
  // highest. A price of null with a list price of 50 gives 50. With both null and a lowest
  // original price of 20, the result is 20.
  return price || (product?.minOriginalPrice ?? product?.maxOriginalPrice ?? 0);
}

// Stock and delivery

/** Variants without stock data count as in stock. */
export const selectVariantIsOutOfStock = (state: RootState, query: VariantQuery): boolean =>
  selectVariantOfSku(state, query)?.availability?.isInStock === false;

export function selectVariantIsBelowLowInventoryThresholdString(
  state: RootState,
  query: VariantQuery,
): string | null {
  const availability = selectVariantOfSku(state, query)?.availability;
  // Low stock alone isn't enough, because a sold-out variant must not invite the shopper to hurry.
  // Without availability data there is no message.
  const isLow = availability?.isBelowLowInventoryThreshold && availability.isInStock;
  return isLow ? 'Order Soon! Only a Few Left' : null;
}

/**
 * False also when the variant is unknown or has no such information.
 */
export const selectVariantContainsForeverChemicals = (
  state: RootState,
  query: VariantQuery,
): boolean => selectVariantOfSku(state, query)?.containsForeverChemicals ?? false;

export function selectProductEstimatedDeliveryDateString(
  state: RootState,
  query: VariantQuery,
): string | null {
  const { min, max } = selectVariantOfSku(state, query)?.deliveryEstimate ?? {};
  // Both ends of the range are needed, so half an estimate shows nothing.
  return min && max ? `Est. Delivery ${min} - ${max}` : null;
}

// Choices

const NO_DESIGNS: string[] = [];

/**
 * The fallback is one shared array. A new empty array at each call would look like a change to
 * components that compare by reference.
 */
export const selectGiftCardDesigns = (state: RootState, productId: string): string[] =>
  selectProductDetails(state, productId)?.giftCardDesigns ?? NO_DESIGNS;

/**
 * The same for all products, so both arguments are ignored.
 */
export const selectVaraintMinimumOrderQuantity = (_: RootState, _productId: string): number => 1;

/**
 * A pair, so that selectors can take the product and the attribute as one argument.
 */
type AttributeOfProduct = [productId: string, attributeId: string];

/** The chosen value of an attribute as the pickers show it. */
function chosenValue(state: RootState, [productId, attributeId]: AttributeOfProduct) {
  const valueId = own(selectVariant(state, productId), attributeId);
  // The table is keyed by attribute id and then by value id. If nothing is chosen, or the table
  // lacks the value, there is no entry and the callers use their fallbacks.
  return own(own(selectVariantAttributeTable(state, productId), attributeId), valueId);
}

/**
 * Returns the displayed name, not the id. The gift card selectors below compare this text with
 * constants such as "Custom", so a change in the displayed names affects them too.
 */
export const selectSelectedVariantValue = (state: RootState, attribute: AttributeOfProduct) =>
  chosenValue(state, attribute)?.displayName ?? '';

export const selectSelectedVariantValueIsAvailable = (
  state: RootState,
  attribute: AttributeOfProduct,
): boolean => chosenValue(state, attribute)?.isAvailable ?? false;

/** The delivery method of a gift card, one of `GiftCardDeliveryMethods`. */
export const selectDeliveryMethod = (state: RootState, productId: string): string =>
  selectSelectedVariantValue(state, [productId, VariantAttributeKeys.DELIVERY_METHOD]);

/** Whether the shopper enters the amount of the gift card. */
export const selectHasCustomAmount = (state: RootState, productId: string): boolean =>
  selectSelectedVariantValue(state, [productId, VariantAttributeKeys.DENOMINATION]) ===
  GiftCardDenominationTypes.CUSTOM;
