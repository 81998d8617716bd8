import { CartApi } from '../api';
import { type CartRequest, notifyCaller } from '../callbacks';
import { cartChange } from '../operations';
import type { GiftMessage } from '../requests';

export const updateShippingMethod = cartChange('updateShippingMethod', (key: string) =>
  CartApi.updateShippingMethod(key),
);

/** Turns package protection on or off. */
export const updateRouteOnCart = cartChange('updateRouteOnCart', (enabled: boolean) =>
  CartApi.updateRouteOnCart(enabled),
);

export const updateGiftMessage = cartChange(
  'updateGiftMessage',
  async ({ payload, ...callbacks }: CartRequest<GiftMessage>) => {
    const result = await CartApi.updateGiftMessage(payload);
    notifyCaller(callbacks, result);
    return result;
  },
);

export const deleteGiftMessage = cartChange('deleteGiftMessage', () => CartApi.deleteGiftMessage());
