/*
 * Plays whole payments through the rendered checkout, with a sandbox in place of the server, and
 * compares what the shopper sees with the orders that the sandbox holds. A test calls openCheckout
 * first, then choose to open the sheet and pick a method, then pay. After that it waits for "Thank
 * you" if the order should succeed, or for isFree if the shopper should be able to try again.
 * Between these steps, tests change the server's cart directly, disturb requests with troubleAt,
 * move the clock or replace the session. The number of new orders is measured from ordersBefore,
 * which openCheckout sets.
 */
import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { act, screen, waitFor, within } from '@testing-library/react';
import { Button, Text } from 'react-native';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { AccountModel } from '@/api/account/models';
import { getAccountInfo } from '@/api/account/operations';
import { authenticateUser } from '@/api/auth/authenticateUser';
import { httpClient } from '@/api/http/client';
import { getPaymentMethodsConfig } from '@/api/payment-methods/operations';
import { AuthService } from '@/api/session/AuthService';
import { Keychain } from '@/api/session/Keychain';
import { renewSession } from '@/api/session/renewSession';
import { allUnfinished, findUnfinishedOfAnyone, restoreUnfinished } from '@/api/session/unfinished';
import { PAYMENT_REDIRECT_ORIGINS } from '@/core/config/environment';
import { selectToast } from '@/core/messages/toasts';
import { getCart } from '@/features/cart/operations';
import { addGiftCardToCart } from '@/features/cart/payment/operations';
import { getOnlineOrders } from '@/features/orders/operations';
import { selectError } from '@/features/orders/placing/failureTexts';
import { ORDER_IN_DOUBT } from '@/features/orders/placing/lostOrder';
import { findOrder, submitOrder } from '@/features/orders/placing/operations';
import { noteOrderAgain, restoreOrdersInDoubt } from '@/features/orders/placing/ordersInDoubt';
import { selectOrderInDoubt } from '@/features/orders/placing/selectors';
import { AppState } from '@/platform/appState';
import { testApp } from '@/testing/app';
import { watchLogs } from '@/testing/logs';
import { fillReadyCart } from '@/testing/readyCart';
import { testSandbox } from '@/testing/sandbox';
import { drawScreens, navigation } from '@/testing/screens';
import { CUSTOMERS, signIn } from '@/testing/session';
import { cartOf } from '../../../../sandbox/cart/cart';
import { revokeToken } from '../../../../sandbox/http/tokens';
import { clearTrouble, type Trouble } from '../../../../sandbox/http/trouble';
import { ordersOf } from '../../../../sandbox/orders/orders';
import { savedPaymentsOf } from '../../../../sandbox/payment/savedPayments';
import { joinedScreenings, screeningId } from '../../../../sandbox/payment/screening';
import { giftCards } from '../../../../sandbox/wallet/giftCards';
import { CheckoutEmployeePurchaseCheckbox } from '../customer/CheckoutEmployeePurchaseCheckbox';
import { CheckoutContextProvider, useCheckout } from '../page/CheckoutContext';
import { Prop65CalloutText } from '../prop65/Prop65CalloutText';
import { CheckoutPayment, useCheckoutPayment } from './CheckoutPayment';
import { SignifydView } from './SignifydView';

const sandbox = testSandbox();
const logged = watchLogs();
let app: ReturnType<typeof testApp>;
let ordersBefore: number;

/**
 * This is the server's cart, not the copy in the store. Changing it acts like a change on another
 * device: the app notices nothing until it reads the cart again.
 */
const ownCart = () => cartOf(sandbox().world, AuthService.customerId ?? '');
const ownOrders = () => ordersOf(sandbox().world, AuthService.customerId ?? '');
/**
 * Counts the orders of whoever is signed in now. Tests that replace the session therefore keep the
 * old customerId and count with ordersOf, or count before the switch.
 */
const newOrders = () => ownOrders().length - ordersBefore;
const state = () => app.store.getState();

/**
 * The first button follows isPendingPlaceOrder, which is how isFree knows that a payment has
 * ended. The two buttons open the sheet with all methods or for a card alone.
 */
function Buttons() {
  const { openPaymentSheet } = useCheckoutPayment();
  const { isPendingPlaceOrder } = useCheckout();
  return (
    <>
      <Button
        disabled={isPendingPlaceOrder}
        onPress={() => openPaymentSheet('dropin')}
        title="Choose payment"
      />
      <Button onPress={() => openPaymentSheet('card')} title="Add a card" />
    </>
  );
}

const Cart = () => <Text>Your cart</Text>;
/**
 * Only onPlaced does something here, so "Thank you" on the screen means that the payment was
 * reported as placed. Refusals and changes have to be read from the toasts or the store.
 */
function Checkout() {
  const { navigate } = useNavigation<NavigationProp<ParamListBase>>();
  return (
    <CheckoutContextProvider>
      <CheckoutPayment onChanged={() => {}} onFailed={() => {}} onPlaced={() => navigate('Thanks')}>
        <CheckoutEmployeePurchaseCheckbox />
        <Prop65CalloutText />
        <Buttons />
        <SignifydView />
      </CheckoutPayment>
    </CheckoutContextProvider>
  );
}
const Thanks = () => <Text>Thank you</Text>;

/** Opens the checkout of a customer whose cart only lacks a payment. */
async function openCheckout() {
  await signIn();
  await app.rest();
  // The order of these steps matters. The customer's ID is known only after signing in, and the
  // cart has to be filled on the server before getCart brings it into the store.
  fillReadyCart(sandbox().world, AuthService.customerId ?? '');
  await app.store.dispatch(getOnlineOrders(undefined));
  await app.store.dispatch(getPaymentMethodsConfig());
  await app.store.dispatch(getCart());
  // Counted before the page is drawn, so that each order placed by the test counts as new.
  ordersBefore = ownOrders().length;
  drawScreens(app.store, { Cart, Checkout, Thanks });
  act(() => navigation.navigate('Checkout'));
}

// The keychain is cleared before the two restores, so that they can't bring back what an earlier
// test kept in it. The app is created last, with a store of its own.
beforeEach(async () => {
  await AuthService.deleteAuth();
  await Keychain.clear();
  await Promise.all([restoreOrdersInDoubt(), restoreUnfinished()]);
  app = testApp();
});

// vi.setSystemTime replaces the date even without fake timers. Without this reset, later tests
// would start with a clock that is minutes ahead.
afterEach(() => {
  vi.useRealTimers();
});

/**
 * The async callback makes act wait for promises that settle at once, but not for slow requests. A
 * test still has to wait for the outcome itself.
 */
const press = (name: string | RegExp) => act(async () => screen.getByText(name).click());
/**
 * Waits until a payment has ended without an order and another one can begin. Starting the next
 * attempt earlier would press a disabled button, which does nothing.
 */
async function isFree() {
  await waitFor(() => {
    const button = screen.getByRole('button', { name: 'Choose payment' });
    expect(button).toHaveProperty('disabled', false);
  });
  // The button only becomes clickable a moment after it is drawn as enabled.
  await act(async () => {});
}

async function choose(method: string) {
  await press('Choose payment');
  await press(method);
}
/**
 * Returns null if there is no sheet, so that tests can also check that it is closed.
 */
const queryPaymentSheet = () => screen.queryByRole('dialog', { name: 'Payment' });
/**
 * The sheet must already be open, because getByRole throws at once. The page inside it may still
 * be loading, so findByTitle waits for it.
 */
const payPalPage = () =>
  within(screen.getByRole('dialog', { name: 'Payment' })).findByTitle<HTMLIFrameElement>(
    'Web page',
  );
/**
 * The label contains the amount, which differs between tests, so only its beginning is matched.
 */
const pay = () => press(/^Pay \$/);
const CARD = 'New card ending in 1111';

/**
 * The result can be awaited. Tests use that to act at the moment when the disturbed request is
 * under way.
 */
const troubleAt = (path: string, trouble: Omit<Trouble, 'path'>) =>
  sandbox().trouble({ path: `/v5/${path}`, ...trouble });

test.each<[string, () => unknown]>([
  ['no disturbance', () => {}],
  ['a return to the foreground', () => app.store.dispatch(getCart())],
  ['the back key', () => navigation.goBack()],
])(
  'places one order after two taps and shows the confirmation, even with %s',
  async (_, disturb) => {
    await openCheckout();
    await choose(CARD);
    troubleAt('orders/*', { method: 'POST', late: 60_000 });
    // The button is looked up once, because the first tap may remove it or change its label.
    const button = screen.getByText(/^Pay \$/);
    // Both taps happen without a pause between them, so React can't redraw the page after the
    // first. A button that is merely disabled by the next render wouldn't stop the second tap.
    await act(async () => {
      button.click();
      button.click();
    });
    // The order is still held back here, as clearTrouble comes afterwards. The disturbance
    // therefore falls into the middle of the payment.
    await act(async () => disturb());
    clearTrouble(sandbox().world);
    await screen.findByText('Thank you');
    const screens = navigation.getRootState()?.routes.map(({ name }) => name);
    // Comparing the whole list also catches a confirmation that was opened twice, or a checkout
    // that was closed by the back key.
    expect(screens).toEqual(['Cart', 'Checkout', 'Thanks']);
    // The first count is of attempts by the app, the second of orders on the server. Either could
    // be wrong while the other is right.
    expect(app.started.filter((name) => name === 'submitOrder')).toHaveLength(1);
    expect(newOrders()).toBe(1);
    expect(state().orders.orderConfirmation?.number).toBe(ownOrders()[0]?.number);
    await app.rest();
    expect(state().cart.itemIds).toEqual([]);
  },
);

test.each<[string, Omit<Trouble, 'path'>]>([
  ['was lost', { drop: 'answer' }],
  ['was empty', { empty: true }],
])('finds an order whose response %s, and shows its confirmation', async (_, trouble) => {
  await openCheckout();
  troubleAt('orders/*', { method: 'POST', ...trouble });
  // The cart is disturbed as well, so the app has to find the order even though its search also
  // meets a failure.
  troubleAt('cart', { drop: 'request' });
  await choose(CARD);
  await pay();
  await screen.findByText('Thank you');
  const [placed] = ownOrders();
  expect(newOrders()).toBe(1);
  // The response never arrived in a usable form, so these details must come from a later search.
  // toMatchObject compares the length of arrays too, so there must be exactly two items.
  expect(state().orders.orderConfirmation).toMatchObject({
    number: placed?.number,
    items: [{ quantity: 1 }, { quantity: 1 }],
    pickUpLocations: ['098'],
    prices: { totals: { grand: placed?.cart.orderTotal } },
  });
});

test('tells the service what the shopper has agreed to, and which warning was shown', async () => {
  await openCheckout();
  const employee = AccountModel({ employeeNumber: '7', employeeStore: '098' });
  // Puts the employee's account into the store without a request, as if it had just been loaded.
  act(() => void app.store.dispatch(getAccountInfo.fulfilled(employee, '', undefined, {})));
  // The state in the shipping address is what calls for the warning. It is set on the server, so
  // the cart has to be loaded again before the page can show it.
  Object.assign(ownCart(), { shippingAddress: { ...ownCart().billingAddress, stateCode: 'CA' } });
  await act(() => app.store.dispatch(getCart()));
  await act(async () => screen.getByRole('checkbox').click());
  await choose(CARD);
  // The spy starts after the sheet has opened, so it records only what the payment itself sends.
  const sent = vi.spyOn(httpClient, 'request');
  await pay();
  await screen.findByText('Thank you');
  expect(sent.mock.calls.find(([{ url }]) => url?.includes('orders/'))?.[0].data).toMatchObject({
    emailOptIn: false,
    employeePurchaseAgreement: true,
    showedProp65Warning: true,
  });
});

test('places no order after a refused payment, and lets the shopper try again', async () => {
  await openCheckout();
  await choose('New card that is refused');
  await pay();
  // A refusal must also release the page. Otherwise the second attempt below couldn't begin.
  await isFree();
  expect(selectError(state(), 'submitOrder')).toMatch(/issue with payment/);
  expect(newOrders()).toBe(0);

  await choose(CARD);
  await pay();
  await screen.findByText('Thank you');
  expect(newOrders()).toBe(1);
});

test('shows the current cart if another device changes it while the order is refused', async () => {
  await openCheckout();
  // This is the sandbox's own array, not a copy. The pop below changes the server's cart, and the
  // comparison at the end sees what is left.
  const { items } = ownCart();
  await choose('New card that is refused');
  troubleAt('orders/*', {
    method: 'POST',
    // The answer passes through unchanged. The function is only used to remove an item at the
    // moment when the refusal is on its way, after the last check of the order.
    rewrite(answer) {
      items.pop();
      return answer;
    },
  });
  await pay();
  await isFree();
  expect(state().cart.itemIds).toEqual(items.map(({ itemId }) => itemId));
  expect(selectError(state(), 'submitOrder')).toMatch(/issue with payment/);
});

const GIFT_CARD = { giftCardNumber: '6006490000000000025', giftCardPin: '1025' };
/**
 * Changes the balance on the server alone, as if the card had been used in another place.
 */
function setBalance(balance: number) {
  const card = giftCards(sandbox().world).get(GIFT_CARD.giftCardNumber);
  if (card) card.balance = balance;
}
/**
 * Each line becomes 10 dearer. The ready cart has two single items, so its goods cost 20 more
 * before tax, while the store still has the old prices.
 */
function raisePrices() {
  for (const line of ownCart().items) line.unitPrice += 10;
}
/**
 * No price is touched, so the app must compare more than the total to notice this.
 */
const changeRecipient = () =>
  Object.assign(ownCart(), { shippingAddress: { ...ownCart().billingAddress, firstName: 'Lee' } });

test.each<[string, string, () => unknown]>([
  ['prices rise', CARD, raisePrices],
  ['prices rise', 'My PayPal account', raisePrices],
  [
    'prices rise, and the app reloads the cart behind the sheet',
    CARD,
    async () => {
      // After this reload the store already has the new prices, so it would agree with the next
      // answer. The change is found only because CheckoutPayment compares with the order that it
      // kept when the sheet opened.
      raisePrices();
      await app.store.dispatch(getCart());
    },
  ],
  [
    'prices rise, and the new total can’t be loaded',
    CARD,
    () => {
      // A status of 400 isn't taken for a missing cart, so readOrder doesn't load a new one. The
      // payment fails with the general message, which is why the test accepts two different texts.
      raisePrices();
      troubleAt('cart/*/with-taxes', { status: 400 });
    },
  ],
  ['a gift card is spent elsewhere', CARD, () => setBalance(0)],
  ['the recipient changes', CARD, changeRecipient],
  ['the recipient changes', 'My PayPal account', changeRecipient],
])(
  'refuses payment if the order isn’t the one that was shown: %s, %s',
  async (_, method, change) => {
    await openCheckout();
    // The balance is set before the card is added, so that it pays for part of the order. Setting
    // it to 0 later then changes what is left to pay.
    setBalance(50);
    await act(() => app.store.dispatch(addGiftCardToCart(GIFT_CARD)));
    await choose(method);
    await act(async () => change());
    await pay();
    await isFree();
    expect(selectToast(state())?.message).toMatch(/order has changed|went wrong/);
    expect(newOrders()).toBe(0);

    // Brings the store up to date, so that the sheet opens with the order as the server has it.
    // The second payment then has nothing to refuse.
    await act(() => app.store.dispatch(getCart()));
    // The shopper looks at the order.
    vi.setSystemTime(Date.now() + 2_000);
    await choose(method);
    const shown = screen.getByText(/^Pay \$/).textContent;
    await pay();
    await screen.findByText('Thank you');
    // The gift card may be among the payments too. The last one is what the chosen method was
    // charged, and it must equal the amount on the button.
    expect(shown).toBe(`Pay $${ownOrders()[0]?.payments.at(-1)?.amount.toFixed(2)}`);
  },
);

test('the shopper can pay two seconds after a change was shown, even if they have tapped meanwhile', async () => {
  await openCheckout();
  await choose(CARD);
  changeRecipient();
  await pay();
  await isFree();
  // The first tap comes right after the notice and the second about 1,000 ms later, both under the
  // limit of 2,000 ms. After the loop at least 2,000 ms have passed, so the sheet opens. This
  // works because a refused tap shows the change again with its original time. Starting anew at
  // each tap would keep the shopper waiting.
  for (let second = 0; second < 2; second += 1) {
    await press('Choose payment');
    expect(queryPaymentSheet()).toBeNull();
    expect(selectToast(state())?.message).toMatch(/^Your order has changed/);
    vi.setSystemTime(Date.now() + 1_000);
  }
  await choose(CARD);
  await pay();
  await screen.findByText('Thank you');
});

test.each<[string, boolean, { method?: string; change?: () => unknown; isPlaced?: boolean }]>([
  ['hasn’t seen that the card was refused', true, { method: 'New card that is refused' }],
  ['hasn’t seen that the order has changed', true, { change: raisePrices }],
  ['hasn’t seen that the order was placed', true, { isPlaced: true }],
  ['has seen that the card was refused', false, { method: 'New card that is refused' }],
  ['has seen that the order was placed', false, { isPlaced: true }],
])(
  'remembers an order for the next start if the shopper %s: %s',
  async (_, isUnseen, { method = CARD, change, isPlaced }) => {
    await openCheckout();
    await choose(method);
    change?.();
    // Stands for an app that is hidden when the outcome arrives. It is set only after the sheet
    // has opened, so it affects just the payment.
    const isCovered = vi.spyOn(AppState, 'isCovered').mockReturnValue(isUnseen);
    await pay();
    await (isPlaced ? screen.findByText('Thank you') : isFree());
    isCovered.mockRestore();
    // Restoring first, as the next start of the app would, shows what was really kept and not just
    // what is in memory.
    await restoreUnfinished();
    expect(allUnfinished('pay for order')).toHaveLength(isUnseen ? 1 : 0);
  },
);

test('remembers an order in doubt for the next start, even if a second attempt was refused', async () => {
  await openCheckout();
  troubleAt('orders/*', { method: 'POST', status: 504 });
  for (const method of [CARD, 'New card that is refused']) {
    // Stands for the shopper's confirmation that they want to order again. Without it, the second
    // attempt would stop because the first is in doubt.
    act(noteOrderAgain);
    await choose(method);
    await pay();
    await isFree();
  }
  expect(selectError(state(), 'submitOrder')).toMatch(/issue with payment/);
  // The refusal concerns the second attempt only. It says nothing about the first, which has to
  // stay remembered.
  expect(allUnfinished('pay for order')).toHaveLength(1);
});

test('doesn’t order if the shopper leaves during the last check and returns minutes later', async () => {
  await openCheckout();
  await choose(CARD);
  const isChecking = troubleAt('cart/*/with-taxes', { overtaken: true });
  await pay();
  // Makes sure that the last check has begun before the clock moves. checkOrder notes the time
  // before it reads the cart, so the two minutes count as time spent checking.
  await isChecking;
  vi.setSystemTime(Date.now() + 120_000);
  clearTrouble(sandbox().world);
  await isFree();
  expect(selectToast(state())?.message).toMatch(/took too long.* Please try again/);
  expect(newOrders()).toBe(0);

  // The earlier failure wasn't a change of the order, so no two seconds have to pass before this
  // tap.
  await choose(CARD);
  await pay();
  await screen.findByText('Thank you');
  expect(newOrders()).toBe(1);
});

test('doesn’t order if the recipient changes while the shopper is at PayPal', async () => {
  await openCheckout();
  await choose('PayPal');
  await pay();
  // Waiting for PayPal's page puts the change after the check that precedes the start of the
  // payment. Only the check on the return can find it.
  await payPalPage();
  changeRecipient();
  await answerAtPayPal('approved');
  await isFree();
  expect(newOrders()).toBe(0);
  expect(selectToast(state())?.message).toMatch(/^Your order has changed/);
});

test('orders after an approval at PayPal, even if the connection is lost for a moment on the return', async () => {
  await openCheckout();
  await choose('PayPal');
  await pay();
  await payPalPage();
  // Set after PayPal's page has opened, so that it meets the check on the return and not an
  // earlier one.
  troubleAt('cart/*/with-taxes', { drop: 'request' });
  await answerAtPayPal('approved');
  await screen.findByText('Thank you');
  expect(newOrders()).toBe(1);
});

test('charges the new total for a card that is added after a price change', async () => {
  await openCheckout();
  raisePrices();
  // The new prices are loaded before the sheet opens, so they are what the shopper sees. No change
  // was announced either, so the sheet opens without a wait.
  await act(() => app.store.dispatch(getCart()));
  await press('Add a card');
  await press(CARD);
  await pay();
  await screen.findByText('Thank you');
  expect(newOrders()).toBe(1);
});

test('doesn’t take the empty cart of another session as proof of an order', async () => {
  await openCheckout();
  const { customerId = '' } = AuthService;
  // The server never receives the order. The new session's cart is empty nonetheless, just as a
  // cart is after an order, and the app must not confuse the two.
  troubleAt('orders/*', { method: 'POST', drop: 'request', delay: 300 });
  await choose(CARD);
  await pay();
  // The session may only be replaced once the order is being sent. Earlier, the check before the
  // order would stop the payment with another message.
  await waitFor(() => expect(app.started).toContain('submitOrder'));
  await act(async () => {
    await AuthService.deleteAuth();
    await authenticateUser();
  });
  await isFree();
  expect(selectToast(state())?.message).toBe(ORDER_IN_DOUBT);
  expect(screen.queryByText('Thank you')).toBeNull();
  expect(ordersOf(sandbox().world, customerId)).toHaveLength(ordersBefore);
});

/** Pays, and ends the session once `moment` has come. */
async function payAsSessionEnds(moment: unknown) {
  const { accessToken = '', refreshToken = '' } = AuthService;
  // The payment isn't awaited yet, because the session has to end while it runs. With nothing to
  // wait for, the tokens are revoked right after the tap.
  const paid = pay();
  await moment;
  // Both tokens have to go. With the refresh token alone, the app could renew the session and
  // carry on.
  for (const token of [accessToken, refreshToken]) revokeToken(sandbox().world, token);
  await paid;
  await isFree();
}

/**
 * The functions run inside the test, after the checkout has opened, because they disturb that
 * test's sandbox. The delay of 300 ms leaves time to end the session before the order is handled.
 */
const MOMENTS: [string, () => unknown][] = [
  ['before the payment', () => {}],
  ['while the order is sent', () => troubleAt('orders/*', { method: 'POST', delay: 300 })],
];

test.each(MOMENTS)('says that nothing was ordered if the session ends %s', async (_, untilThen) => {
  await openCheckout();
  await choose(CARD);
  const { customerId = '' } = AuthService;
  await payAsSessionEnds(untilThen());
  const told = state().toasts.toasts.map(({ message }) => message);
  expect(told.at(-1)).toBe('Your order wasn’t placed, because your session has ended.');
  // Looks beyond the current shopper, since the one who paid is no longer signed in.
  expect(findUnfinishedOfAnyone('pay for order')).toBeUndefined();
  expect(ordersOf(sandbox().world, customerId)).toHaveLength(ordersBefore);
});

/** Begins a second order while the first one is in doubt. The first is placed before the shopper pays. */
async function orderAgain() {
  await openCheckout();
  troubleAt('orders/*', { method: 'POST', status: 504, late: 60_000 });
  await choose(CARD);
  await pay();
  await isFree();
  act(noteOrderAgain);
  // The sheet opens while the first order is still held back. Releasing it afterwards means that
  // the server has the order and the app still counts it as in doubt.
  await choose(CARD);
  clearTrouble(sandbox().world);
  await waitFor(() => expect(newOrders()).toBe(1));
}

test.each(MOMENTS)(
  'says that the first order may have been placed if the session ends during a second attempt, %s',
  async (_, untilThen) => {
    await orderAgain();
    await payAsSessionEnds(untilThen());
    // The second attempt was stopped, but the first did reach the server. Saying that nothing was
    // ordered would be wrong, so checkOrder reports the doubt instead.
    expect(state().toasts.toasts.at(-1)?.message).toBe(ORDER_IN_DOUBT);
  },
);

test.each([CARD, 'My PayPal account'])(
  'hides an order from the next shopper if its response arrives late: %s',
  async (method) => {
    await openCheckout();
    await choose(method);
    const answer = { method: 'POST', overtaken: true };
    troubleAt('orders/*', answer);
    // A card is paid through orders and a saved PayPal account through payment, so both are
    // disturbed and one setup serves both methods.
    troubleAt('payment/*', answer);
    await pay();
    // The order has to exist before the session is replaced. It must also be counted now, as
    // newOrders would look at the next shopper afterwards.
    await waitFor(() => expect(newOrders()).toBe(1));
    await act(async () => {
      await AuthService.deleteAuth();
      await authenticateUser();
    });
    clearTrouble(sandbox().world);
    await isFree();
    expect(screen.queryByText('Thank you')).toBeNull();
    expect(state().orders.orderConfirmation).toBeNull();
  },
);

test('an order still succeeds if its callback throws', async () => {
  await openCheckout();
  const { cartId = '' } = state().cart.cartDetails ?? {};
  const order = await app.store.dispatch(
    submitOrder({
      payload: {
        cartId,
        paymentData: { paymentMethod: { type: 'googlepay' } },
        paymentType: 'googlepay',
        emailOptIn: false,
        employeePurchaseAgreement: false,
        showedProp65Warning: false,
        sessionId: btoa(`app${cartId}`),
      },
      onSuccess: () => {
        throw new Error('The page is gone');
      },
    }),
  );
  // A thunk that throws inside doesn't make dispatch throw, but comes back as rejected. Only this
  // check shows that the order still counts as a success.
  expect(submitOrder.fulfilled.match(order)).toBe(true);
});

/** Makes a choice on PayPal's page. The page reports it twice. */
async function answerAtPayPal(choice: string) {
  // The message names the frame's window as its source, as if PayPal's page had sent it.
  const { contentWindow: source } = await payPalPage();
  // Messages have no origin in happy-dom.
  vi.stubGlobal('origin', '');
  const data = `quorvel://payment?redirectResult=${choice}`;
  await act(async () => {
    // The repetition checks that a second return neither places another order nor shows an error.
    for (let told = 0; told < 2; told += 1) {
      window.dispatchEvent(new MessageEvent('message', { data, source }));
    }
  });
}

test.each([
  ['approved', 1, undefined],
  ['pending', 1, undefined],
  ['cancelled', 0, undefined],
  ['refused', 0, 'Payment was refused. Please try a different payment method.'],
])('handles a PayPal payment that is %s', async (choice, orders, told) => {
  await openCheckout();
  await choose('PayPal');
  await pay();
  // The first answer leads back to PayPal. The second can only be used because
  // handleAdditionalDetails puts the session back before it redirects.
  await answerAtPayPal('unconfirmed');
  // While this text is shown, the first answer is still being handled, and a second one would come
  // too early.
  await waitFor(() => expect(screen.queryByText('One moment…')).toBeNull());
  await answerAtPayPal(choice);
  if (orders) await screen.findByText('Thank you');
  else await isFree();
  expect(newOrders()).toBe(orders);
  expect(selectToast(state())?.message).toBe(told);
  expect(allUnfinished('pay for order')).toEqual([]);
  // A pending payment counts as placed but brings no order with it, so the confirmation has no
  // number.
  const number = choice === 'approved' ? ownOrders()[0]?.number : undefined;
  expect(state().orders.orderConfirmation?.number).toBe(number);
});

test.each([
  [CARD, 'orders/*'],
  ['My PayPal account', 'payment/*'],
  ['PayPal', 'payment/*/finalize-paypal'],
])(
  'only repeats an order that may have been placed after the shopper has confirmed: %s',
  async (method, path) => {
    await openCheckout();
    const order = async () => {
      await choose(method);
      await pay();
      // Only this method opens PayPal's page. A saved account is charged without leaving the
      // sheet.
      if (method === 'PayPal') await answerAtPayPal('approved');
    };
    troubleAt(path, { method: 'POST', status: 504 });
    await order();
    await isFree();
    expect(selectOrderInDoubt(state())).not.toBeNull();

    // Without a confirmation, nothing is sent, even if the shopper switches to another method.
    await choose(CARD);
    await pay();
    await isFree();
    expect(newOrders()).toBe(0);

    act(noteOrderAgain);
    await order();
    await screen.findByText('Thank you');
    expect(selectOrderInDoubt(state())).toBeNull();
    expect(newOrders()).toBe(1);
  },
);

test('shows no error if the first order is found while the shopper orders again', async () => {
  await orderAgain();
  // Holds the last check open, so that the first order can be found while the second attempt is
  // waiting. checkOrder then sees that the doubt is gone and cancels without a message.
  troubleAt('cart/*/with-taxes', { late: 60_000 });
  await pay();
  await act(() => app.store.dispatch(findOrder()));
  clearTrouble(sandbox().world);
  await isFree();
  expect(selectToast(state())).toBeNull();
  expect(state().orders.orderConfirmation?.number).toBe(ownOrders()[0]?.number);
  // The one order is the first. The second attempt must not add another.
  expect(newOrders()).toBe(1);
});

test('a saved PayPal account pays at once, and clears the error of a refused card', async () => {
  await openCheckout();
  await choose('New card that is refused');
  await pay();
  await isFree();
  expect(selectError(state(), 'submitOrder')).toBeTruthy();

  await choose('My PayPal account');
  await pay();
  await screen.findByText('Thank you');
  expect(state().orders.orderConfirmation?.number).toBe(ownOrders()[0]?.number);
  expect(selectError(state(), 'submitOrder')).toBeNull();
});

test('shows an error, not a confirmation, if a saved PayPal account is refused', async () => {
  await openCheckout();
  // The request itself succeeds and only the result code is a refusal. With neither a redirect nor
  // an authorised code, initiatePayment fails and puts the code at the end of its message.
  troubleAt('payment/*', { status: 200, body: { resultCode: 'Refused' } });
  await choose('My PayPal account');
  await pay();
  await isFree();
  expect(selectToast(state())?.message).toMatch(/Refused$/);
});

test.each([
  ['Authorized', 'My PayPal account', 'initiate-paypal'],
  ['Received', 'PayPal', 'finalize-paypal'],
])('also confirms an order whose payment is "%s"', async (resultCode, method, step) => {
  await openCheckout();
  // Replaces only the result code and keeps the rest of the sandbox's real answer.
  troubleAt(`payment/*/${step}`, { rewrite: (answer) => ({ ...Object(answer), resultCode }) });
  await choose(method);
  await pay();
  if (method === 'PayPal') await answerAtPayPal('pending');
  await screen.findByText('Thank you');
});

test('places no order if the sheet is closed before or during PayPal, and allows another payment', async () => {
  await openCheckout();
  await choose('PayPal');
  // Holds back the start of the payment, so that the sheet is closed before PayPal's address
  // arrives. The late answer must not open it again.
  troubleAt('payment/*', { late: 60_000 });
  await pay();
  await press('Cancel');
  clearTrouble(sandbox().world);
  await isFree();
  expect(queryPaymentSheet()).toBeNull();

  await choose('PayPal');
  await pay();
  await payPalPage();
  await press('Cancel');
  await isFree();
  expect(newOrders()).toBe(0);

  await choose(CARD);
  await pay();
  await screen.findByText('Thank you');
  expect(newOrders()).toBe(1);
});

/**
 * The second address begins with a known one, so comparing the beginnings would accept it. Its
 * origin comes from the part after the @, which is why isValidRedirectOrigin compares parsed
 * origins.
 */
const FOREIGN = 'https://paypal.example.test/approve';
/** What looks like a known address is only a user name. */
const LOOKALIKE = `${PAYMENT_REDIRECT_ORIGINS[0]}@paypal.example.test/approve`;

test.each([
  ['another site', 'initiate-paypal', FOREIGN],
  ['an address that begins like a known one', 'initiate-paypal', LOOKALIKE],
  ['another site after the approval', 'finalize-paypal', FOREIGN],
])('only follows PayPal redirects to known payment services, not to %s', async (_, step, url) => {
  await openCheckout();
  // The answer holds nothing but the redirect. The last row sends it after the approval, because
  // that step can redirect as well and needs the same check.
  troubleAt(`payment/*/${step}`, { status: 200, body: { action: { url } } });
  await choose('PayPal');
  await pay();
  if (step === 'finalize-paypal') await answerAtPayPal('approved');
  await isFree();
  expect(selectToast(state())?.message).toBe('Invalid PayPal redirect URL');
  expect(queryPaymentSheet()).toBeNull();
});

test('joins the fraud screening of the order with the current session', async () => {
  // As if the session had expired while the shopper was at the cart.
  troubleAt('security/signifyd/*', { status: 401 });
  await openCheckout();
  // The new token changes the key of the web view, so React creates it again and it loads with the
  // new session. Otherwise the failed first load would remain.
  await act(renewSession);
  // Reads the cart and the customer anew at each try, so the same check also serves after another
  // customer has signed in.
  const isJoined = () => {
    const { cartId = '' } = state().cart.cartDetails ?? {};
    const joined = joinedScreenings(sandbox().world).get(screeningId(cartId));
    return expect(joined).toBe(AuthService.customerId);
  };
  await waitFor(isJoined);
  await act(async () => {
    await signIn(CUSTOMERS.new);
    await app.store.dispatch(getCart());
  });
  await waitFor(isJoined);
});

test('keeps cards, PINs and tokens out of logs, addresses and the saved state', async () => {
  await openCheckout();
  // The first PIN is wrong and the second is right, so a failed attempt is covered as well as a
  // successful one.
  for (const giftCardPin of ['8642', GIFT_CARD.giftCardPin]) {
    await act(() => app.store.dispatch(addGiftCardToCart({ ...GIFT_CARD, giftCardPin })));
  }
  // Failures are provoked on purpose, because a log of a failed request could include what was
  // sent.
  troubleAt('orders/*', { method: 'POST', drop: 'answer' });
  troubleAt('payment/*', { method: 'POST', drop: 'request' });
  for (const method of ['New card that is refused', 'My PayPal account', CARD]) {
    act(noteOrderAgain);
    await choose(method);
    await pay();
    await act(app.rest);
  }
  await screen.findByText('Thank you');

  const kept = logged() + JSON.stringify(app.saved()) + window.location.href;
  // Shows that something was recorded at all. With empty logs, the checks below would pass without
  // proving anything.
  expect(kept).toContain('"purchase"');
  const payPal = savedPaymentsOf(sandbox().world, AuthService.customerId ?? '').at(-1);
  for (const secret of [
    '4000000000000002',
    'test_737',
    GIFT_CARD.giftCardNumber,
    '8642',
    'Larkspur',
    payPal?.id,
    payPal?.payPalData?.paymentMethodToken,
    AuthService.accessToken,
    AuthService.refreshToken,
    AuthService.customerKey,
  ]) {
    // A secret that is missing would make the next check meaningless, so each must have a value.
    expect(secret).toBeTruthy();
    expect(kept).not.toContain(secret);
  }
});
