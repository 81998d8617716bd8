import { CartApi } from '../api';
import { type CartRequest, notifyCaller } from '../callbacks';
import { cartChange } from '../operations';
import type { GiftMessage } from '../requests';

export const updateShippingMethod = cartChange(
  'updateShippingMethod',
  CartApi.updateShippingMethod,
);

/** Turns package protection on or off. */
export const updateRouteOnCart = cartChange('updateRouteOnCart', CartApi.updateRouteOnCart);

export const updateGiftMessage = cartChange(
  'updateGiftMessage',
  async ({ payload, ...callbacks }: CartRequest<GiftMessage>, tools) => {
    const result = await CartApi.updateGiftMessage(payload, tools);
    notifyCaller(callbacks, result);
    return result;
  },
);

export const deleteGiftMessage = cartChange('deleteGiftMessage', (_: undefined, tools) =>
  CartApi.deleteGiftMessage(tools),
);
