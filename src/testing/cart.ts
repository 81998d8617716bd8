import type { RootState } from '@/core/store/state';
import { CartModel } from '@/features/cart/models';
import { cartReducer } from '@/features/cart/slice';

/**
 * Creates a state for selectors that read the cart. `cart` has the format that the server sends.
 */
export const stateWithCart = (cart: object = {}, others: object = {}) =>
  ({
    account: { customer: null },
    cart: cartReducer(undefined, {
      type: 'getCart/fulfilled',
      payload: CartModel({ cartId: 'c1', ...cart }),
      meta: {},
    }),
    ...others,
  }) as unknown as RootState;
