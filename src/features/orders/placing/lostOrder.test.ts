import { type AxiosPromise, getAdapter } from 'axios';
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { authenticateUser } from '@/api/auth/authenticateUser';
import { authLogoutCustomer } from '@/api/auth/operations';
import { httpClient } from '@/api/http/client';
import { setupInterceptors } from '@/api/http/interceptors';
import { AuthService } from '@/api/session/AuthService';
import { Keychain } from '@/api/session/Keychain';
import { LocalStore } from '@/core/config/storageKeys';
import { UIMessages } from '@/core/constants/messages';
import type { HttpErrorResponseModel } from '@/core/errors/requestError';
import { dispatch } from '@/core/store/store';
import { removeCartItem } from '@/features/cart/lines/operations';
import { deleteCart, getCart, getCartWithTaxes } from '@/features/cart/operations';
import { getGiftCards } from '@/features/wallet/gift-cards/operations';
import { testApp } from '@/testing/app';
import { sentEvents } from '@/testing/events';
import { fillReadyCart } from '@/testing/readyCart';
import { testSandbox } from '@/testing/sandbox';
import { CUSTOMERS, signIn, simulateRestart } from '@/testing/session';
import { cartOf, carts } from '../../../../sandbox/cart/cart';
import { cartRecord } from '../../../../sandbox/cart/cartRecord';
import type { Trouble } from '../../../../sandbox/http/trouble';
import { orders, placeOrder } from '../../../../sandbox/orders/orders';
import { screeningId } from '../../../../sandbox/payment/screening';
import { giveOffer } from '../../../../sandbox/wallet/accountOffers';
import { giftCards } from '../../../../sandbox/wallet/giftCards';
import { walletOf } from '../../../../sandbox/wallet/savedCards';
import { foundOrderShown } from './doubtSlice';
import { isOrderInDoubt } from './lostOrder';
import { findOrder, submitOrder } from './operations';
import { ownDoubts, restoreOrdersInDoubt } from './ordersInDoubt';
import { selectOrderConfirmation, selectOrderInDoubt } from './selectors';

setupInterceptors({ dispatch });
const sandbox = testSandbox();
/** The simulated browser supports no request timeouts, so Node sends the order instead. */
let timeout: number | undefined;
httpClient.interceptors.request.use((request) =>
  timeout && request.url?.includes('/orders/') ? { ...request, adapter: 'http', timeout } : request,
);
/** Replaces how the next order is sent. */
function onNextOrder(deliver: (send: () => AxiosPromise) => AxiosPromise) {
  const interceptor = httpClient.interceptors.request.use((request) => {
    if (!request.url?.includes('/orders/')) return request;
    httpClient.interceptors.request.eject(interceptor);
    const send = getAdapter(request.adapter);
    return { ...request, adapter: (sent) => deliver(() => send(sent)) };
  });
}
/** Sends the next order, but never delivers its response, as if the app had been closed. */
const closeWhileOrdering = () =>
  onNextOrder((send) => {
    send();
    return new Promise(() => {});
  });
/** Sends the next order twice, as a browser does if the connection breaks before the first response. */
const repeatNextOrder = () => onNextOrder((send) => send().then(send, send));

let app: ReturnType<typeof testApp>;
let ordersBefore: number;

const state = () => app.store.getState();
const newOrders = () => orders(sandbox().world).slice(ordersBefore);
const find = () => app.store.dispatch(findOrder());
const isInDoubt = () => selectOrderInDoubt(state()) !== null;

/** Runs ahead of the real clock, so that no response is delayed. */
let now = 0;

beforeEach(async () => {
  vi.spyOn(performance, 'now').mockImplementation(() => {
    now += 1000;
    return now;
  });
  await AuthService.deleteAuth();
  await Keychain.clear();
  await restoreOrdersInDoubt();
  carts(sandbox().world).clear();
  orders(sandbox().world).length = 0;
  app = testApp();
  await authenticateUser();
  await app.rest();
});

/** Fills the cart so that only the payment is missing. */
async function fillCart() {
  await app.rest();
  fillReadyCart(sandbox().world, AuthService.customerId ?? '');
  await app.store.dispatch(getCart());
  await app.store.dispatch(getCartWithTaxes({}));
  ordersBefore = orders(sandbox().world).length;
}

const GOOD_CARD = '1111';
const REFUSED_CARD = '0002';

function order(card = GOOD_CARD) {
  const { cartId = '' } = state().cart.cartDetails ?? {};
  const paymentMethod = { type: 'scheme', encryptedCardNumber: `test_737${card}` };
  return app.store.dispatch(
    submitOrder({
      payload: {
        cartId,
        paymentData: { paymentMethod },
        paymentType: 'scheme',
        emailOptIn: false,
        employeePurchaseAgreement: false,
        showedProp65Warning: false,
        sessionId: screeningId(cartId),
      },
    }),
  );
}

const placing = (trouble: Omit<Trouble, 'path'>) =>
  sandbox().trouble({ path: '/v5/orders/*', method: 'POST', ...trouble });

/**
 * Makes the service place the next order late, and loses the response. `stands` makes the service
 * place it now.
 */
const LATE = 60_000;
const standsLater = () => placing({ status: 504, late: LATE });
async function stands() {
  sandbox().clearTrouble();
  await vi.waitFor(() => expect(newOrders()).toHaveLength(1));
}

async function restart() {
  await simulateRestart();
  await restoreOrdersInDoubt();
  app = testApp();
  await authenticateUser();
  await app.rest();
}

test.each<[string, Omit<Trouble, 'path'>, number?]>([
  ['a gateway timeout', { status: 504, late: LATE }],
  ['a timeout on the phone', { late: LATE }, 1000],
  ['a lost connection', { drop: 'answer' }],
])('finds an order after %s, with its number and payment', async (_, trouble, longestWait) => {
  await signIn();
  await fillCart();
  placing(trouble);
  timeout = longestWait;
  await order();
  timeout = undefined;
  await stands();
  if (isInDoubt()) expect(await find()).toBe(true);
  await app.rest();

  const [placed] = newOrders();
  expect(isInDoubt()).toBe(false);
  expect(selectOrderConfirmation(state())).toMatchObject({
    number: placed?.number,
    paymentMethods: [{ type: 'Credit Card', amount: `$${placed?.cart.orderTotal.toFixed(2)}` }],
  });
  expect(state().orders.onlineOrderIds[0]).toBe(placed?.number);
  expect(state().cart.itemIds).toEqual([]);
  expect(state().errors.hasConnectionError).toBe(false);
});

test.each([
  ['a guest', false, 0],
  ['a customer', true, 0],
  ['a customer, and the new cart can’t be loaded at first', true, 1],
])('finds an order that was sent twice: %s', async (_, isCustomer, failures) => {
  if (isCustomer) await signIn();
  await fillCart();
  sandbox().trouble({ path: '/v5/cart', method: 'GET', status: 503, times: failures });
  repeatNextOrder();
  expect(submitOrder.fulfilled.match(await order())).toBe(true);
  await app.rest();
  expect(newOrders()).toHaveLength(1);
  expect(selectOrderConfirmation(state()).items).toHaveLength(2);
  expect([isInDoubt(), state().cart.itemIds]).toEqual([false, []]);
});

test('keeps looking for an order that was sent twice until the customer’s list shows it', async () => {
  await signIn();
  await fillCart();
  repeatNextOrder();
  sandbox().trouble({ path: '/v5/orders', method: 'GET', rewrite: () => ({ orders: [] }) });
  expect(isOrderInDoubt((await order()).payload as HttpErrorResponseModel)).toBe(true);
  expect([isInDoubt(), await find()]).toEqual([true, true]);
  expect(selectOrderConfirmation(state()).number).toBe(newOrders()[0]?.number);
});

test('finds an order later that was sent twice while the cart couldn’t be loaded', async () => {
  await fillCart();
  sandbox().trouble({ path: '/v5/cart', method: 'GET', status: 503, times: 99 });
  repeatNextOrder();
  expect(isOrderInDoubt((await order()).payload as HttpErrorResponseModel)).toBe(true);
  sandbox().clearTrouble();
  expect(await find()).toBe(true);
  expect(selectOrderConfirmation(state()).items).toHaveLength(2);
});

test('a refused order is only in doubt until the cart can be loaded', async () => {
  await fillCart();
  sandbox().trouble({ path: '/v5/cart', method: 'GET', status: 503, times: 99 });
  expect(isOrderInDoubt((await order(REFUSED_CARD)).payload as HttpErrorResponseModel)).toBe(true);
  sandbox().clearTrouble();
  expect(await find()).toBe(false);
  expect(isInDoubt()).toBe(false);
});

const SHOPPERS: [string, () => Promise<unknown>][] = [
  ['a guest', async () => {}],
  ['a customer', signIn],
];

test.each(SHOPPERS)(
  'finds an order at the next start when the app is closed while %s orders',
  async (_, begin) => {
    await begin();
    await fillCart();
    placing({ late: LATE });
    closeWhileOrdering();
    order();
    await vi.waitFor(() => expect(ownDoubts()).toHaveLength(1));
    await restart();
    await find();
    expect(isInDoubt()).toBe(true);
    await stands();
    expect(await find()).toBe(true);
    expect(selectOrderConfirmation(state()).items).toHaveLength(2);
  },
);

test('shows the confirmation only to the shopper who ordered, even if another one signs in first', async () => {
  await signIn();
  await fillCart();
  standsLater();
  await order();
  expect(isInDoubt()).toBe(true);
  await app.store.dispatch(authLogoutCustomer());
  await signIn(CUSTOMERS.employee);
  await app.rest();
  await stands();
  expect(isInDoubt()).toBe(false);
  expect(await find()).toBe(false);
  expect(selectOrderConfirmation(state()).items).toEqual([]);

  await signIn();
  await vi.waitFor(() => expect(state().orderInDoubt.isFound).toBe(true));
  expect(selectOrderConfirmation(state()).number).toBe(newOrders()[0]?.number);
});

async function loseSession() {
  sandbox().trouble({ path: '/v5/auth/refresh', status: 500, times: 3 });
  await authenticateUser();
  await app.rest();
}

test('after a lost session, an order in doubt and its products wait for their customer', async () => {
  await signIn();
  await fillCart();
  standsLater();
  await order();
  await loseSession();
  expect(AuthService.isGuest && isInDoubt()).toBe(true);
  await signIn(CUSTOMERS.employee);
  await app.rest();
  expect(isInDoubt()).toBe(false);

  await signIn();
  await app.rest();
  expect(state().cart.itemIds).toHaveLength(2);
  expect(isInDoubt()).toBe(true);
});

test('shows the confirmation only after the next sign-in if the session was lost after the order was placed', async () => {
  await signIn();
  await fillCart();
  standsLater();
  await order();
  await stands();
  await loseSession();
  expect([AuthService.isGuest, await find(), isInDoubt()]).toEqual([true, false, false]);
  await signIn();
  await vi.waitFor(() => expect(state().orderInDoubt.isFound).toBe(true));
  expect(selectOrderConfirmation(state()).number).toBe(newOrders()[0]?.number);
});

test('shows the confirmation, without the addresses, to a guest who signs in after the order was placed', async () => {
  await fillCart();
  standsLater();
  await order();
  await stands();
  await signIn();
  await app.rest();
  await find();
  const { items, shippingAddress, billingAddress } = selectOrderConfirmation(state());
  expect(items).toHaveLength(2);
  expect([shippingAddress.address1, billingAddress.address1]).toEqual(['', '']);
  expect(isInDoubt()).toBe(false);
});

test('keeps an order in doubt, and its products in the cart, when the guest signs in before it is placed', async () => {
  await fillCart();
  standsLater();
  await order();
  await signIn();
  await app.rest();
  await find();
  expect(state().cart.itemIds).toHaveLength(2);
  expect(isInDoubt()).toBe(true);
});

test('keeps the first order in doubt when a second one is refused', async () => {
  await signIn();
  await fillCart();
  standsLater();
  await order();
  const refused = await order(REFUSED_CARD);
  expect(refused.payload).toMatchObject({ messageFromData: expect.stringContaining('Declined') });
  expect(isInDoubt()).toBe(true);
  await stands();
  // The service refuses this because the cart was already ordered. That proves the first order.
  expect(submitOrder.fulfilled.match(await order())).toBe(true);
  expect(isInDoubt()).toBe(false);
  expect(newOrders()).toHaveLength(1);
});

/** The service refuses the session, and also the one that replaces it, but the shopper stays the same. */
const refuseSessions = () => placing({ status: 401, times: 2 });

test.each(SHOPPERS)(
  'tells %s why a second order was refused if the session goes on',
  async (_, begin) => {
    await begin();
    await fillCart();
    standsLater();
    await order();
    refuseSessions();
    const { payload } = await order();
    expect(payload).toMatchObject({ messageFromData: UIMessages.GENERIC_ERROR });
    expect(isInDoubt()).toBe(true);
  },
);

test.each(SHOPPERS)(
  'finds an order of %s that was sent twice if the session is refused the second time',
  async (_, begin) => {
    await begin();
    await fillCart();
    onNextOrder(async (send) => {
      await send();
      refuseSessions();
      return send();
    });
    expect(submitOrder.fulfilled.match(await order())).toBe(true);
    expect(newOrders()).toHaveLength(1);
  },
);

test('tells a customer who also ordered as a guest about both orders', async () => {
  await signIn();
  await fillCart();
  standsLater();
  await order();
  await app.store.dispatch(authLogoutCustomer());
  await fillCart();
  standsLater();
  await order();
  sandbox().clearTrouble();
  await vi.waitFor(() => expect(newOrders()).toHaveLength(2));

  await signIn();
  await vi.waitFor(() => expect(state().orderInDoubt.isFound).toBe(true));
  await app.rest();
  const first = selectOrderConfirmation(state());
  // The first confirmation stays until the shopper has seen it.
  await find();
  expect(selectOrderConfirmation(state())).toBe(first);
  expect(isInDoubt()).toBe(true);

  app.store.dispatch(foundOrderShown());
  expect(await find()).toBe(true);
  const numbers = [first.number, selectOrderConfirmation(state()).number];
  // The customer's order list doesn't contain the guest order, so its number is unknown.
  expect(numbers.sort()).toEqual(['', newOrders()[0]?.number]);
  expect(isInDoubt()).toBe(false);
});

test.each<[string, Omit<Trouble, 'path'>]>([
  ['before it was changed', { status: 504, late: LATE }],
  ['after it was changed', { drop: 'request' }],
])('of two attempts to order a cart, shows the one that was placed: %s', async (_, trouble) => {
  await signIn();
  await fillCart();
  placing(trouble);
  await order();
  await app.store.dispatch(removeCartItem({ payload: state().cart.itemIds[0] ?? '' }));
  sandbox().clearTrouble();
  if (trouble.late) await vi.waitFor(() => expect(newOrders()).toHaveLength(1));
  placing({ drop: 'answer' });
  await order();
  await app.rest();
  expect(newOrders()).toHaveLength(1);
  const [placed] = newOrders();
  const { number, items, paymentTotal } = selectOrderConfirmation(state());
  expect([number, items.length, paymentTotal.value]).toEqual([
    placed?.number,
    trouble.late ? 2 : 1,
    placed?.cart.orderTotal,
  ]);
  const toasts = state().toasts.toasts.map(({ message }) => message);
  expect(toasts).toEqual(trouble.late ? [expect.stringContaining('without the changes')] : []);
});

test.each([
  ['placed', GOOD_CARD, 1],
  ['refused', REFUSED_CARD, 0],
])(
  'an order that is %s is not in doubt, even if its cart was changed meanwhile',
  async (_, card, count) => {
    await fillCart();
    placing({ delay: 1000 });
    const ordered = order(card);
    await vi.waitFor(() => expect(ownDoubts()).toHaveLength(1));
    await app.store.dispatch(removeCartItem({ payload: state().cart.itemIds[0] ?? '' }));
    expect(await find()).toBe(false);
    await ordered;
    expect(newOrders()).toHaveLength(count);
    expect(isInDoubt()).toBe(false);
  },
);

test('reports a purchase once, even if the app looks for the order before the response arrives', async () => {
  await fillCart();
  globalThis.__reports = [];
  placing({ overtaken: true });
  const ordered = order();
  await vi.waitFor(() => expect(newOrders()).toHaveLength(1));
  await find();
  sandbox().clearTrouble();
  await ordered;
  const purchases = sentEvents().filter((sent) => Object(sent).event === 'purchase');
  expect(purchases).toHaveLength(1);
});

test('updates the offers after an order, and the gift cards if they were loaded before', async () => {
  await signIn();
  const { world } = sandbox();
  const { customerId = '' } = AuthService;
  const card = walletOf(world, customerId)[0]?.number ?? '';
  const started = async () => {
    await fillCart();
    Object.assign(cartOf(world, customerId), {
      giftCards: [{ id: 'card', number: card }],
      offers: ['welcome-10'],
    });
    await app.store.dispatch(getCartWithTaxes({}));
    app.started.length = 0;
    await order();
    await app.rest();
    return app.started.filter((name) => /offer|giftCard/i.test(name));
  };
  expect(await started()).toEqual(['getAccountOffers']);
  expect(state().offers.accountOfferEntities['welcome-10']?.status).toBe('Redeemed');

  giveOffer(world, customerId, 'welcome-10');
  await app.store.dispatch(getGiftCards());
  expect(await started()).toEqual(['getGiftCards', 'getAccountOffers']);
  const shown = Object.values(state().giftCards.entities).find(({ number }) => number === card);
  expect(shown?.balance).toBe(giftCards(world).get(card)?.balance);
});

test.each<[string, () => void, card?: string]>([
  ['the card is declined', () => {}, REFUSED_CARD],
  [
    'the server fails because the card is declined',
    () => placing({ status: 500, body: { message: 'Processor Declined' } }),
  ],
  [
    'the session has ended',
    () => {
      placing({ status: 401 });
      sandbox().trouble({ path: '/v5/auth/refresh', status: 401, times: 9 });
    },
  ],
  [
    'the session is refused, and the cart can’t be loaded',
    () => {
      placing({ status: 401, times: 2 });
      sandbox().trouble({ path: '/v5/cart', method: 'GET', status: 503, times: 9 });
    },
  ],
])('an order is not in doubt if %s', async (_, refuse, card) => {
  await signIn();
  await fillCart();
  refuse();
  const { payload } = await order(card);
  expect(isOrderInDoubt(payload as HttpErrorResponseModel)).toBe(false);
  expect(ownDoubts()).toEqual([]);
  expect(isInDoubt()).toBe(false);
});

test('stops doubting after half an hour if the cart still has its products', async () => {
  await fillCart();
  placing({ drop: 'request' });
  await order();
  const sentAt = Date.now();
  const clock = vi.spyOn(Date, 'now');
  const doubts: boolean[] = [];
  for (const minutes of [29, 31]) {
    clock.mockReturnValue(sentAt + minutes * 60_000);
    await find();
    doubts.push(isInDoubt());
  }
  clock.mockRestore();
  expect(doubts).toEqual([true, false]);
});

describe('when a customer’s cart was replaced on another device after an order was sent', () => {
  const LIST = { path: '/v5/orders', method: 'GET' };
  const minutesLater = (minutes: number) =>
    vi.spyOn(Date, 'now').mockReturnValue(Date.now() + minutes * 60_000);
  afterEach(() => vi.mocked(Date.now).mockRestore?.());

  const resetElsewhere = () => carts(sandbox().world).delete(AuthService.customerId ?? '');

  /** Sends an order that never arrives, and resets the cart on the other device. */
  async function loseOrder() {
    await signIn();
    await fillCart();
    placing({ drop: 'request' });
    await order();
    resetElsewhere();
  }

  test('doesn’t take an order for placed that isn’t in the list, and stops doubting after half an hour', async () => {
    await loseOrder();
    expect(await find()).toBe(false);
    expect(isInDoubt()).toBe(true);
    minutesLater(31);
    sandbox().trouble({ ...LIST, status: 500 });
    expect(await find()).toBe(false);
    expect(isInDoubt()).toBe(true);
    expect(await find()).toBe(false);
    expect(isInDoubt()).toBe(false);
    expect(selectOrderConfirmation(state()).items).toEqual([]);
  });

  test('doesn’t take an order for placed that was sent before the customer signed in', async () => {
    await fillCart();
    placing({ drop: 'request' });
    await order();
    await signIn();
    await app.rest();
    resetElsewhere();
    expect([await find(), isInDoubt()]).toEqual([false, true]);
  });

  test('doesn’t take an order for placed that an earlier version of the app has stored', async () => {
    await loseOrder();
    const stored = ownDoubts().map(({ isOfGuest: _, otherNumbers: __, ...doubt }) => doubt);
    await Keychain.setItem(LocalStore.OrdersInDoubt, JSON.stringify(stored));
    await restoreOrdersInDoubt();
    expect([await find(), isInDoubt()]).toEqual([false, true]);
  });

  test('doesn’t take another order for it', async () => {
    await loseOrder();
    // An order with another total, from the other device.
    const { world } = sandbox();
    const customerId = AuthService.customerId ?? '';
    fillReadyCart(world, customerId).items.pop();
    placeOrder(world, { customerId, cart: cartRecord(world, customerId, { withFees: true }) });
    expect(await find()).toBe(false);
    // The same order once more, from this device.
    await fillCart();
    await order();
    expect(newOrders()).toHaveLength(1);
    expect(await find()).toBe(false);
    expect(isInDoubt()).toBe(true);
  });

  test('doesn’t take an order for placed that has failed', async () => {
    await signIn();
    await fillCart();
    placing({ drop: 'answer' });
    const rewrite = (answer: unknown) =>
      JSON.parse(JSON.stringify(answer).replace('Accepted', 'Failed'));
    sandbox().trouble({ ...LIST, rewrite, times: 2 });
    await order();
    expect([await find(), isInDoubt()]).toEqual([false, true]);
  });

  test.each([
    ['the list shows the order late', { rewrite: () => ({ orders: [] }) }],
    ['the list can’t be loaded at first', { status: 500 }],
  ])('finds the order as soon as possible if %s', async (_, trouble) => {
    await signIn();
    await fillCart();
    placing({ drop: 'answer' });
    sandbox().trouble({ ...LIST, ...trouble, times: 2 });
    await order();
    expect([isInDoubt(), await find()]).toEqual([true, false]);
    expect(await find()).toBe(true);
    expect(selectOrderConfirmation(state()).number).toBe(newOrders()[0]?.number);
  });

  test('finds the order if the earlier ones weren’t known, but not one of those', async () => {
    sandbox().trouble({ ...LIST, status: 500, times: 99 });
    await signIn();
    await fillCart();
    // The customer ordered the same things yesterday.
    const { world } = sandbox();
    const customerId = AuthService.customerId ?? '';
    const cart = cartRecord(world, customerId, { withFees: true });
    placeOrder(world, { customerId, cart }).placedAt = new Date(Date.now() - 86_400_000);
    await fillCart();
    sandbox().clearTrouble();
    placing({ status: 504, late: LATE });
    await order();
    resetElsewhere();
    expect(await find()).toBe(false);
    await stands();
    // As if the phone’s clock were five minutes fast.
    Object.assign(newOrders()[0] ?? {}, { placedAt: new Date(Date.now() - 300_000) });
    expect(await find()).toBe(true);
    expect(selectOrderConfirmation(state()).number).toBe(newOrders()[0]?.number);
  });
});

test('stops doubting when the shopper has reset the cart', async () => {
  await fillCart();
  placing({ drop: 'request' });
  await order();
  await app.store.dispatch(deleteCart());
  expect(await find()).toBe(false);
  expect(isInDoubt()).toBe(false);
});

test('stops doubting when a guest resets the cart that a customer ordered before the session was lost', async () => {
  await signIn();
  await fillCart();
  placing({ drop: 'request' });
  await order();
  await loseSession();
  expect([AuthService.isGuest, isInDoubt()]).toEqual([true, true]);
  await app.store.dispatch(deleteCart());
  expect([await find(), isInDoubt()]).toEqual([false, false]);
});

test('keeps the doubt when resetting the cart fails', async () => {
  await fillCart();
  standsLater();
  await order();
  sandbox().trouble({ path: '/v5/cart', method: 'DELETE', status: 500 });
  await app.store.dispatch(deleteCart());
  await find();
  expect(isInDoubt()).toBe(true);
});
