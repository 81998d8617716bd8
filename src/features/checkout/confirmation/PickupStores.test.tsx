/*
 * Draws only the pickup stores for an order put into the store by dispatching, and reads the
 * result from the labels of the direction buttons.
 */
import { screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { OrderConfirmationModel } from '@/features/orders/placing/confirmation';
import { setPayPalOrderConfirmation } from '@/features/orders/slice';
import { getStores } from '@/features/stores/data/operations';
import { testApp } from '@/testing/app';
import { testSandbox } from '@/testing/sandbox';
import { drawScreens } from '@/testing/screens';
import { PickupStores } from './PickupStores';

testSandbox();

test('a placed order names each store where something waits', async () => {
  const { store, rest } = testApp();
  await store.dispatch(getStores());
  // Five items lead to two stores: "023-millbrook" and "023" are the same store, the same-day
  // delivery from "034" is not a pickup, and the last item has no store.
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
  // The pattern is anchored at the start, so other buttons in a store's block don't count.
  const names = screen.getAllByRole('button', { name: /^Directions to/ });
  expect(names.map((button) => button.getAttribute('aria-label'))).toEqual([
    'Directions to Ridgeport',
    'Directions to Millbrook',
  ]);
});
