/*
 * Sends several items in one request, tells the caller the outcome, and records the event only if
 * a product name was given and the request succeeded.
 */
import { CartApi } from '../api';
import { type CartRequest, notifyCallerWithHaptics } from '../callbacks';
import { addProductSetToCart } from '../events';
import { cartChange } from '../operations';
import type { ProductSet } from '../requests';

export const addMultipleItemsToCart = cartChange(
  'addMultipleItemsToCart',
  async ({ payload: { items, productName }, ...callbacks }: CartRequest<ProductSet>, tools) => {
    const result = await CartApi.addMultipleItemsToCart(items, tools);
    notifyCallerWithHaptics(callbacks, result);
    if (productName && !result.error) addProductSetToCart(productName);
    return result;
  },
);
