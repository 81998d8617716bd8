/*
 * Adds a registry gift, then reports the outcome to analytics and to the caller. The check for a
 * changed customer comes first, so neither events nor callbacks follow for someone who has left,
 * though the result is still returned.
 */
import { reasonOf } from '@/core/errors/reason';
import { CartApi } from '../api';
import { type CartRequest, notifyCallerWithHaptics } from '../callbacks';
import {
  addedToCartMarketingEvent,
  addRegistryItemToCartErrorEvent,
  addRegistryItemToCartEvent,
  addToCartErrorEvent,
} from '../events';
import { cartChange } from '../operations';
import type { RegistryItem } from '../requests';

export const addRegistryItemToCart = cartChange(
  'addRegistryItemToCart',
  async ({ payload, ...callbacks }: CartRequest<RegistryItem>, tools) => {
    const { sku } = payload;
    const result = await CartApi.addRegistryItemToCart(payload, tools);
    // Skip the callbacks if another customer has signed in.
    if (tools.hasLeft()) return result;
    const { data: cart, error } = result;
    if (error) {
      addToCartErrorEvent(error.messageFromData, sku);
      addRegistryItemToCartErrorEvent(sku, reasonOf(error));
    } else addRegistryItemToCartEvent(sku);
    notifyCallerWithHaptics(callbacks, result);
    // A result without an error can still lack a cart, and then this event is skipped.
    if (cart) addedToCartMarketingEvent(cart, payload);
    return result;
  },
);
