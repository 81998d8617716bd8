/*
 * Checks what the confirmation shows for different mixes of shipped, picked up and same-day items.
 * Each test fills a new store with an order, draws a component as a screen and waits for `rest`
 * before it looks at the result. The cases about shipping draw the whole confirmation, the one
 * about stores only its store list.
 */
import { screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { OrderConfirmationModel } from '@/features/orders/placing/confirmation';
import { setPayPalOrderConfirmation } from '@/features/orders/slice';
import { getStores } from '@/features/stores/operations';
import { testApp } from '@/testing/app';
import { testSandbox } from '@/testing/sandbox';
import { drawScreens } from '@/testing/screens';
import { OrderConfirmationScreen } from './OrderConfirmationScreen';
import { PickupStores } from './PickupStores';

testSandbox();

test('lists each pickup store of an order once', async () => {
  const { store, rest } = testApp();
  await store.dispatch(getStores());
  // "098" gives Ridgeport, and both spellings of "023" give a single Millbrook. The same-day item
  // and the item without a store add nothing, so two buttons are expected, in the order of the
  // items.
  const items = [
    { pickUpFromStoreId: '098' },
    { pickUpFromStoreId: '023-millbrook' },
    { pickUpFromStoreId: '023' },
    { pickUpFromStoreId: '034', isSameDayDelivery: true },
    {},
  ];
  store.dispatch(setPayPalOrderConfirmation(OrderConfirmationModel({ items })));
  drawScreens(store, { Order: PickupStores });
  await rest();
  const names = screen.getAllByRole('button', { name: /^Directions to/ });
  expect(names.map((button) => button.getAttribute('aria-label'))).toEqual([
    'Directions to Ridgeport',
    'Directions to Millbrook',
  ]);
});

// Each row holds a description, whether shipping is expected, and the items. One item without a
// store is enough for shipping, and a same-day item counts as shipped although it names a store.
test.each([
  ['partly shipped', true, [{}, { pickUpFromStoreId: '098' }]],
  ['all picked up', false, [{ pickUpFromStoreId: '098' }]],
  ['delivered today', true, [{ pickUpFromStoreId: '098', isSameDayDelivery: true }]],
])('shows the shipping address of an order that is %s: %s', async (_, isShown, items) => {
  const { store, rest } = testApp();
  const shippingAddress = { address1: '418 Larkspur Lane' };
  const order = OrderConfirmationModel({ items, shippingAddress });
  store.dispatch(setPayPalOrderConfirmation(order));
  drawScreens(store, { Order: OrderConfirmationScreen });
  await rest();
  // Comparing with null turns both outcomes into a boolean, so one assertion serves the rows with
  // and without an address.
  expect(screen.queryByText('418 Larkspur Lane') !== null).toBe(isShown);
  // The label is "Shipping " with a space at its end. The query trims the text and then compares
  // all of it, so longer texts that merely contain the word don't match.
  expect(screen.queryByText('Shipping') !== null).toBe(isShown);
});

test('shows the recipient and the shipping costs of a registry gift whose address is hidden', async () => {
  const { store, rest } = testApp();
  // The order has a recipient but no shipping address, so the name is what remains to be shown.
  const order = OrderConfirmationModel({ items: [{}], shippedToRegistrant: 'Hollis Hart' });
  store.dispatch(setPayPalOrderConfirmation(order));
  drawScreens(store, { Order: OrderConfirmationScreen });
  await rest();
  // `getByText` throws unless exactly one element matches, so these two calls are the assertions.
  screen.getByText('Hollis Hart');
  screen.getByText('Shipping');
});
