/*
 * Runs the shipping methods through a test app and a sandbox server, from adding a product to
 * starting checkout. Each test begins with a signed-in shopper whose cart has a tent and an
 * address, and with the full list loaded. The tests then make single requests fail, or change the
 * address, and check what the selectors offer.
 */
import { beforeEach, expect, test } from 'vitest';
import { authenticateUser } from '@/api/auth/authenticateUser';
import { AuthService } from '@/api/session/AuthService';
import { addToCart } from '@/features/cart/adding/addToCart';
import { addCartShippingAddress } from '@/features/cart/addresses/operations';
import { getCart } from '@/features/cart/operations';
import { startCheckout } from '@/features/cart/startCheckout';
import { AddToCartTypes } from '@/features/products/addToCartTypes';
import { testApp } from '@/testing/app';
import { testSandbox } from '@/testing/sandbox';
import { cartOf } from '../../../../sandbox/cart/cart';
import { catalogue } from '../../../../sandbox/catalogue/catalogue';
import { getShippingMethods } from './operations';
import { selectShippingMethodDisplayState, selectShippingMethods } from './selectors';

const sandbox = testSandbox();
let app: ReturnType<typeof testApp>;
/**
 * Reads through the selector, so it gives [] while a list is loading, whatever the slice still
 * holds.
 */
const names = () => selectShippingMethods(app.store.getState()).map(({ name }) => name);

const payload = {
  firstName: 'Zoë',
  lastName: "O'Brien",
  phoneNumber: '6125550123',
  email: 'zoe@quorvel.example',
  address1: '5 Élysée Way',
  city: 'Boone',
  stateCode: 'NC',
  postalCode: '28607',
};
/**
 * toEqual compares arrays in order, so the order of the methods is tested too.
 */
const ALL = ['Standard', 'Two-Day', 'Next-Day Air'];

// Signing in comes before the cart changes. Nothing here asks for the methods directly: they load
// as a result of adding the address, and app.rest() has to come before the check that they did.
beforeEach(async () => {
  await AuthService.deleteAuth();
  app = testApp();
  await authenticateUser();
  const [variant] = catalogue(sandbox().world).named('Tarnfell Ridgeline Tent').variants;
  const tent = { addToCartType: AddToCartTypes.SHIP, itemId: variant?.sku ?? '' };
  await app.store.dispatch(addToCart({ payload: tent }));
  await app.store.dispatch(addCartShippingAddress({ payload }));
  await app.rest();
  expect(names()).toEqual(ALL);
});

test('loads the methods for a new address, even if the response to the address is lost', async () => {
  // The address is saved but its answer is dropped, so the app has to find out the new state for
  // itself. The test expects the shorter list and the new state code.
  sandbox().trouble({ path: '/v5/cart/*/shipping-address', drop: 'answer' });
  const inHawaii = { ...payload, stateCode: 'HI', postalCode: '96813' };
  await app.store.dispatch(addCartShippingAddress({ payload: inHawaii }));
  await app.rest();
  expect(names()).toEqual(['Standard']);
  expect(app.store.getState().cart.cartDetails?.shippingAddress?.stateCode).toBe('HI');
});

test('offers no methods while the list is loading, and the old ones if nothing has changed', async () => {
  sandbox().trouble({ path: '/v5/cart/*/shipping-methods', empty: true });
  const fetching = app.store.dispatch(getShippingMethods());
  // Checked before awaiting, while the request is still pending.
  expect(names()).toEqual([]);
  await fetching;
  expect(names()).toEqual(ALL);
});

test.each([
  ['', undefined],
  [' for the owner of a registry, whose address is hidden', 'registry-hart'],
])(
  'loads the shipping methods%s again at the start of checkout if they failed to load',
  async (_, registryId) => {
    const cart = cartOf(sandbox().world, AuthService.customerId ?? '');
    // Changes the sandbox's cart directly, so getCart has to run afterwards to bring the change
    // into the store.
    for (const line of cart.items) line.registryId = registryId;
    cart.registryShippedTo = registryId;
    await app.store.dispatch(getCart());
    sandbox().trouble({ path: '/v5/cart/*/shipping-methods', status: 500 });
    await app.store.dispatch(getShippingMethods());
    // The failed request empties the list, so the methods seen after startCheckout must come from
    // a new request.
    expect(names()).toEqual([]);
    // The cart still has the chosen method.
    expect(selectShippingMethodDisplayState(app.store.getState())).toBe('selected');

    await app.store.dispatch(startCheckout());
    expect(names()).toEqual(ALL);
  },
);

test('a checkout loads the cart and its shipping methods at the same time', async () => {
  // Drops the operations recorded during the setup, leaving only those of this checkout.
  app.started.length = 0;
  const starting = app.store.dispatch(startCheckout());
  // Checked before awaiting: both loads have started by the time dispatch returns, so neither
  // waits for the other.
  expect(app.started).toEqual(['startCheckout', 'getShippingMethods', 'refreshCart']);
  await starting;
});
