import { reasonOf } from '@/core/errors/reason';
import { AddToCartTypes } from '@/features/products/addToCartTypes';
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
import { addOnce } from './addOnce';

export const addRegistryItemToCart = cartChange(
  'addRegistryItemToCart',
  async ({ payload, ...callbacks }: CartRequest<RegistryItem>, { getState, hasLeft }) => {
    const { sku, ...gift } = payload;
    const result = await addOnce(
      { ...gift, itemId: sku, addToCartType: AddToCartTypes.SHIP },
      getState().cart.cartDetails,
      ({ itemId, quantity, registryId }) =>
        CartApi.addRegistryItemToCart({ sku: itemId, quantity, registryId }),
    );
    // Skip the callbacks if another customer has signed in.
    if (hasLeft()) return result;
    const { data: cart, error } = result;
    if (error) {
      addToCartErrorEvent(error.messageFromData, sku);
      addRegistryItemToCartErrorEvent(sku, reasonOf(error));
    } else addRegistryItemToCartEvent(sku);
    notifyCallerWithHaptics(callbacks, result);
    if (cart) addedToCartMarketingEvent(cart, payload);
    return result;
  },
);
