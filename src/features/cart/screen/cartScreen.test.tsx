/*
 * Draws the cart page over a store from testApp and plays the server by dispatching fulfilled or
 * rejected actions by hand. The checkout and sign-in routes get a component that records its
 * route, so navigation can be checked without the real pages. Results are read from the screen,
 * from the recorded routes, from the operations in app.started and from the events in
 * globalThis.__reports. A test first sets up the shopper, config and cart, and then opens the
 * page; a new store and empty records before each test keep them apart.
 */
import { useRoute } from '@react-navigation/native';
import { act, fireEvent, screen } from '@testing-library/react';
import { beforeEach, expect, test, vi } from 'vitest';
import { AccountModel } from '@/api/account/models';
import { getAccountInfo } from '@/api/account/operations';
import { updateAuth } from '@/api/auth/actions';
import { HttpErrorResponseModel } from '@/core/errors/requestError';
import type { RemoteConfiguration } from '@/core/remote-config/defaults';
import { setConfig } from '@/core/remote-config/slice';
import { RootStackScreens } from '@/core/routes';
import { shopperForgotten } from '@/core/store/shopper';
import { SystemAlert } from '@/platform/alerts';
import { testApp } from '@/testing/app';
import { drawScreens } from '@/testing/screens';
import { addToCart } from '../adding/addToCart';
import { CartModel } from '../models';
import { getCart, refreshCart } from '../operations';
import { CartScreen } from './CartScreen';

const { CHECKOUT_STACK, AUTHORIZE } = RootStackScreens;
const opened = vi.fn();
let app: ReturnType<typeof testApp>;

/**
 * Records on each render, so a single navigation can leave several calls. Checks should therefore
 * compare route names and not count calls.
 */
const Opened = () => {
  const { name, params } = useRoute();
  opened(name, params);
  return null;
};

/** The checkout, gift card and reset events sent to outside services, in order. */
const reported = () =>
  (globalThis.__reports ?? [])
    .map(({ call, details }) => (call === 'logEvent' ? String(details[0]) : call))
    .filter((event) => /checkout|gift_card_quick|reset_cart/i.test(event));

/**
 * Two chairs at 25 make the order total of 50 that hold uses by default.
 */
const chair = { itemId: 'i1', name: 'Chair', sku: 's1', quantity: 2, unitPrice: 25 };

/**
 * Acts as a finished getCart. Keys in `cart` replace the defaults as a whole: passing `items`
 * drops the chair, and a second call doesn't build on the first one. The act call lets an open
 * page redraw before the next check.
 */
function hold(cart: object) {
  const sent = { cartId: 'c1', orderTotal: 50, items: [chair], ...cart };
  act(() => void app.store.dispatch(getCart.fulfilled(CartModel(sent), '', undefined, {})));
}

/**
 * Merges the changes into the current config, because setConfig gets a complete one. It has no act
 * of its own, so a test that calls it after open() has to wrap it.
 */
function configure(changes: Partial<RemoteConfiguration>) {
  const { config } = app.store.getState().remoteConfig;
  app.store.dispatch(setConfig({ ...config, ...changes }));
}

/**
 * A guest gets no account details. For a customer, pending comes before fulfilled, as in a real
 * request.
 */
function signInAs(userType: 'Guest' | 'Customer', account: Partial<AccountModel> = {}) {
  app.store.dispatch(updateAuth({ accessToken: 'token', userType }));
  if (userType === 'Guest') return;
  app.store.dispatch(getAccountInfo.pending('', undefined));
  const customer = AccountModel({ customerId: 'nora', email: 'nora@quorvel.example', ...account });
  app.store.dispatch(getAccountInfo.fulfilled(customer, '', undefined, {}));
}

const open = () =>
  drawScreens(app.store, { Cart: CartScreen, [CHECKOUT_STACK]: Opened, [AUTHORIZE]: Opened });

const button = (name: string) => screen.getByRole('button', { name });
const isOff = (name: string) => button(name).getAttribute('aria-disabled') === 'true';

beforeEach(() => {
  // Without a sandbox, requests would wait 15 seconds for a session.
  app = testApp({ authenticateUser: async () => true });
  opened.mockClear();
  globalThis.__reports = [];
});

// The third row shows the order of the checks: a guest who must both accept the terms and sign in
// is stopped at the terms, with no navigation and no event. Once the terms are accepted, as in the
// fourth row, the same guest is sent to sign in.
test.each`
  shopper       | terms       | isForced | leadsTo           | reports
  ${'Customer'} | ${'none'}   | ${true}  | ${CHECKOUT_STACK} | ${['begin_checkout', 'startedCheckout']}
  ${'Customer'} | ${'open'}   | ${true}  | ${undefined}      | ${[]}
  ${'Guest'}    | ${'open'}   | ${true}  | ${undefined}      | ${[]}
  ${'Guest'}    | ${'agreed'} | ${true}  | ${AUTHORIZE}      | ${['begin_checkout_force_sign_in']}
  ${'Guest'}    | ${'none'}   | ${false} | ${CHECKOUT_STACK} | ${['begin_checkout', 'startedCheckout']}
`(
  'two quick taps of a $shopper with terms $terms, sign-in forced $isForced, lead to $leadsTo once',
  async ({ shopper, terms, isForced, leadsTo, reports }) => {
    signInAs(shopper);
    configure({ forceAuthedCheckoutEnabled: isForced });
    // One restriction is enough to require consent; with an empty array there is no checkbox to
    // tick.
    hold({ cartRestrictions: terms === 'none' ? [] : [{ type: 'unheardOf' }] });
    open();
    if (terms === 'agreed') fireEvent.click(screen.getByRole('checkbox'));
    fireEvent.click(button('Checkout'));
    // Both taps happen before the animation frame in which checkout opens, so the second one
    // arrives while the cart page is still there.
    fireEvent.click(screen.getByText('Checkout'));
    await act(app.rest);
    // A set, because one navigation may draw the route several times. That the second tap did
    // nothing is proved by the exact list of events below.
    expect(new Set(opened.mock.calls.map(([name]) => name))).toEqual(
      new Set(leadsTo ? [leadsTo] : []),
    );
    expect(reported()).toEqual(reports);
    expect(app.started.includes('startCheckout')).toBe(leadsTo === CHECKOUT_STACK);
  },
);

// No config is set here, so this relies on forced sign-in being on by default.
test('asks a shopper with a lost session to sign in before checkout', () => {
  app.store.dispatch(updateAuth(null));
  hold({});
  open();
  fireEvent.click(button('Checkout'));
  expect(reported()).toEqual(['begin_checkout_force_sign_in']);
});

test('reports the cart to marketing as the shopper saw it, without gift card messages', async () => {
  signInAs('Guest');
  configure({ forceAuthedCheckoutEnabled: false });
  const card = { itemId: 'i2', name: 'Gift Card', variationValues: { Message: 'secret' } };
  // The quantities 2, 1 and 1 give an item count of 4. Both gift cards have the same name, so it
  // is listed once. The price is the default orderTotal of 50, not a sum of these lines.
  hold({ items: [chair, { ...card, quantity: 1 }, { ...card, itemId: 'i3', quantity: 1 }] });
  open();
  fireEvent.click(button('Checkout'));
  // Read straight after the tap, before app.rest: the event has to be sent without waiting for the
  // reload that starts checkout.
  const { details } = globalThis.__reports?.find(({ call }) => call === 'startedCheckout') ?? {};
  expect(details).toMatchObject([
    {
      'Basket Gross Price': '$50.00',
      'Item Count': 4,
      Email: 'guest',
      Items: ['Chair', 'Gift Card'],
    },
  ]);
  expect(JSON.stringify(details)).not.toContain('secret');
  // Lets the checkout that was started come to an end, so that it doesn't run on into the next
  // test.
  await act(app.rest);
});

test('prevents employees from ordering for pickup, and everyone from ordering sold-out products', () => {
  signInAs('Customer', { employeeNumber: '1', employeeStore: '101' });
  hold({ items: [{ ...chair, pickUpFromStoreId: '098' }] });
  open();
  expect(isOff('Checkout')).toBe(true);
  expect(screen.getByText(/^Employee Orders are not eligible/)).toBeTruthy();
  // Back to the plain chair without a pickup store, which shows that the pickup line alone had
  // blocked the employee.
  hold({});
  expect(isOff('Checkout')).toBe(false);
  hold({ items: [{ ...chair, availability: { isInStock: false } }] });
  expect(isOff('Checkout')).toBe(true);
  // The sold-out chair is still in the cart, yet the button is on: under this setting it has
  // another label and isn't blocked by stock.
  act(() => configure({ checkoutInAppDisabled: true }));
  expect(isOff('Checkout on quorvel.com')).toBe(false);
});

test('shows taxes and fees as soon as the total contains them', () => {
  signInAs('Customer');
  hold({ prices: { totals: { tax: { adjusted: 0 } } } });
  open();
  // A function, so that the rows are read again after each change of the cart.
  const rows = () => screen.queryAllByText(/Tax|Fee/).map(({ textContent }) => textContent);
  expect(rows()).toEqual([]);
  // Tax gets a row from 2 but not from 0. The next cart has a fee and no tax, so the tax row has
  // to disappear again.
  hold({ prices: { totals: { tax: { adjusted: 2 } } } });
  expect(rows()).toEqual(['Est. Sales Tax']);
  hold({ prices: { additionalFees: [{ name: 'Delivery Fee', amount: 0.28 }] } });
  expect(rows()).toEqual(['Delivery Fee']);
});

test('keeps the consent to the terms for another cart, but not for the next shopper', () => {
  signInAs('Customer');
  const tick = () => screen.getByRole('checkbox').getAttribute('aria-checked');
  hold({ cartRestrictions: [{ type: 'a' }] });
  open();
  fireEvent.click(screen.getByRole('checkbox'));
  // Both the cart and its restriction differ from those the shopper agreed to, and the tick must
  // still stay.
  hold({ cartId: 'c2', cartRestrictions: [{ type: 'b' }] });
  expect(tick()).toBe('true');
  act(() => void app.store.dispatch(shopperForgotten('customer')));
  expect(tick()).toBe('false');
});

test('shows an error, not an empty cart, when loading fails', async () => {
  signInAs('Customer');
  open();
  // No cart has been held, so cartDetails is still null. That must not be taken for a cart without
  // items.
  expect(screen.queryByText('Your cart is empty')).toBeNull();
  await act(app.rest);
  // Marks where the list ends now, so that the check sees just what the button starts and not the
  // first load.
  const before = app.started.length;
  fireEvent.click(button('Try Again'));
  expect(app.started.slice(before)).toEqual(['getCart']);
  hold({ items: [] });
  expect(screen.getByText('Your cart is empty')).toBeTruthy();
  expect(screen.queryByRole('button', { name: 'Checkout' })).toBeNull();
});

test('shows a general error for a failure without a message, until the cart has loaded', async () => {
  signInAs('Customer');
  hold({});
  open();
  // Lets the reload on opening finish first; otherwise its outcome could mix with the error
  // dispatched below.
  await act(app.rest);
  const told = () => screen.queryByText(/^Something went wrong/) !== null;
  // Has no message, which leads selectCartFailureText to its general text, as a cart is loaded.
  const error = HttpErrorResponseModel();
  act(() => void app.store.dispatch(getCart.rejected(null, '', undefined, error, {})));
  expect(told()).toBe(true);
  const cart = CartModel({ cartId: 'c1', items: [chair] });
  act(() => void app.store.dispatch(refreshCart.fulfilled(cart, '', undefined, {})));
  expect(told()).toBe(false);
});

test('offers to reset the cart after three failures, and asks for confirmation', async () => {
  signInAs('Customer');
  hold({});
  open();
  await act(app.rest);
  const error = HttpErrorResponseModel({ status: 500, message: 'Off' });
  const fail = () =>
    act(() => void app.store.dispatch(addToCart.rejected(null, '', {} as never, error, {})));
  fail();
  fail();
  // Two failures are one short of the limit in selectShowCartReset.
  expect(screen.queryByText('Reset Cart')).toBeNull();
  fail();
  // Keeps the system dialog from opening. The test takes the buttons from the third argument and
  // presses Reset itself, after checking that the tap alone deleted nothing.
  const alert = vi.spyOn(SystemAlert, 'show').mockReturnValue();
  fireEvent.click(screen.getByText('Reset Cart'));
  expect(app.started).not.toContain('deleteCart');
  const [, , buttons = []] = alert.mock.calls[0] ?? [];
  act(() => buttons.find(({ text }) => text === 'Reset')?.onPress?.());
  expect(app.started).toContain('deleteCart');
  expect(reported()).toEqual(['reset_cart']);
});

test('adds only one gift card after two quick taps', async () => {
  signInAs('Customer');
  configure({ giftCardQuickAddPlacement: 'top' });
  hold({ items: [] });
  open();
  // For a customer, a tap on an amount adds the card at once. The second tap is for another amount
  // and must still be ignored while the first is being added.
  fireEvent.click(button('$25'));
  fireEvent.click(button('$50'));
  await act(app.rest);
  expect(app.started.filter((name) => name === 'addToCart')).toHaveLength(1);
  expect(reported()).toEqual(['gift_card_quick_add_to_cart']);
});

test('asks a guest for the recipient, and keeps the text while the form is hidden', async () => {
  signInAs('Guest');
  configure({ giftCardQuickAddPlacement: 'bottom' });
  hold({ items: [] });
  open();
  const recipient = () => screen.queryByLabelText('Recipient email* input');
  fireEvent.click(button('$25'));
  fireEvent.click(button('Add to Cart'));
  await screen.findByText('Email is required');
  fireEvent.change(recipient() as Element, { target: { value: 'hollis@quorvel.example' } });
  // A second tap on the chosen amount hides the form; choosing $50 opens it again with the address
  // still filled in.
  fireEvent.click(button('$25'));
  expect(recipient()).toBeNull();
  fireEvent.click(button('$50'));
  expect(recipient()).toHaveProperty('value', 'hollis@quorvel.example');
  fireEvent.click(button('Add to Cart'));
  fireEvent.click(button('Add to Cart'));
  // Waits until the add has started, as app.rest could otherwise finish before there is anything
  // to wait for.
  await vi.waitFor(() => expect(app.started).toContain('addToCart'));
  await act(app.rest);
  expect(app.started.filter((name) => name === 'addToCart')).toHaveLength(1);
});
