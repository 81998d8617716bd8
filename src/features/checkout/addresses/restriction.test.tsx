/*
 * Tests that the limit to saved addresses waits until the account is loaded. Both tests start from
 * openWithoutAccount, which signs in while the account request fails, fills the cart and draws the
 * shipping block. One then follows a new customer to the address form. The other loads the account
 * while the options are shown and expects the button for a new address to go away.
 */
import { act, screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { getAccountInfo } from '@/api/account/operations';
import { selectLacksAccount } from '@/api/account/selectors';
import { getAddresses } from '@/api/addresses/operations';
import { AuthService } from '@/api/session/AuthService';
import { getCart } from '@/features/cart/operations';
import { newGuest } from '@/testing/guest';
import { testSandbox } from '@/testing/sandbox';
import { drawScreens, navigation, ParamsPage } from '@/testing/screens';
import { CUSTOMERS, signIn } from '@/testing/session';
import { shortenWaits } from '@/testing/shortWaits';
import { addProduct } from '../../../../sandbox/cart/changes';
import { catalogue } from '../../../../sandbox/catalogue/catalogue';
import { CheckoutContextProvider } from '../page/CheckoutContext';
import { CheckoutShippingBlock } from '../ship-to/CheckoutShippingBlock';

shortenWaits();
const sandbox = testSandbox();

const Page = () => (
  <CheckoutContextProvider>
    <CheckoutShippingBlock />
  </CheckoutContextProvider>
);

/** Opens the checkout of a customer whose account didn't load, and whose cart has no address. */
async function openWithoutAccount(email: string) {
  const app = await newGuest(sandbox().world);
  // Has to come before signIn. An account that loads during the sign-in would break the assertion
  // below.
  sandbox().trouble({ path: '/v5/account', status: 503, times: 99 });
  await signIn(email);
  await app.rest();
  // Guards the setup: with a loaded account, the tests would no longer cover their case.
  expect(selectLacksAccount(app.store.getState())).toBe(true);
  const { world } = sandbox();
  const { id: sku } = catalogue(world).named('Oakhollow Rocker Chair');
  // The product goes straight into the sandbox's world, so the store learns of it only through the
  // getCart that follows.
  addProduct(world, AuthService.customerId ?? '', { sku, quantity: 1 });
  await app.store.dispatch(getCart());
  await app.store.dispatch(getAddresses());
  drawScreens(app.store, { Checkout: Page, 'Customer Shipping Address Screen': ParamsPage });
  await act(app.rest);
  return app;
}

const press = (name: string) => act(async () => screen.getByRole('button', { name }).click());

test('a customer whose account didn’t load can add a shipping address', async () => {
  await openWithoutAccount(CUSTOMERS.new);
  await press('Add Shipping Address');
  expect(navigation.getCurrentRoute()?.name).toBe('Customer Shipping Address Screen');
});

test('an employee can only choose a saved address once the account has loaded', async () => {
  const { store } = await openWithoutAccount(CUSTOMERS.employee);
  await press('Add Shipping Address');
  expect(screen.getAllByRole('button', { name: 'Add new shipping address' })).not.toEqual([]);
  sandbox().clearTrouble();
  // The test doesn't draw the page again, so the button has to vanish through the store's update
  // alone.
  await act(() => store.dispatch(getAccountInfo()));
  expect(screen.queryAllByRole('button', { name: 'Add new shipping address' })).toEqual([]);
  expect(screen.getByText(/418 Larkspur Lane/)).toBeTruthy();
});
