/*
 * Looks up saved items by their IDs in the store's state and adds those it finds in a single
 * request.
 */
import { errorWithMessage } from '@/core/errors/requestError';
import { selectProductsForCartFromSavedList } from '@/features/saved-lists/selectors';
import { CartApi } from '../api';
import { type CartRequest, notifyCallerWithHaptics } from '../callbacks';
import { cartChange } from '../operations';

export const addMultipleItemsToCartBySavedListItemId = cartChange(
  'addMultipleItemsToCartBySavedListItemId',
  async ({ payload: itemIds, ...callbacks }: CartRequest<string[]>, tools) => {
    const items = selectProductsForCartFromSavedList(tools.getState(), itemIds);
    // If no item is found, nothing is sent, and the error takes the same path to the callbacks as
    // one from the request.
    const result =
      items.length > 0
        ? await CartApi.addMultipleItemsToCart(items, tools)
        : { error: errorWithMessage('We could not find these items in your lists.') };
    // Skip the callbacks if another customer has signed in.
    if (!tools.hasLeft()) notifyCallerWithHaptics(callbacks, result);
    return result;
  },
);
