import type { OperationTools } from '@/core/store/operation';
import { CartApi } from '../api';
import { type CartRequest, notifyCaller, notifyCallerWithHaptics } from '../callbacks';
import { cartOperation } from '../cartOperation';
import { lineIsGone } from '../changeCart';
import { removeFromCartAnalyticsEvent } from '../events';
import { cartChange, reconcile } from '../operations';
import { type CartResult, ownCart, watchOwner } from '../ownCart';
import type { AddToCartPayload, CartLineChange } from '../requests';

const lineChange = (type: string) =>
  cartOperation(type, async (change: CartLineChange, tools) =>
    reconcile(await CartApi.updateCartItem(change, tools), tools),
  );

/** Changes the delivery method of a line. */
export const updateCart = lineChange('updateCart');

/** Changes the quantity of a line. */
export const updateCartItem = lineChange('updateCartItem');

export const removeCartItem = cartOperation(
  'removeCartItem',
  async ({ payload: itemId, ...callbacks }: CartRequest<string>, tools) => {
    const before = tools.getState().cart.cartDetails;
    const result = await reconcile(await CartApi.removeCartItem(itemId, tools), tools);
    notifyCaller(callbacks, result);
    if (before && !result.error) removeFromCartAnalyticsEvent(before, itemId);
    return result;
  },
);

interface EditedGiftCard extends AddToCartPayload {
  /** The line of the card that is replaced. The server also gets it with the new card. */
  cartItemId: string;
}

/** Replaces the card's line with a new one. */
async function replaceCard(card: EditedGiftCard, tools: OperationTools) {
  const { cartItemId } = card;
  const hasLeft = watchOwner();
  const shown = tools.getState().cart.cartDetails;
  // Don't remove it twice. That would load the cart, and a card that the last attempt added would
  // look like an older one.
  const isRemoved = ownCart()?.items.every(({ itemId }) => itemId !== cartItemId);
  const removal: CartResult = isRemoved ? {} : await CartApi.removeCartItem(cartItemId, tools);
  if (removal.error) return removal;
  if (hasLeft()) return tools.handOver();
  // The card was ordered or discarded with the whole cart.
  const isNewCart = removal.data && removal.data.cartId !== shown?.cartId;
  return isNewCart ? lineIsGone() : CartApi.addToCart(card, tools);
}

/** Trying again after a failure doesn't add the card twice. */
export const editCartGiftCard = cartChange(
  'editCartGiftCard',
  async ({ payload, ...callbacks }: CartRequest<EditedGiftCard>, tools) => {
    const result = await replaceCard(payload, tools);
    notifyCallerWithHaptics(callbacks, result);
    return result;
  },
);
