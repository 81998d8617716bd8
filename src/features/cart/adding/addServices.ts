import { untilSettled } from '@/core/store/operation';
import type { AppDispatch, RootState } from '@/core/store/state';
import { CartApi } from '../api';
import { type CartRequest, notifyCallerWithHaptics } from '../callbacks';
import type { CartModel } from '../models';
import { cartChange, getCart } from '../operations';
import { watchOwner } from '../ownCart';
import type { ServiceItem } from '../requests';
import { addedLine } from './addedLine';

export const addServiceItemToCart = cartChange(
  'addServiceItemToCart',
  async ({ payload, ...callbacks }: CartRequest<ServiceItem>, tools) => {
    const result = await CartApi.addServiceItemToCart(payload, tools);
    notifyCallerWithHaptics(callbacks, result);
    return result;
  },
);

interface ServicesForProduct {
  /** The SKU that has just been added. */
  itemId: string;
  /** The cart before and after the product was added. */
  before: CartModel | null;
  cart: CartModel;
  serviceSkus: string[];
  pickUpFromStoreKey?: string;
}

/**
 * Adds services to the line of the product that they were chosen for. Returns false if one
 * of them failed.
 */
export const addServices =
  ({ itemId, before, cart, serviceSkus, pickUpFromStoreKey }: ServicesForProduct) =>
  async (dispatch: AppDispatch, getState: () => RootState): Promise<boolean> => {
    const hasLeft = watchOwner();
    let parent = addedLine(cart, before, itemId);
    if (!parent) {
      // After a 304 response, `cart` is still the cart from before the addition.
      await dispatch(getCart());
      parent = addedLine(getState().cart.cartDetails ?? cart, before, itemId);
    }
    if (!parent || hasLeft()) return false;

    const { itemId: parentLineItemId } = parent;
    const service = { parentLineItemId, pickUpFromStoreKey };
    const additions = await Promise.all(
      serviceSkus.map((serviceSku) =>
        untilSettled(dispatch(addServiceItemToCart({ payload: { ...service, serviceSku } }))),
      ),
    );
    return !additions.some(addServiceItemToCart.rejected.match);
  };
