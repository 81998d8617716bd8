import { CartApi } from '../api';
import { type CartRequest, tell, tellAndFeel } from '../callbacks';
import { cartOperation } from '../cartOperation';
import { removeFromCartAnalyticsEvent } from '../events';
import { cartChange, reconcile } from '../operations';
import type { AddToCartPayload, CartLineChange } from '../requests';

/** Changes how a line reaches the shopper. */
export const updateCart = cartOperation('updateCart', async (change: CartLineChange, store) =>
  reconcile(await CartApi.updateCartItem(change), store),
);

/** Changes how many there are of it. */
export const updateCartItem = cartOperation(
  'updateCartItem',
  async (change: CartLineChange, store) => reconcile(await CartApi.updateCartItem(change), store),
);

export const removeCartItem = cartOperation(
  'removeCartItem',
  async ({ payload: itemId, ...callbacks }: CartRequest<string>, store) => {
    const before = store.getState().cart.cartDetails;
    const result = await reconcile(await CartApi.removeCartItem(itemId), store);
    tell(callbacks, result);
    if (before && !result.error) removeFromCartAnalyticsEvent(before, itemId);
    return result;
  },
);

interface EditedGiftCard extends AddToCartPayload {
  /** The line with the card as it was. */
  cartItemId: string;
}

/** The card goes into the cart anew. */
export const editCartGiftCard = cartChange(
  'editCartGiftCard',
  async ({ payload, ...callbacks }: CartRequest<EditedGiftCard>) => {
    const removal = await CartApi.removeCartItem(payload.cartItemId);
    const result = removal.error ? removal : await CartApi.addToCart(payload);
    tellAndFeel(callbacks, result);
    return result;
  },
);
