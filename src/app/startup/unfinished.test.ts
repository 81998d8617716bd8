/*
 * Ends the app in the middle of sign-outs, account deletions, password changes and payments, and
 * checks what the next start makes of it. A test usually captures the phone's storage at a chosen
 * moment, lets the action run to its end on the sandbox server, and then calls `restart` with the
 * captured storage. The server therefore knows more than the phone, as after a real crash.
 * `restart` replaces the shared `app`, so state must be read from it afterwards. The outcome shows
 * in the session, the Keychain, the store or an alert in the document.
 */
import { screen } from '@testing-library/react';
import { afterEach, beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { accountNewPassword } from '@/api/account/newPassword';
import { authenticateUser } from '@/api/auth/authenticateUser';
import { authDeleteCustomer, authLogoutCustomer, emailAuthCustomer } from '@/api/auth/operations';
import { AuthService } from '@/api/session/AuthService';
import { Keychain } from '@/api/session/Keychain';
import { restoreUnfinished } from '@/api/session/unfinished';
import { LocalStore } from '@/core/config/storageKeys';
import { PAYMENT_RETURN_URL } from '@/core/links/schemes';
import { selectToast } from '@/core/messages/toasts';
import { deleteAccount } from '@/features/account/deleteAccount';
import { getCart } from '@/features/cart/operations';
import { restoreFilledCarts } from '@/features/cart/takeover/filledCarts';
import { handleAdditionalDetails } from '@/features/checkout/payment/payPal';
import { processPayment } from '@/features/checkout/payment/processPayment';
import { selectShownOrder } from '@/features/checkout/preview/shownOrder';
import { restoreOrdersInDoubt } from '@/features/orders/placing/ordersInDoubt';
import { AppState } from '@/platform/appState';
import { testApp } from '@/testing/app';
import { fillReadyCart } from '@/testing/readyCart';
import { testSandbox } from '@/testing/sandbox';
import {
  CUSTOMERS,
  type Restart,
  signIn,
  simulateRestart,
  storedAfterEachStep,
  storedWhenSending,
} from '@/testing/session';
import { shortenWaits } from '@/testing/shortWaits';
import { accounts, PASSWORD } from '../../../sandbox/accounts';
import { cartOf, carts } from '../../../sandbox/cart/cart';
import { addProduct } from '../../../sandbox/cart/changes';
import { catalogue } from '../../../sandbox/catalogue/catalogue';
import { readToken, revokeToken } from '../../../sandbox/http/tokens';
import type { Trouble } from '../../../sandbox/http/trouble';
import { ordersOf } from '../../../sandbox/orders/orders';
import { postPersistActions } from './postPersistActions';

shortenWaits();
const sandbox = testSandbox();
let app: ReturnType<typeof testApp>;

beforeEach(async () => {
  // The sandbox's accounts and carts outlast a test, and several tests change the password, so
  // both are reset before signing in.
  for (const account of accounts(sandbox().world).values()) account.password = PASSWORD;
  carts(sandbox().world).clear();
  await AuthService.deleteAuth();
  await Keychain.clear();
  // Runs after the Keychain has been cleared. Reading the empty storage replaces what these
  // modules still remember from the previous test.
  await Promise.all([restoreOrdersInDoubt(), restoreUnfinished()]);
  app = testApp();
  await signIn();
  await app.rest();
});

// Alerts are added to the document itself, so one left open would be found by the next test.
afterEach(() => document.body.replaceChildren());

/** Starts the app with what the phone had stored. */
async function restart(stored?: Restart['stored']) {
  // These modules keep their state outside the store. They have to be loaded again before
  // `postPersistActions`, which acts on what they remember.
  const restore = [AuthService.init, restoreFilledCarts, restoreOrdersInDoubt, restoreUnfinished];
  await simulateRestart({ stored, load: () => Promise.all(restore.map((load) => load())) });
  app = testApp();
  await postPersistActions();
  await app.rest();
}

const shownLines = () => app.store.getState().cart.itemIds;

// The last column tells whether the server has ended the session after the restart. Two lost
// requests are used up by the sign-out itself, so the one sent at the next start arrives. Nine
// outlast that start too, yet the phone must still leave the customer's session.
test.each<[string, Trouble[], boolean]>([
  ['the server has ended the session', [], true],
  ['the request was lost', [{ path: '/v5/auth/logout', drop: 'request', times: 2 }], true],
  ['there is still no connection', [{ path: '/v5/auth/logout', drop: 'request', times: 9 }], false],
])('finishes a sign-out during which the app was closed when %s', async (_, troubles, isTold) => {
  const { id: sku } = catalogue(sandbox().world).named('Oakhollow Rocker Chair');
  addProduct(sandbox().world, AuthService.customerId ?? '', { sku, quantity: 2 });
  await app.store.dispatch(getCart());
  // Read before the sign-out, after which `AuthService` no longer holds the customer's token and
  // ID.
  const { refreshToken = '', customerId = '' } = AuthService;
  for (const trouble of troubles) sandbox().trouble(trouble);
  // Has to be set up before the sign-out is dispatched, because it captures the storage at the
  // moment the request goes out.
  const stored = storedWhenSending('auth/logout');
  await app.store.dispatch(authLogoutCustomer());
  await app.rest();

  await restart(stored);
  expect(AuthService.isGuest).toBe(true);
  expect(shownLines()).toEqual([]);
  expect(readToken(sandbox().world, 'refresh', refreshToken) === undefined).toBe(isTold);
  // The sign-out empties the cart on the phone, not the customer's cart on the server. Its one
  // line, with a quantity of 2, shows again after the next sign-in.
  expect(cartOf(sandbox().world, customerId).items).toHaveLength(1);
  await restart();
  await signIn();
  await app.rest();
  expect(shownLines()).toHaveLength(1);
});

test('deletes a deleted customer’s data from the phone, whenever the app is closed', async () => {
  await signIn('parker.poole@quorvel.example');
  await app.rest();
  await Keychain.setItem(LocalStore.Credentials, 'parker’s');
  // Collects the stored state after each change to it, so that the loop below can restart the app
  // from every intermediate point.
  const steps = await storedAfterEachStep(async () => {
    // The callback doesn't wait for the sign-out that it starts, so `app.rest()` has to, or the
    // last steps would be missed.
    const leave = () => void app.store.dispatch(authDeleteCustomer());
    await app.store.dispatch(deleteAccount({ onSuccess: leave }));
    await app.rest();
  });
  // Without enough captured steps the loop would prove little, and with none the test would pass
  // without checking anything.
  expect(steps.length).toBeGreaterThan(5);
  for (const stored of steps) {
    await restart(stored);
    expect(AuthService.isGuest).toBe(true);
    expect(await Keychain.getItem(LocalStore.Credentials)).toBeNull();
    expect(await Keychain.getItem(LocalStore.LastCustomerId)).toBeNull();
    // The record of unfinished actions may remain, but it mustn't name the deleted customer.
    expect(await Keychain.getItem(LocalStore.Unfinished)).not.toContain('parker');
  }
});

test('ends the customer’s session, whenever the app is closed during a sign-out', async () => {
  const steps = await storedAfterEachStep(async () => {
    await app.store.dispatch(authLogoutCustomer());
    await app.rest();
  });
  expect(steps.length).toBeGreaterThan(5);
  for (const stored of steps) {
    await restart(stored);
    expect(AuthService.isGuest).toBe(true);
    // If this entry stayed, a later start would end a session that the shopper had opened in the
    // meantime.
    expect(await Keychain.getItem(LocalStore.Unfinished)).not.toContain('sign out');
    expect(app.store.getState().toasts.toasts).toEqual([]);
  }
});

test('keeps the customer signed in if the app is closed while it stores a renewed session', async () => {
  // Takes the first step, when one change has been stored and the rest of the renewed session may
  // still be missing.
  const [stored] = await storedAfterEachStep(async () => {
    await authenticateUser();
    // Waits until the phone has stored everything.
    await Keychain.getItem(LocalStore.RefreshToken);
  });
  await restart(stored);
  expect(AuthService.isCustomer).toBe(true);
});

// The last column is the password expected in the Keychain. It also selects the restart: null
// starts from the storage captured during the change, "the old one" from the storage after the
// refusal.
test.each([
  ['is closed during the change', PASSWORD, null],
  ['restarts after a refused change', 'wrong', 'the old one'],
])(
  'never keeps an outdated password for fingerprint sign-in when the app %s',
  async (_, currentPassword, kept) => {
    await Keychain.setItem(LocalStore.Credentials, 'the old one');
    const stored = storedWhenSending('account/password');
    await app.store.dispatch(accountNewPassword({ currentPassword, newPassword: 'Gipfel-9-auf' }));
    await restart(kept ? undefined : stored);
    expect(AuthService.isCustomer).toBe(true);
    // While the change is open, the old password may already be invalid, so it is removed. After a
    // refusal it still holds and stays.
    expect(await Keychain.getItem(LocalStore.Credentials)).toBe(kept);
  },
);

test('keeps a password that was stored for fingerprint sign-in after a change in doubt', async () => {
  // The change reaches the server and its answer is lost. As signing in fails as well, the app
  // can't find out which password holds, which is what the toast says.
  sandbox().trouble({ path: '/v5/account/password', drop: 'answer' });
  sandbox().trouble({ path: '/v5/auth/login', status: 503, times: 4 });
  const password = 'Gipfel-9-auf';
  // Not awaited, because the test goes on as soon as the toast appears.
  app.store.dispatch(accountNewPassword({ currentPassword: PASSWORD, newPassword: password }));
  await vi.waitFor(() =>
    expect(selectToast(app.store.getState())?.message).toContain('can’t tell'),
  );
  sandbox().clearTrouble();
  await app.store.dispatch(authLogoutCustomer());
  // With `useBioAuth`, this sign-in stores the new password. The restart mustn't delete it on
  // account of the earlier change in doubt.
  const payload = { email: CUSTOMERS.cardHolder, password, useBioAuth: true };
  await app.store.dispatch(emailAuthCustomer({ payload })).unwrap();
  await restart();
  expect(await Keychain.getItem(LocalStore.Credentials)).toContain(password);
});

test('forgets a stored password if it was changed after the customer had left', async () => {
  await Keychain.setItem(LocalStore.Credentials, 'the old one');
  sandbox().trouble({ path: '/v5/account/password', overtaken: true });
  const change = app.store.dispatch(
    accountNewPassword({ currentPassword: PASSWORD, newPassword: 'Gipfel-9-auf' }),
  );
  // Waits until the server has the new password, so that the customer signs out after the change
  // has taken effect but before the phone has dealt with it.
  await vi.waitFor(() =>
    expect(accounts(sandbox().world).get('casey.cardwell')?.password).not.toBe(PASSWORD),
  );
  await app.store.dispatch(authLogoutCustomer());
  sandbox().clearTrouble();
  await change;
  // The stored password is outdated even though the customer has left, so the end of the change
  // still has to remove it.
  expect(await Keychain.getItem(LocalStore.Credentials)).toBeNull();
});

test.each([true, false])(
  'finishes a sign-out that has failed only if the shopper hasn’t seen that: %s',
  async (isUnseen) => {
    // Stands for whether something covers the app when the sign-out fails. A shopper who saw the
    // failure stays signed in and can decide again; otherwise the next start finishes the
    // sign-out.
    const isCovered = vi.spyOn(AppState, 'isCovered').mockReturnValue(isUnseen);
    sandbox().trouble({ path: '/v5/auth/logout', status: 500, times: 2 });
    await app.store.dispatch(authLogoutCustomer());
    await app.rest();
    isCovered.mockRestore();
    await restart();
    expect(AuthService.isGuest).toBe(isUnseen);
  },
);

const AGREEMENTS = { employeePurchaseAgreement: false, showedProp65Warning: false };

/** Starts a payment that continues at PayPal. */
async function goToPayPal() {
  // Fills the cart on the server. `getCart` then brings it into the store, where
  // `selectShownOrder` needs it.
  fillReadyCart(sandbox().world, AuthService.customerId ?? '');
  await app.store.dispatch(getCart());
  const payment = {
    data: { paymentMethod: { type: 'paypal' }, returnUrl: PAYMENT_RETURN_URL },
    shown: selectShownOrder(app.store.getState()),
    agreements: AGREEMENTS,
  };
  expect(await app.store.dispatch(processPayment(payment))).toMatchObject({ status: 'redirected' });
}

/**
 * Returns from PayPal with an approved payment, which continues the checkout that `goToPayPal`
 * left open.
 */
const comeBack = () =>
  app.store.dispatch(handleAdditionalDetails({ details: { redirectResult: 'approved' } }));
const orders = () => ordersOf(sandbox().world, AuthService.customerId ?? '').length;

test.each([
  ['while the order was checked', () => storedWhenSending('with-taxes')],
  ['while the shopper was at PayPal', () => undefined],
])('mentions the order once if the app was closed %s', async (_, whenClosed) => {
  // The table holds functions because capturing has to begin inside the test, before the payment
  // starts. With undefined, the restart uses what is stored once the shopper is at PayPal.
  const stored = whenClosed();
  await goToPayPal();
  const before = orders();
  await restart(stored);
  expect(screen.getByRole('alertdialog').textContent).toContain('what became of your order');
  // The restart may mention the order but mustn't place it.
  expect(orders()).toBe(before);
  document.body.replaceChildren();
  await restart();
  expect(screen.queryByRole('alertdialog')).toBeNull();
});

test('mentions a guest’s order even if the session has expired since', async () => {
  // Swaps the customer from `beforeEach` for a guest, whose refresh token is then revoked. The
  // next start can't renew that session, and the order must be mentioned all the same.
  await AuthService.deleteAuth();
  await authenticateUser();
  await goToPayPal();
  revokeToken(sandbox().world, AuthService.refreshToken ?? '');
  await restart();
  expect(screen.getByRole('alertdialog').textContent).toContain('what became of your order');
});

const A_MINUTE = 60_000;
const AN_HOUR = 3_600_000;
const TWO_DAYS = 172_800_000;

// After a minute, a lost order is still in doubt. After an hour, it no longer is, and the shopper
// is asked to check. After two days, even a placed order isn't reported as found, so both cases
// end in the alert.
test.each<[string, string, number, { isFound?: boolean; isInDoubt?: boolean }]>([
  ['placed', 'a minute', A_MINUTE, { isFound: true }],
  ['lost', 'a minute', A_MINUTE, { isInDoubt: true }],
  ['placed', 'an hour', AN_HOUR, { isFound: true }],
  ['lost', 'an hour', AN_HOUR, {}],
  ['placed', 'two days', TWO_DAYS, {}],
  ['lost', 'two days', TWO_DAYS, {}],
])(
  'says only what is certain if an order was sent and %s, and the app is opened after %s',
  async (fate, _, delay, { isFound = false, isInDoubt = false }) => {
    const cart = fillReadyCart(sandbox().world, AuthService.customerId ?? '');
    cart.giftCards = [{ id: 'card', number: '6006490000000000041' }];
    await app.store.dispatch(getCart());
    // The order's path contains the cart's ID, so this captures the storage just as the order is
    // sent.
    const stored = storedWhenSending(`orders/${app.store.getState().cart.cartDetails?.cartId}`);
    // Drops the POST alone, so that requests that look for the order are still answered.
    if (fate === 'lost')
      sandbox().trouble({ path: '/v5/orders/*', method: 'POST', drop: 'request' });
    await app.store.dispatch(
      processPayment({ shown: selectShownOrder(app.store.getState()), agreements: AGREEMENTS }),
    );
    // Fakes the clock but no timers, so that requests and `waitFor` go on as usual while the app
    // believes that time has passed.
    vi.useFakeTimers({ toFake: ['Date'] });
    onTestFinished(() => void vi.useRealTimers());
    vi.setSystemTime(Date.now() + delay);
    await restart(stored);
    await vi.waitFor(() => expect(app.store.getState().orderInDoubt.isFound).toBe(isFound));
    expect(app.store.getState().orderInDoubt.orders).toHaveLength(isInDoubt ? 1 : 0);
    const alert = screen.queryByRole('alertdialog')?.textContent ?? '';
    // Exactly one of three outcomes is expected: the order is found, it is in doubt, or the alert
    // appears. A lost order after an hour is neither found nor in doubt, so the alert must show.
    expect(alert.includes('what became of your order')).toBe(!isFound && !isInDoubt);
  },
);

test('shows the order if the app was closed while it was being placed after the return from PayPal', async () => {
  await goToPayPal();
  const before = orders();
  const stored = storedWhenSending('finalize-paypal');
  // Runs to its end on the server, so the order exists although the captured storage knows only
  // that it was being sent.
  await comeBack();
  await restart(stored);
  await vi.waitFor(() => expect(app.store.getState().orderInDoubt.isFound).toBe(true));
  expect(screen.queryByRole('alertdialog')).toBeNull();
  // One order more than before: the restart found the order and didn't place a second one.
  expect(orders()).toBe(before + 1);

  // The phone ends the app again before the confirmation has opened.
  await restart();
  expect(screen.getByRole('alertdialog').textContent).toContain('what became of your order');
});

test.each<[string, string, () => Restart['stored']]>([
  ['while it is being sent', PASSWORD, () => storedWhenSending('account/password')],
  ['while the account reloads', PASSWORD, () => storedWhenSending('/account')],
  ['before the shopper sees that it was saved', PASSWORD, () => undefined],
  ['before the shopper sees that it was refused', 'wrong', () => undefined],
])(
  'mentions a new password once if the phone ends the app %s',
  async (_, currentPassword, whenClosed) => {
    const stored = whenClosed();
    // Without captured storage, the change runs to its end while the app counts as covered, so the
    // shopper misses the result. With captured storage, the interruption alone is tested.
    const isCovered = vi.spyOn(AppState, 'isCovered').mockReturnValue(!stored);
    const form = { currentPassword, newPassword: 'Gipfel-9-auf' };
    await app.store.dispatch(accountNewPassword(form));
    isCovered.mockRestore();
    await restart(stored);
    expect(screen.getByRole('alertdialog').textContent).toContain(
      'what became of your new password',
    );
    // Removes the first alert, so that the query below can find only one opened by the second
    // restart.
    document.body.replaceChildren();
    await restart();
    expect(screen.queryByRole('alertdialog')).toBeNull();
  },
);
