import type { AppDispatch, RootState } from '@/core/store/state';
import { CartApi } from '../api';
import { type CartRequest, tellAndFeel } from '../callbacks';
import { cartOperation } from '../cartOperation';
import type { CartModel } from '../models';
import { getCart } from '../operations';
import type { ServiceItem } from '../requests';
import { addedLine } from './addedLine';

export const addServiceItemToCart = cartOperation(
  'addServiceItemToCart',
  async ({ payload, ...callbacks }: CartRequest<ServiceItem>) => {
    const result = await CartApi.addServiceItemToCart(payload);
    tellAndFeel(callbacks, result);
    return result;
  },
);

interface ServicesForProduct {
  /** The SKU that has just been added. */
  itemId: string;
  /** The cart without the product, and with it. */
  before: CartModel | null;
  cart: CartModel;
  serviceSkus: string[];
  pickUpFromStoreKey?: string;
}

/** Puts services under the product that they were chosen with; says whether all are in the cart. */
export const addServices =
  ({ itemId, before, cart, serviceSkus, pickUpFromStoreKey }: ServicesForProduct) =>
  async (dispatch: AppDispatch, getState: () => RootState): Promise<boolean> => {
    let parent = addedLine(cart, before, itemId);
    if (!parent) {
      // An answer without news left the cart as it was before.
      await dispatch(getCart());
      parent = addedLine(getState().cart.cartDetails ?? cart, before, itemId);
    }
    if (!parent) return false;

    const { itemId: parentLineItemId } = parent;
    const service = { parentLineItemId, pickUpFromStoreKey };
    const additions = await Promise.all(
      serviceSkus.map((serviceSku) =>
        dispatch(addServiceItemToCart({ payload: { ...service, serviceSku } })),
      ),
    );
    await dispatch(getCart());
    // An answer may have been lost, but not the service.
    const isInCart = (serviceSku?: string) =>
      Object.values(getState().cart.itemEntities).some(
        ({ serviceParentId, sku }) => serviceParentId === parentLineItemId && sku === serviceSku,
      );
    return additions.every(
      (addition, at) => addServiceItemToCart.fulfilled.match(addition) || isInCart(serviceSkus[at]),
    );
  };
