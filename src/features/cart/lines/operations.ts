import { HttpStatusCodes, isRefusal } from '@/api/http/status';
import { HttpErrorResponseModel } from '@/core/errors/requestError';
import { addOnce } from '../adding/addOnce';
import { CartApi, type CartResult } from '../api';
import { type CartRequest, notifyCaller, notifyCallerWithHaptics } from '../callbacks';
import { cartOperation } from '../cartOperation';
import { removeFromCartAnalyticsEvent } from '../events';
import type { CartItemsModel } from '../models';
import { cartChange, reconcile } from '../operations';
import type { AddToCartPayload, CartLineChange } from '../requests';

/**
 * Whether the result shows if the line was changed. A 404 response doesn't, because the line may
 * already have been removed.
 */
const isClear = ({ data, status }: CartResult) =>
  Boolean(data) ||
  status === HttpStatusCodes.NOT_MODIFIED ||
  (isRefusal(status) && status !== HttpStatusCodes.NOT_FOUND);

/** The line was removed or ordered on another device. */
const goneLine = (): CartResult => {
  const data = { message: 'This item is no longer in your cart.' };
  return { error: HttpErrorResponseModel({ status: HttpStatusCodes.NOT_FOUND, raw: { data } }) };
};

/** If the response is lost or empty, loads the cart to check whether the line was changed. */
async function checkLine(
  result: CartResult,
  itemId: string,
  isDone: (line?: CartItemsModel) => boolean,
): Promise<CartResult> {
  if (isClear(result)) return result;
  const present = await CartApi.getCart();
  const line = present.data?.items.find((one) => one.itemId === itemId);
  if (present.data && isDone(line)) return { ...present, newCart: result.newCart };
  if (present.data && !line) return goneLine();
  return { ...result, error: result.error ?? present.error ?? HttpErrorResponseModel() };
}

const removeLine = async (itemId: string): Promise<CartResult> =>
  checkLine(await CartApi.removeCartItem(itemId), itemId, (line) => !line);

/** Changes the delivery method of a line. */
export const updateCart = cartOperation('updateCart', async (change: CartLineChange, store) => {
  const result = await CartApi.updateCartItem(change);
  const isMissing = result.status === HttpStatusCodes.NOT_FOUND;
  return reconcile(isMissing ? await checkLine(result, change.itemId, () => false) : result, store);
});

/** Changes the quantity of a line. */
export const updateCartItem = cartOperation(
  'updateCartItem',
  async (change: CartLineChange, store) => {
    const { itemId, quantity } = change;
    const result = await CartApi.updateCartItem(change);
    return reconcile(await checkLine(result, itemId, (line) => line?.quantity === quantity), store);
  },
);

export const removeCartItem = cartOperation(
  'removeCartItem',
  async ({ payload: itemId, ...callbacks }: CartRequest<string>, store) => {
    const before = store.getState().cart.cartDetails;
    const result = await reconcile(await removeLine(itemId), store);
    notifyCaller(callbacks, result);
    if (before && !result.error) removeFromCartAnalyticsEvent(before, itemId);
    return result;
  },
);

interface EditedGiftCard extends AddToCartPayload {
  /** The line of the card that is replaced. */
  cartItemId: string;
}

/** Replaces the card's line with a new one. */
async function replaceCard(card: EditedGiftCard): Promise<CartResult> {
  const { data, error, newCart } = await removeLine(card.cartItemId);
  // The card was ordered or discarded with the whole cart.
  if (newCart) return goneLine();
  return data ? addOnce(card, data) : { error: error ?? HttpErrorResponseModel() };
}

/** Trying again after a failure doesn't add the card twice. */
export const editCartGiftCard = cartChange(
  'editCartGiftCard',
  async ({ payload, ...callbacks }: CartRequest<EditedGiftCard>) => {
    const result = await replaceCard(payload);
    notifyCallerWithHaptics(callbacks, result);
    return result;
  },
);
