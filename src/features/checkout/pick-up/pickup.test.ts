/*
 * Checks which addresses the checkout shows for pickup. Each case loads two stores and then a cart
 * into a test app by dispatching the fulfilled actions of the real operations, and compares the
 * address1 values that the selector returns, in order.
 */
import { expect, test } from 'vitest';
import { CartModel } from '@/features/cart/models';
import { getCart } from '@/features/cart/operations';
import { StoreModel } from '@/features/stores/models';
import { getStores } from '@/features/stores/operations';
import { testApp } from '@/testing/app';
import { selectPickupAddresses } from './selectors';

const RIDGEPORT = { id: '098', key: '098-ridgeport', name: 'Ridgeport', address1: '1 Harbor View' };
const MILLBROOK = { id: '023', key: '023-millbrook', name: 'Millbrook', address1: '2 Mill Road' };

/**
 * A line can name its store by id or by key: '098' and '098-ridgeport' both mean Ridgeport, so the
 * first case has one store, not two.
 */
const at = (pickUpFromStoreId: string) => ({ pickUpFromStoreId });

test.each([
  ['the cart’s store', [at('098'), at('098-ridgeport')], ['On the cart']],
  ['each of two stores', [at('098'), at('023-millbrook')], ['1 Harbor View', '2 Mill Road']],
  ['only the cart’s store if the other one is unknown', [at('098'), at('777')], ['On the cart']],
  ['no store for same-day delivery', [{ ...at('098'), isSameDayDelivery: true }], []],
])('for pickup, shows %s', (_, lines, expected) => {
  const { store } = testApp();
  store.dispatch(getStores.fulfilled([RIDGEPORT, MILLBROOK].map(StoreModel), '', undefined, {}));
  // This address1 differs from those of both stores, so the result shows whether the address came
  // from the cart or from the list of stores.
  const cart = CartModel({
    items: lines.map((line, itemId) => ({ ...line, itemId: String(itemId) })),
    bopisShippingAddress: { address1: 'On the cart' },
  });
  store.dispatch(getCart.fulfilled(cart, '', undefined, {}));
  const addresses = selectPickupAddresses(store.getState());
  expect(addresses.map(({ address1 }) => address1)).toEqual(expected);
});
