import type { RootState } from '@/core/store/state';
import { CartModel } from '@/features/cart/models';
import { cartReducer } from '@/features/cart/slice';

/** What selectors read of a shopper with a cart, given as the service sends it. */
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
