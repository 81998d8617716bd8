import { reasonOf } from '@/core/errors/reason';
import { CartApi } from '../api';
import { type CartRequest, tellAndFeel } from '../callbacks';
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
  async ({ payload, ...callbacks }: CartRequest<RegistryItem>) => {
    const result = await CartApi.addRegistryItemToCart(payload);
    const { data: cart, error } = result;
    if (error) {
      addToCartErrorEvent(error.messageFromData, payload.sku);
      addRegistryItemToCartErrorEvent(payload.sku, reasonOf(error));
    } else addRegistryItemToCartEvent(payload.sku);
    tellAndFeel(callbacks, result);
    if (cart) addedToCartMarketingEvent(cart, payload);
    return result;
  },
);
