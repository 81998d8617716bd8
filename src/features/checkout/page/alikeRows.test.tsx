/*
 * Checks that rows which look alike don't linger after the cart changes. Each case draws a block
 * with two such rows, loads another cart into the same store while the block stays mounted, and
 * expects only the new cart's row. React tells rows apart by key, so two equal keys could leave an
 * old row behind.
 */
import { act, render, screen } from '@testing-library/react';
import type { ComponentType } from 'react';
import { Provider } from 'react-redux';
import { expect, test } from 'vitest';
import { CartModel } from '@/features/cart/models';
import { getCart } from '@/features/cart/operations';
import { StoreModel } from '@/features/stores/models';
import { getStores } from '@/features/stores/operations';
import { testApp } from '@/testing/app';
import { CheckoutBopisBlock } from '../pick-up/CheckoutBopisBlock';
import { CheckoutShippingSurchargeBlock } from '../shipping-methods/CheckoutShippingSurchargeBlock';
import { TaxBreakdownSummary } from '../summary/TaxBreakdownSummary';

/**
 * The amount is the same for each fee, so two equal names give two fees without any difference.
 */
const withFees = (...names: string[]) => ({
  prices: { additionalFees: names.map((name) => ({ name, amount: 0.5 })) },
});

const withSurcharges = (...names: string[]) => ({
  shippingMethod: {
    priceLineItems: names.map((productName) => ({
      productName,
      productId: productName,
      shippingCostType: 'surcharge',
    })),
  },
});

/**
 * The stores differ only in `id` and `key`; their address is the same.
 */
const STORES = ['098', '023'].map((id) => ({ id, key: id, address1: '1 Mall Drive' }));
/**
 * Going by the cases below, two stores are listed with their own addresses, while a single one
 * shows the address in `bopisShippingAddress`.
 */
const withPickups = (...storeIds: string[]) => ({
  items: storeIds.map((id) => ({ itemId: id, pickUpFromStoreId: id })),
  bopisShippingAddress: { address1: '2 Mill Road' },
});

const Fees = () => <TaxBreakdownSummary showTax />;

test.each<[string, ComponentType, object, RegExp, object, RegExp]>([
  ['fees have the same name', Fees, withFees('Fee', 'Fee'), /^Fee/, withFees('Toll'), /^Toll/],
  [
    'surcharges are for the same product',
    CheckoutShippingSurchargeBlock,
    withSurcharges('Kayak', 'Kayak'),
    /^Kayak/,
    withSurcharges('Tent'),
    /^Tent/,
  ],
  [
    'stores have the same address',
    CheckoutBopisBlock,
    withPickups('098', '023'),
    /Mall Drive/,
    withPickups('098'),
    /Mill Road/,
  ],
])(
  'shows only the rows of the current cart, even if two %s',
  (_, Rows, cart, alike, next, other) => {
    const { store } = testApp();
    store.dispatch(getStores.fulfilled(STORES.map(StoreModel), '', undefined, {}));
    const load = (sent: object) =>
      act(() => void store.dispatch(getCart.fulfilled(CartModel(sent), '', undefined, {})));
    load(cart);
    render(
      <Provider store={store}>
        <Rows />
      </Provider>,
    );
    expect(screen.getAllByText(alike)).toHaveLength(2);
    // Loaded without a new render call, so React updates the existing rows.
    load(next);
    expect(screen.getAllByText(other)).toHaveLength(1);
    expect(screen.queryAllByText(alike)).toHaveLength(0);
  },
);
