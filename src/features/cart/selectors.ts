import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from '@/core/store/state';

export const selectCartId = (state: RootState) => state.cart.cartDetails?.cartId;

export const getCartId = (state: RootState): string => selectCartId(state) ?? '';

/** In dollars. */
export const selectCartSubtotal = (state: RootState): number =>
  state.cart.cartDetails?.prices?.totals?.subtotal ?? 0;

/** Whether something is on its way into the cart. */
export const selectIsPendingAddToCart = (state: RootState) => state.cart.isPendingAddToCart;

/** The number of lines; none for an empty cart. */
export const selectCartCount = (state: RootState) => state.cart.itemIds.length || undefined;

/** The lines in their order, and how many things they hold together. */
export const selectCartItemsDetails = createSelector(
  ({ cart }: RootState) => cart.itemIds,
  ({ cart }: RootState) => cart.itemEntities,
  (itemIds, lines) => {
    const items = itemIds.map((id) => lines[id]).filter((line) => line !== undefined);
    return { items, totalQuantity: items.reduce((sum, { quantity }) => sum + quantity, 0) };
  },
);

const LONGEST_MESSAGE = 200;
const QUOTED_PRODUCT = /The product '([^']+)'/;

/** The cart's last error in words for the shopper. */
export const selectCartApiErrorMessage = createSelector(
  (state: RootState) => state.cart.error?.messageFromData,
  (state: RootState) => state.cart.itemEntities,
  (state: RootState) => state.products.products,
  (state: RootState) => state.products.currentProductName,
  (message, lines, products, currentProductName): string | undefined => {
    if (!message) return undefined;
    const lower = message.toLowerCase();
    if (lower.includes('maximum number of baskets')) return undefined;
    if (lower.includes('pickupfromstoreid')) {
      return 'Same Day Delivery not available for this product';
    }
    if (lower.includes('discount code') && lower.includes('not found')) {
      return 'Discount code was not found';
    }
    const id = QUOTED_PRODUCT.exec(message)?.[1];
    const line = Object.values(lines).find(({ productId }) => productId === id);
    // It need not be the product of the open page.
    const product = Object.values(products).find((one) => one.id === id || one.key === id);
    const name = line?.name || product?.title || currentProductName;
    return (id && name ? message.replace(id, name) : message).slice(0, LONGEST_MESSAGE);
  },
);
