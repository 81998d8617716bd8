/*
 * Reads the cart slice for the rest of the app: its lines, totals, running operations and errors.
 * Most selectors return stored values directly, while those that build arrays or objects are
 * memoized, so components don't redraw for equal results. The error selectors also look into
 * products and saved lists, to replace an id in a server message with a name the shopper knows.
 */
import { createSelector } from '@reduxjs/toolkit';
import { UIMessages } from '@/core/constants/messages';
import { own } from '@/core/records/own';
import type { RootState } from '@/core/store/state';
import type { CartItemsModel } from './models';

// The cart
export const selectCartDetails = ({ cart }: RootState) => cart.cartDetails;
/**
 * Null means that no cart is loaded. A loaded cart without lines still counts as having details.
 */
export const selectHasCartDetails = ({ cart }: RootState) => cart.cartDetails !== null;
export const selectCartId = ({ cart }: RootState) => cart.cartDetails?.cartId;
export const getCartId = (state: RootState): string => selectCartId(state) ?? '';

/** In dollars. */
export const selectCartSubtotal = ({ cart }: RootState): number =>
  cart.cartDetails?.prices.totals.subtotal ?? 0;

// Lines
export const selectCartItemIds = ({ cart }: RootState) => cart.itemIds;
export const selectShipItItemIds = ({ cart }: RootState) => cart.shipItItemIds;
export const selectPickUpItemIds = ({ cart }: RootState) => cart.pickUpItemIds;
export const selectSameDayItemIds = ({ cart }: RootState) => cart.sameDayItemIds;
export const selectEmailItItemIds = ({ cart }: RootState) => cart.emailItItemIds;

export const selectCartItem = ({ cart }: RootState, itemId: string): CartItemsModel | undefined =>
  own(cart.itemEntities, itemId);

/** The number of lines; undefined for an empty cart. */
export const selectCartCount = ({ cart }: RootState) => cart.itemIds.length || undefined;

/** Whether something is shipped, or delivered on the same day. */
export const selectHasDelivery = ({ cart }: RootState): boolean =>
  cart.shipItItemIds.length + cart.sameDayItemIds.length > 0;

/** The total quantity of the given lines. */
const quantityOf = ({ cart }: RootState, ids: string[]): number =>
  ids.reduce((sum, id) => sum + (cart.itemEntities[id]?.quantity ?? 0), 0);

/**
 * Adds up quantities, not lines: two lines with 2 and 3 give 5. An id without a stored line counts
 * as 0.
 */
export const selectShipItItemsTotal = (state: RootState) =>
  quantityOf(state, state.cart.shipItItemIds);
export const selectPickUpItemsTotal = (state: RootState) =>
  quantityOf(state, state.cart.pickUpItemIds);
export const selectSameDayItemsTotal = (state: RootState) =>
  quantityOf(state, state.cart.sameDayItemIds);

/** The lines in their order. */
const selectCartLines = createSelector(
  selectCartItemIds,
  ({ cart }: RootState) => cart.itemEntities,
  (itemIds, lines) => itemIds.map((id) => lines[id]).filter((line) => line !== undefined),
);

/**
 * Returns the same object until the lines or their order change. For two chairs and two separate
 * gift cards it gives three items, two names and a total quantity of 4.
 */
export const selectCartItemsDetails = createSelector(selectCartLines, (items) => ({
  items,
  /** Without duplicates. */
  itemNames: [...new Set(items.map(({ name }) => name))],
  totalQuantity: items.reduce((sum, { quantity }) => sum + quantity, 0),
}));

/**
 * Compares the product, not the line's own itemId, so it is true whichever delivery method the
 * line uses.
 */
export const selectIsProductAlreadyInCart = (state: RootState, productId: string): boolean =>
  selectCartLines(state).some((line) => line.productId === productId);

/**
 * The product alone isn't enough here: with a $25 card in the cart, the answer for $50 of the same
 * product is false. The comparison is strict, so `value` must be a number.
 */
export const selectIsGiftCardAmountAlreadyInCart = (
  state: RootState,
  { productId, value }: { productId: string; value: number },
): boolean =>
  selectCartLines(state).some((line) => line.productId === productId && line.price === value);

/** Which delivery methods the cart uses. */
export const selectCurrentCartFulfillmentMethodBreakdown = createSelector(
  selectShipItItemIds,
  selectPickUpItemIds,
  selectSameDayItemIds,
  selectEmailItItemIds,
  (ship, pickUp, sameDay, email) => ({
    isShip: ship.length > 0,
    isPickUp: pickUp.length > 0,
    isSameDay: sameDay.length > 0,
    isEmail: email.length > 0,
  }),
);

export function selectIsEmailDeliveryOnly({ cart }: RootState): boolean {
  const { emailItItemIds, shipItItemIds, pickUpItemIds } = cart;
  return emailItItemIds.length > 0 && shipItItemIds.length === 0 && pickUpItemIds.length === 0;
}

export function selectCartHasOnlyShippingItems({ cart }: RootState): boolean {
  const { shipItItemIds, sameDayItemIds, pickUpItemIds } = cart;
  return shipItItemIds.length > 0 && sameDayItemIds.length === 0 && pickUpItemIds.length === 0;
}

/**
 * One shared array. A new one on each call would look like a change to useAppSelector and redraw
 * the component after every action.
 */
const NO_CUSTOM_ITEMS: never[] = [];

/** Lines that aren't products, such as package protection. */
export const selectCartCustomItems = ({ cart }: RootState) =>
  cart.cartDetails?.customItems ?? NO_CUSTOM_ITEMS;

// Operations in flight
export const selectIsPendingCart = ({ cart }: RootState) => cart.isPending;

/** Whether one of these operations is running. */
export const selectIsPendingAction = (
  { cart }: RootState,
  ...operations: { typePrefix: string }[]
): boolean => operations.some(({ typePrefix }) => cart.isPendingAction.includes(typePrefix));

/**
 * Counts any operation in the list, whereas selectIsPendingAction asks about particular ones.
 */
export const selectIsPendingCartActions = ({ cart }: RootState) => cart.isPendingAction.length > 0;

/** Whether a line is being added, removed or replaced. */
export const selectIsPendingAddToCart = ({ cart }: RootState) => cart.isPendingAddToCart;
export const selectIsPendingShipIt = ({ cart }: RootState) => cart.isPendingShipIt;
export const selectIsPendingPickUp = ({ cart }: RootState) => cart.isPendingPickUp;
export const selectIsPendingSameDayDelivery = ({ cart }: RootState) =>
  cart.isPendingSameDayDelivery;

/** Whether a variant is being added, by its SKU. */
export const selectIsPendingId = ({ cart }: RootState, sku: string): boolean =>
  cart.isPendingIds.includes(sku);

/**
 * Looks up the line by itemId, so one line can show progress while the others stay usable.
 */
export const selectCartItemQuantityIsPending = ({ cart }: RootState, itemId: string): boolean =>
  cart.pendingProductQuantityIds.includes(itemId);

export const selectCartItemFulfillmentIsPending = ({ cart }: RootState, itemId: string): boolean =>
  cart.pendingProductFulfillmentMethodIds.includes(itemId);

export const selectIsPendingStartCheckout = ({ cart }: RootState) => cart.isPendingStartCheckout;
export const selectIsPendingGiftMessage = ({ cart }: RootState) => cart.isPendingGiftMessage;

// Errors
export const selectRawCartErrorMessage = ({ cart }: RootState) => cart.error?.messageFromData;

/**
 * The offer appears at the third failure and stays for higher counts.
 */
const FAILURES_UNTIL_RESET = 3;

/** Whether to offer a reset, because requests have failed repeatedly. */
export const selectShowCartReset = ({ cart }: RootState): boolean =>
  cart.errorCount >= FAILURES_UNTIL_RESET;

/**
 * In characters, applied after the name has been filled in, so a long name uses up part of it.
 */
const LONGEST_MESSAGE = 200;
/**
 * Captures the text between the single quotes: "The product 'p1' is sold out" gives p1.
 */
const QUOTED_PRODUCT = /The product '([^']+)'/;

/** The cart's last error as a message for the shopper. */
export const selectCartApiErrorMessage = createSelector(
  (state: RootState) => state.cart.error?.messageFromData,
  (state: RootState) => state.cart.itemEntities,
  (state: RootState) => state.products.products,
  (state: RootState) => state.savedList.savedListItems,
  (state: RootState) => state.products.currentProductName,
  (message, lines, products, savedItems, currentProductName): string | undefined => {
    // The known messages are handled first, on a lower-case copy, so the server's capitals don't
    // matter. The original text is kept for display.
    if (!message) return undefined;
    const lower = message.toLowerCase();
    // This failure is kept from the shopper: undefined means that there is nothing to show.
    if (lower.includes('maximum number of baskets')) return undefined;
    if (lower.includes('pickupfromstoreid')) {
      return 'Same Day Delivery not available for this product';
    }
    if (lower.includes('discount code') && lower.includes('not found')) {
      return 'Discount code was not found';
    }
    // Undefined when the message quotes no product. The lookups below may then still find a name,
    // but the last line ignores it without an id.
    const id = QUOTED_PRODUCT.exec(message)?.[1];
    const line = Object.values(lines).find(({ productId }) => productId === id);
    // The error isn't necessarily about the product whose page is open.
    const product = Object.values(products).find((one) => one.id === id || one.key === id);
    // Saved items are matched by SKU, unlike cart lines, which are matched by productId.
    const savedItem = Object.values(savedItems).find(({ sku }) => sku === id);
    // The cart line comes first, as the error is most likely about it, and the open page's product
    // last. An empty name also falls through to the next source, because of ||.
    const name = line?.name || product?.title || savedItem?.name || currentProductName;
    // With a line named Chair, "The product 'p1' is sold out" becomes "The product 'Chair' is sold
    // out". Without an id or a name the message stays as it is, apart from the cut.
    return (id && name ? message.replace(id, name) : message).slice(0, LONGEST_MESSAGE);
  },
);

/** The error to show on the cart page. An error without a message gets a general one. */
export function selectCartFailureText(state: RootState): string | undefined {
  // Needs a loaded cart for the general text. Without one, an error that has no message gives
  // undefined, because selectCartApiErrorMessage finds nothing to show either.
  const { error, cartDetails } = state.cart;
  const isWordless = error !== null && !error.messageFromData;
  return isWordless && cartDetails ? UIMessages.GENERIC_ERROR : selectCartApiErrorMessage(state);
}
