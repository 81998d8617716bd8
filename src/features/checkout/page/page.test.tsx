/*
 * Runs the checkout screen against a sandbox server, from a complete guest cart to the preview, an
 * order or the return to the cart. `openCheckout` fills the cart on the server, loads it into the
 * store and opens the page; `preview` and `submit` press a button and wait for the app to come to
 * rest. Tests play another device by changing the sandbox's cart directly, which the app only
 * notices at its next load. `trouble` makes chosen requests fail, lag or answer oddly. The
 * customer id is read anew for each use, because signing in or renewing the session changes it.
 */
import { useRoute } from '@react-navigation/native';
import { act, screen, waitFor, within } from '@testing-library/react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { getAddresses } from '@/api/addresses/operations';
import { AuthService } from '@/api/session/AuthService';
import { renewSession } from '@/api/session/renewSession';
import {
  clearAllToasts,
  selectToast,
  selectToastShownSince,
  successToast,
} from '@/core/messages/toasts';
import { updateCartEmailAddress } from '@/features/cart/addresses/operations';
import { getCart } from '@/features/cart/operations';
import { startCheckout } from '@/features/cart/startCheckout';
import { submitOrder } from '@/features/orders/placing/operations';
import { newGuest } from '@/testing/guest';
import { fillReadyCart } from '@/testing/readyCart';
import { testSandbox } from '@/testing/sandbox';
import { drawScreens, navigation } from '@/testing/screens';
import { CUSTOMERS, signIn } from '@/testing/session';
import { type Cart, cartOf, carts } from '../../../../sandbox/cart/cart';
import { catalogue } from '../../../../sandbox/catalogue/catalogue';
import { revokeToken } from '../../../../sandbox/http/tokens';
import { ordersOf } from '../../../../sandbox/orders/orders';
import { screeningId } from '../../../../sandbox/payment/screening';
import { CheckoutScreen } from './CheckoutScreen';

const sandbox = testSandbox();
let app: Awaited<ReturnType<typeof newGuest>>;

beforeEach(async () => {
  // Emptied so that `fixes` finds only the events of the current test.
  globalThis.__reports = [];
  app = await newGuest(sandbox().world);
});

// Some tests move the clock, which would otherwise stay moved for those that follow.
afterEach(() => {
  vi.useRealTimers();
});

const AGREEMENTS = {
  emailOptIn: false,
  employeePurchaseAgreement: false,
  showedProp65Warning: false,
};

/**
 * Takes the place of the screens around the checkout, for which only the route matters.
 */
const Opened = () => <>{useRoute().name}</>;

/** Opens the checkout of a guest whose cart is complete, except for `changes`. */
async function openCheckout(changes: Partial<Cart> = {}) {
  // Assigned over the complete cart, so a value of `undefined` takes a field away: `{ email:
  // undefined }` gives a cart that lacks only the email address.
  Object.assign(fillReadyCart(sandbox().world, AuthService.customerId ?? ''), changes);
  await app.store.dispatch(getCart());
  drawScreens(app.store, {
    Cart: Opened,
    Checkout: CheckoutScreen,
    'Customer Shipping Address Screen': Opened,
    'Customer Billing Address Screen': Opened,
    'Email Address Screen': Opened,
  });
  act(() => navigation.navigate('Checkout'));
}

/**
 * Rests first, because the button is disabled while cart actions are pending and a click would
 * then do nothing.
 */
async function preview() {
  await act(app.rest);
  // The button only becomes clickable a moment after it is drawn as enabled.
  await act(async () => {});
  await act(async () => screen.getByRole('button', { name: 'Preview Order' }).click());
  await act(app.rest);
}
const toast = () => selectToast(app.store.getState());
const openScreen = () => navigation.getCurrentRoute()?.name;
/**
 * Lists the names of the fixes whose shortcut was used, in order; other events are dropped.
 */
const fixes = () =>
  globalThis.__reports?.flatMap(({ details: [event, parameters] }) =>
    event === 'error_toast_fix' ? [(parameters as { error: string }).error] : [],
  );

// In the first two cases the email address is missing too. The shortcut goes by the order of the
// list of fixes, where both addresses come before the email.
test.each<[string, Partial<Cart>, string, string[]]>([
  [
    'the shipping address first',
    { shippingAddress: undefined, email: undefined },
    'Customer Shipping Address Screen',
    ['ShippingAddressRequired'],
  ],
  [
    'the billing address',
    { billingAddress: undefined, email: undefined },
    'Customer Billing Address Screen',
    ['BillingAddressRequired'],
  ],
  ['the email address', { email: undefined }, 'Email Address Screen', ['CustomerEmailRequired']],
])('from the second attempt on, offers a shortcut to %s', async (_, changes, place, told) => {
  await openCheckout(changes);
  await preview();
  expect(toast()?.message).toBeTruthy();
  expect(toast()?.actionLabel).toBeUndefined();
  // The count of attempts survives the first press, since the footer only resets it to 0 once the
  // cart is complete.
  await preview();
  expect(toast()?.actionLabel).toBe('Fix');
  act(() => toast()?.actionCallback?.());
  expect(openScreen()).toBe(place);
  expect(fixes()).toEqual(told);
});

test('removes the message with its shortcut when checkout is closed, even if it isn’t shown yet', async () => {
  await openCheckout({ email: undefined });
  await preview();
  // Puts an unrelated toast among the checkout's own, so the second message may still be waiting
  // when the page closes. Only 'Saved' may remain.
  act(() => void app.store.dispatch(successToast('Saved')));
  await preview();
  act(() => navigation.goBack());
  expect(app.store.getState().toasts.toasts).toMatchObject([{ message: 'Saved' }]);
});

test('removes a discount code that doesn’t apply, so that the order can be placed', async () => {
  await openCheckout({ coupons: ['LAKE10', 'HARBOR25'] });
  await preview();
  expect(toast()?.message).toMatch(/HARBOR25 doesn't apply/);
  await preview();
  // Kept before the toasts are cleared, so that the next toast read is the one that reports the
  // removal.
  const fix = toast()?.actionCallback;
  act(() => void app.store.dispatch(clearAllToasts()));
  await act(async () => fix?.());
  await act(app.rest);
  expect(toast()?.message).toBe('Discount code HARBOR25 removed');
  expect(cartOf(sandbox().world, AuthService.customerId ?? '').coupons).toEqual(['LAKE10']);
  await preview();
  expect(screen.getByText('Order Preview')).toBeTruthy();
});

test('shows an error instead of the preview if a product has sold out', async () => {
  await openCheckout();
  // Sells out after the page has loaded the cart, so the app can only learn of it from the load
  // that precedes the preview.
  for (const { stock } of catalogue(sandbox().world).named('Oakhollow Rocker Chair').variants) {
    for (const place of Object.keys(stock)) stock[place] = 0;
  }
  await preview();
  expect(toast()?.message).toMatch(/not available/);
  expect(screen.queryByText('Order Preview')).toBeNull();
});

test('says in the preview where a same-day delivery goes', async () => {
  await openCheckout();
  // A line with both a store and same-day delivery is brought to the shopper, so the preview has
  // to name a shipping address.
  const delivery = { pickUpFromStoreId: '098', isSameDayDelivery: true };
  for (const line of ownCart().items) Object.assign(line, delivery);
  await preview();
  expect(screen.getByText('Shipping Address:')).toBeTruthy();
});

test('opens the preview only when the taxes and fees are known', async () => {
  await openCheckout();
  // Spoils the first answer only: the second press below gets the taxes and opens the preview.
  sandbox().trouble({ path: '/v5/cart/*/with-taxes', empty: true });
  await preview();
  await screen.findByText(/^Something went wrong/);
  expect(screen.queryByText('Order Preview')).toBeNull();
  await preview();
  expect(screen.getByText('Order Preview')).toBeTruthy();
  expect(screen.queryByText(/^Something went wrong/)).toBeNull();
});

test('returns to the new cart, with an explanation, if the cart was ordered on another device', async () => {
  await openCheckout();
  // Filling the cart again gives the shopper a new one, as after an order; setting the length to 0
  // then empties it.
  fillReadyCart(sandbox().world, AuthService.customerId ?? '').items.length = 0;
  await preview();
  expect(openScreen()).toBe('Cart');
  expect(toast()?.message).toMatch(/ordered on another device/);
});

test('previews the next cart if another device has ordered this one', async () => {
  await openCheckout();
  // Keeps only the first of the two products. The preview must follow the new cart and no longer
  // show the pick-up.
  fillReadyCart(sandbox().world, AuthService.customerId ?? '').items.length = 1;
  await preview();
  expect(screen.getByText('Order Preview')).toBeTruthy();
  expect(screen.queryByText('Store Pick Up:')).toBeNull();
});

test('returns to the cart if it turns out to be empty when checkout starts', async () => {
  await openCheckout();
  await act(app.rest);
  fillReadyCart(sandbox().world, AuthService.customerId ?? '').items.length = 0;
  // Here the start of checkout brings the empty cart, not the preview button. The page waits until
  // the start is over before it leaves.
  await act(() => app.store.dispatch(startCheckout()));
  expect(openScreen()).toBe('Cart');
  expect(toast()?.message).toMatch(/This cart is empty now/);
});

test('offers a customer’s cards and shipping methods after a guest has signed in', async () => {
  await openCheckout({ shippingAddress: undefined });
  await act(app.rest);
  // The customer’s own cart already has an address, so the sign-in doesn’t fill it in.
  fillReadyCart(sandbox().world, 'casey.cardwell').items.length = 0;
  await act(() => signIn());
  await preview();
  await act(async () => screen.getByRole('button', { name: 'Choose Payment Method' }).click());
  expect(screen.getByText('Visa ending in 4417')).toBeTruthy();
  // Matches the bare label or the label followed by a comma, but no longer wording.
  const method = screen.getByRole('button', { name: /^select shipping method(,|$)/ });
  expect(method.getAttribute('aria-disabled')).toBeNull();
});

test('doesn’t change the next customer’s shipping address when the last one’s addresses load late', async () => {
  await signIn(CUSTOMERS.new);
  await openCheckout({ registryShippedTo: 'registry-hart' });
  // Ties the products to the registry as well, and the reload below brings this to the app before
  // the checkbox is used.
  for (const line of ownCart().items) line.registryId = 'registry-hart';
  await reload();
  await act(app.rest);
  const arrival = sandbox().trouble({ path: '/v5/account/addresses', overtaken: true });
  await act(async () => screen.getByRole('checkbox', { name: /^Ship to Hollis Hart/ }).click());
  await arrival;

  fillReadyCart(sandbox().world, 'casey.cardwell');
  await act(() => signIn());
  await act(() => app.store.dispatch(getAddresses()));
  await act(app.rest);
  // This is the address of the next customer's own cart, which an answer meant for the last
  // customer mustn't replace.
  expect(ownCart().shippingAddress?.address1).toBe('418 Larkspur Lane');
});

// The first case leaves a cart without products, the second no cart at all. Both must end in the
// same way.
test.each([
  ['emptied', (shopper: string) => cartOf(sandbox().world, shopper).items.splice(0)],
  ['ordered', (shopper: string) => carts(sandbox().world).delete(shopper)],
])(
  'doesn’t charge for a cart that was %s elsewhere during the preview, and returns to the cart',
  async (_, take) => {
    await openCheckout({ giftCards: [{ id: 'g1', number: '6006490000000000041' }] });
    await preview();
    take(AuthService.customerId ?? '');
    await act(async () => screen.getByRole('button', { name: 'Submit Order' }).click());
    await act(app.rest);
    expect(openScreen()).toBe('Cart');
    expect(toast()?.message).toMatch(/This cart is empty now/);
  },
);

test('asks before opening the preview while the last order may have been placed', async () => {
  await openCheckout();
  // A gateway timeout doesn't tell whether the order was placed, which puts it in doubt.
  sandbox().trouble({ path: '/v5/orders/*', method: 'POST', status: 504 });
  const { cartId = '' } = app.store.getState().cart.cartDetails ?? {};
  const payload = { cartId, paymentData: {}, sessionId: screeningId(cartId), ...AGREEMENTS };
  // Sent through the store instead of the page, so that the doubt already exists when the button
  // is first pressed.
  await act(() => app.store.dispatch(submitOrder({ payload })));
  await preview();
  const yes = await screen.findByText('Order Again');
  expect(screen.queryByText('Order Preview')).toBeNull();
  await act(async () => yes.click());
  await screen.findByText('Order Preview');
});

/**
 * This gift card pays for the whole order, so the preview offers 'Submit Order'. Without it, the
 * button is 'Choose Payment Method'.
 */
const PAID = { giftCards: [{ id: 'g1', number: '6006490000000000041' }] };
const chooseGiftCards = () =>
  act(async () => screen.getByRole('button', { name: /applied/ }).click());

const submit = async () => {
  await act(async () => screen.getByRole('button', { name: 'Submit Order' }).click());
  await act(app.rest);
};
/**
 * The cart as the server has it. Changes to it reach the app only with a load, such as `reload` or
 * the check on submitting.
 */
const ownCart = () => cartOf(sandbox().world, AuthService.customerId ?? '');
/**
 * Builds the shipping address from the billing address and changes only the street.
 */
const moveTo = (address1: string) =>
  Object.assign(ownCart(), { shippingAddress: { ...ownCart().billingAddress, address1 } });

test.each([
  ['changed the address', () => moveTo('27 Quarry Road')],
  [
    'ordered it and put the same products in a new cart',
    () => Object.assign(fillReadyCart(sandbox().world, AuthService.customerId ?? ''), PAID),
  ],
])('shows the order once more if another device has %s', async (_, change) => {
  await openCheckout(PAID);
  await preview();
  change();
  await submit();
  expect(toast()?.message).toMatch(/^Your order has changed/);
  expect(screen.getByText('Order Preview')).toBeTruthy();
  const { cartId, shippingAddress, items } = ownCart();
  expect(items).toHaveLength(2);
  // The first street in the sheet is compared with the server's cart. In the second case the
  // address is the same as before, and only the cart is new.
  const street = within(screen.getByRole('dialog')).getAllByText(/Quarry|Larkspur/)[0];
  expect(street?.textContent?.trim()).toBe(shippingAddress?.address1);

  // Moves past the time during which a changed order can't be submitted yet.
  vi.setSystemTime(Date.now() + 2_000);
  await submit();
  const [order] = ordersOf(sandbox().world, AuthService.customerId ?? '');
  // The order must hold the cart as shown the second time, so the first press can't have ordered
  // the old one.
  expect(order?.cart).toMatchObject({ cartId, shippingAddress });
});

test('closes the preview if the order has become incomplete, and says what is missing', async () => {
  await openCheckout(PAID);
  await preview();
  // Taken away while the preview is open, so the press on 'Submit Order' is what discovers it.
  ownCart().shippingAddress = undefined;
  await submit();
  expect(toast()?.message).toBe('Please add a shipping address.');
  expect(screen.queryByText('Order Preview')).toBeNull();
});

test('says so if a reload changes the order during the preview', async () => {
  await openCheckout();
  await preview();
  await act(() => app.store.dispatch(getCart()));
  // A reload that changes nothing must stay silent; otherwise the message after the move would
  // prove little.
  expect(toast()).toBeNull();
  moveTo('27 Quarry Road');
  await act(() => app.store.dispatch(getCart()));
  expect(toast()?.message).toMatch(/^Your order has changed/);
});

const press = async (title: string) => {
  await act(async () => {});
  await act(async () => screen.getByRole('button', { name: title }).click());
  await act(app.rest);
};
const reload = () => act(() => app.store.dispatch(getCart()));
const CHOOSE = 'Choose Payment Method';

// `look` is what the shopper does before the change, and `appear` is what brings the change to the
// app. The button differs by payment: with the gift card it orders at once, without it the payment
// sheet opens.
test.each<[string, string, Partial<Cart>, () => unknown, () => unknown]>([
  ['the preview opens', 'Submit Order', PAID, () => {}, preview],
  ['a reload brings it', 'Submit Order', PAID, preview, reload],
  ['a reload brings it', CHOOSE, {}, preview, reload],
  ['it refuses a payment', 'Submit Order', PAID, preview, submit],
  [
    'the payment sheet that covered it is closed',
    CHOOSE,
    {},
    async () => {
      await preview();
      await press(CHOOSE);
    },
    async () => {
      // The change arrives while the payment sheet covers the preview. Ten seconds pass and the
      // toast is cleared, yet the shopper hasn't seen the new order, so the wait has to begin when
      // the sheet closes.
      await reload();
      vi.setSystemTime(Date.now() + 10_000);
      act(() => void app.store.dispatch(clearAllToasts()));
      await press('Cancel');
    },
  ],
])(
  'a change that appears when %s isn’t paid until the shopper has had time to see it: %s',
  async (_, title, payment, look, appear) => {
    // Only `Date` is faked. Timers stay real, so that whatever the app waits for still comes.
    vi.useFakeTimers({ toFake: ['Date'] });
    await openCheckout(payment);
    await look();
    moveTo('27 Quarry Road');
    await appear();
    // Covers both buttons: either the payment sheet with its pay button is open, or an order
    // exists.
    const hasGoneOn = () =>
      screen.queryByText(/^Pay \$/) !== null ||
      ordersOf(sandbox().world, AuthService.customerId ?? '').length > 0;

    const shownSince = selectToastShownSince(app.store.getState());
    // Both pauses count from the moment the toast appeared, not from each other. A press after 400
    // ms or 1,900 ms must do nothing and leave the message in place; at 2,000 ms the same button
    // works.
    for (const pause of [400, 1_900]) {
      expect(toast()?.message).toMatch(/^Your order has changed/);
      vi.setSystemTime(shownSince + pause);
      await press(title);
      expect(hasGoneOn()).toBe(false);
    }
    vi.setSystemTime(shownSince + 2_000);
    await press(title);
    expect(hasGoneOn()).toBe(true);
  },
);

test('doesn’t open the preview over a sheet that was opened while it loaded', async () => {
  await openCheckout(PAID);
  await act(app.rest);
  await act(async () => {});
  // Not followed by a rest, so the gift card sheet opens while the preview is still loading.
  await act(async () => screen.getByRole('button', { name: 'Preview Order' }).click());
  await chooseGiftCards();
  await act(app.rest);
  expect(screen.getByText('Apply Gift Cards')).toBeTruthy();
  expect(screen.queryByText('Order Preview')).toBeNull();
});

test('covers the page and its sheets from the moment an order is submitted', async () => {
  await openCheckout(PAID);
  await preview();
  await chooseGiftCards();
  expect(screen.getByText('Apply Gift Cards')).toBeTruthy();
  // The checks come right after the click, while the order is under way; the rest at the end lets
  // it finish.
  await act(async () => screen.getByRole('button', { name: 'Submit Order' }).click());
  expect(screen.getByText('Submitting order')).toBeTruthy();
  expect(screen.queryByText('Apply Gift Cards')).toBeNull();
  await act(app.rest);
});

test('returns to the cart as soon as a reload shows that it was ordered elsewhere', async () => {
  await openCheckout();
  await preview();
  expect(screen.getByText('Order Preview')).toBeTruthy();
  carts(sandbox().world).delete(AuthService.customerId ?? '');
  await act(() => app.store.dispatch(getCart()));
  expect(openScreen()).toBe('Cart');
  expect(screen.queryByText('Order Preview')).toBeNull();
  expect(toast()?.message).toMatch(/This cart is empty now/);
});

test.each<[string, () => Promise<unknown>]>([
  ['the preview is loading', preview],
  [
    'an email address is being saved',
    async () => {
      const { customerId } = AuthService;
      renewSession();
      // The renewal isn't awaited, so the email address is saved as soon as the new id appears,
      // while the rest of the renewal may still be running. Polling every millisecond keeps that
      // gap short.
      await vi.waitFor(() => expect(AuthService.customerId).not.toBe(customerId), { interval: 1 });
      await act(() => app.store.dispatch(updateCartEmailAddress('kim@quorvel.example')));
    },
  ],
])('keeps the products and the page if the session ends while %s', async (_, run) => {
  await openCheckout();
  await act(app.rest);
  const { accessToken = '', refreshToken = '' } = AuthService;
  // With both tokens revoked, the app can't just refresh its access and needs a new session.
  for (const token of [accessToken, refreshToken]) revokeToken(sandbox().world, token);
  // The delay of 200 ms stretches the time in which the new session could show up without the
  // products.
  sandbox().trouble({ path: '/v5/cart/takeover', delay: 200 });
  await run();
  await act(app.rest);
  expect(openScreen()).toBe('Checkout');
  expect(app.store.getState().cart.itemIds).toHaveLength(2);
});

test('shows neither an error nor an empty order while a guest gets a new session', async () => {
  await openCheckout();
  await act(app.rest);
  const { accessToken = '', refreshToken = '' } = AuthService;
  for (const token of [accessToken, refreshToken]) revokeToken(sandbox().world, token);
  sandbox().trouble({ path: '/v5/auth/guest', delay: 200 });
  const faults = new Set<string>();
  // Watches every change of the page, because an error or an empty total may appear briefly and be
  // gone before a check at the end.
  const observer = new MutationObserver(() => {
    for (const fault of screen.queryAllByText(/didn’t load|^-+ Total/)) {
      // Text in a part marked as hidden doesn't count, as it isn't presented to the shopper.
      if (!fault.closest('[aria-hidden="true"]')) faults.add(fault.textContent);
    }
  });
  observer.observe(document, { characterData: true, childList: true, subtree: true });
  await preview();
  observer.disconnect();
  expect([...faults]).toEqual([]);
  expect(app.store.getState().cart.itemIds).toHaveLength(2);
});

test('stays on a page that was opened from the checkout when the cart turns out to be empty', async () => {
  await openCheckout();
  await act(app.rest);
  act(() => navigation.navigate('Email Address Screen'));
  carts(sandbox().world).delete(AuthService.customerId ?? '');
  await act(() => app.store.dispatch(getCart()));
  // The empty cart only closes the checkout while that page is shown. Going back shows it again,
  // and then it returns to the cart.
  expect(openScreen()).toBe('Email Address Screen');
  act(() => navigation.goBack());
  expect(openScreen()).toBe('Cart');
});

test('shows an error if the preview doesn’t load, and keeps expanded blocks open', async () => {
  await openCheckout();
  act(() => screen.getByRole('button', { name: /Total/ }).click());
  expect(screen.getByText('Ship to Me')).toBeTruthy();
  sandbox().trouble({ path: '/v5/cart/*/with-taxes', drop: 'request', times: 4 });
  await preview();
  await screen.findByText(/^Something went wrong/);
  // Sent by hand to cover the page without any request. Both actions carry the same request id, so
  // the second ends what the first began.
  act(() => {
    app.store.dispatch({ type: 'startCheckout/pending', meta: { requestId: 'r' } });
  });
  await screen.findByText('Preparing checkout');
  act(() => {
    app.store.dispatch({ type: 'startCheckout/rejected', meta: { requestId: 'r' } });
  });
  await waitFor(() => expect(screen.queryByText('Preparing checkout')).toBeNull());
  // The block is still expanded, which shows that the cover didn't mount the page anew and lose
  // its state.
  expect(screen.getByText('Ship to Me')).toBeTruthy();
});

// '12 pieces' starts with a number but isn't one, so reading it as 12 would be wrong; an object is
// no amount either.
test.each([
  ['orderTotal', '12 pieces'],
  ['amountToApplyToPaymentMethod', {}],
])('doesn’t take a payment if the server sends a cart without a valid %s', async (field, odd) => {
  // Unlike the card in `PAID`, this one leaves a rest to pay, so the preview has a payment button
  // to check.
  await openCheckout({ giftCards: [{ id: 'g1', number: '6006490000000000025' }] });
  // Replaces a single field of the answer and leaves the others as they are. It is called again
  // for the reload, since the second preview gets a valid cart.
  const loseTotal = () =>
    sandbox().trouble({
      path: '/v5/cart/*/with-taxes',
      rewrite: (cart) => ({ ...(cart as object), [field]: odd }),
    });
  loseTotal();
  await preview();
  expect(toast()?.message).toMatch(/total/);
  expect(screen.queryByText('Order Preview')).toBeNull();

  await preview();
  expect(screen.getByText('Order Preview')).toBeTruthy();
  const pay = () => screen.getByRole('button', { name: 'Choose Payment Method' });
  expect(pay().getAttribute('aria-disabled')).toBeNull();
  loseTotal();
  await act(() => app.store.dispatch(getCart()));
  // The preview was already open with a valid total, so losing it on a reload has to disable
  // payment there too.
  expect(pay().getAttribute('aria-disabled')).toBe('true');
});
