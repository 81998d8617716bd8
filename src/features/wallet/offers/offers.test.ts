/*
 * Tests the offers' operations, selectors and status rules without drawing anything. Tests either
 * sign in and run real operations against the sandbox, or dispatch `fulfilled` actions by hand to
 * put exact data in the store. Results are read from the state, from selectors or, where the
 * server's side matters, from the sandbox's own world. Each test gets a new app and an empty set
 * of carts, so the order of tests doesn't matter.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { authenticateUser } from '@/api/auth/authenticateUser';
import { authLogoutCustomer } from '@/api/auth/operations';
import { AuthService } from '@/api/session/AuthService';
import { UIMessages } from '@/core/constants/messages';
import { formatSlashDate } from '@/core/dates/format';
import { selectToast } from '@/core/messages/toasts';
import { getCart } from '@/features/cart/operations';
import { OfferAnswer } from '@/features/content/documents/models';
import { getOffersContent } from '@/features/content/documents/operations';
import { testApp } from '@/testing/app';
import { testSandbox } from '@/testing/sandbox';
import { CUSTOMERS, signIn } from '@/testing/session';
import { cartOf, carts } from '../../../../sandbox/cart/cart';
import { accountOffersOf } from '../../../../sandbox/wallet/accountOffers';
import { offerTypeFormatter } from './kind';
import { AccountOffersModel } from './models';
import {
  activateAccountOffer,
  deactivateAccountOffer,
  getAccountOffers,
  getOffersData,
  removeOfferFromCart,
} from './operations';
import {
  selectAccountOfferIds,
  selectAccountOffersGroupedByStatus,
  selectAvailableCartOfferIds,
  selectOfferDetailsByKey,
  selectOffersErrorMessage,
} from './selectors';
import { determineOfferStatus } from './status';

const sandbox = testSandbox();
let app: ReturnType<typeof testApp>;
const state = () => app.store.getState();
/**
 * Reads the status as stored, before the start date is taken into account.
 */
const statusOf = (key: string) => state().offers.accountOfferEntities[key]?.status;

/**
 * Counts from noon, so a clock change of one hour can't move the result to a neighboring day.
 */
const dayFromNow = (days: number) => formatSlashDate(new Date().setHours(12) + days * 86_400_000);

// Carts and the session are cleared before the app is created, so that it can't pick up either
// from the previous test.
beforeEach(async () => {
  carts(sandbox().world).clear();
  await AuthService.deleteAuth();
  app = testApp();
});
// Restores the clock even if the test that fakes it fails.
afterEach(() => void vi.useRealTimers());

/**
 * Returns after the loading that follows sign-in has settled, so tests start with the customer's
 * offers in the store.
 */
async function open(email = CUSTOMERS.new) {
  await authenticateUser();
  await signIn(email);
  await app.rest();
}

// Letter case doesn't matter, and unknown types pass through. "constructor" checks that names
// inherited by every object aren't mistaken for known types.
test.each([
  ['IN-STORE/ONLINE', 'In-Store or Online'],
  ['cart-discount', 'Cart Discount'],
  ['Raffle', 'Raffle'],
  ['constructor', 'constructor'],
  [undefined, undefined],
])('shows the offer type %s as %s', (kind, expected) => {
  expect(offerTypeFormatter(kind)).toBe(expected);
});

// Only a readable date in the future makes an offer upcoming. Today counts as started, and so does
// an empty or unreadable date. The second case drops the month's leading zero, as in "3/05/2025".
test.each([
  [dayFromNow(1), 'Upcoming'],
  [dayFromNow(1).replace(/^0/, ''), 'Upcoming'],
  [dayFromNow(0), 'Active'],
  ['', 'Active'],
  ['soon', 'Active'],
])('an active offer that starts on "%s" is %s', (startDate, expected) => {
  expect(determineOfferStatus('Active', startDate)).toBe(expected);
});

test("shows a customer's offers with their content, without hidden ones", async () => {
  await open();
  const { activeOfferIds, expiredOfferIds } = selectAccountOffersGroupedByStatus(state());
  // Here "active" means not expired: `team-season-10` is in this group although it is already
  // redeemed.
  expect(activeOfferIds.length).toBeGreaterThan(12);
  expect(activeOfferIds).toEqual(expect.arrayContaining(['team-season-10', 'autumn-hike-20']));
  expect(expiredOfferIds).toEqual(['summer-paddle-15']);
  // One is hidden, one starts tomorrow, and one has no content.
  const shown = selectAccountOfferIds(state());
  for (const key of ['rehearsal-1', 'flash-friday-30', 'TOLV-25']) {
    // They are in the store as available offers, so it is the selector that leaves them out.
    expect(statusOf(key)).toBe('Available');
    expect(shown).not.toContain(key);
  }
  expect(selectAvailableCartOfferIds(state())).toEqual([
    'welcome-10',
    'camp-week_12',
    'free-shipping',
    'birthday-5',
    'big-haul-50',
    'footwear-days-10',
    'bike-month-20',
  ]);
});

/**
 * `numberOfUses` differs from the account's default `maxUsages` of 1, which shows where a selected
 * number comes from.
 */
const CONTENT = {
  offerType: 'cart-discount',
  title: 'Ten off',
  ctaLabel: 'Activate',
  activatedLabel: 'Added',
  numberOfUses: 3,
};

// Columns are the case, the account's offer, changes to `CONTENT`, the cart's offers and the
// expected details; null means that there is no such record. The account's limit wins over the
// content's: with both, `maxUsages` is 1, and with content alone it is 3. A cart entry "o" matches
// the key "o_12", but changes the button only if the offer is active.
test.each<[string, object | null, object | null, string[], object]>([
  ['is on the cart', { status: 'Active' }, {}, ['o_12'], { buttonLabel: 'Added' }],
  ['is on the cart under its base key', { status: 'Active' }, {}, ['o'], { buttonLabel: 'Added' }],
  [
    'is active but not on the cart',
    { status: 'Active' },
    {},
    ['p'],
    { buttonLabel: 'Apply to Cart ' },
  ],
  [
    'is an active ticket',
    { status: 'Active' },
    { offerType: 'in-store-ticket' },
    [],
    { buttonLabel: 'Added', offerType: 'In-Store Ticket' },
  ],
  ['is available', {}, {}, ['o'], { buttonLabel: 'Activate', showButton: true, maxUsages: 1 }],
  [
    'hasn’t started yet',
    { status: 'Active', offerDate: { startDate: dayFromNow(2) } },
    {},
    [],
    { status: 'Upcoming', showButton: false, title: 'Ten off' },
  ],
  ['has no content', {}, null, [], { id: 'i1', title: '', buttonLabel: '', offerType: undefined }],
  [
    'the customer doesn’t have',
    null,
    {},
    [],
    { id: '', title: 'Ten off', status: undefined, maxUsages: 3 },
  ],
  [
    'doesn’t exist',
    null,
    null,
    [],
    { id: '', key: '', title: '', status: undefined, maxUsages: 1, usages: 0, showButton: false },
  ],
])('selects the details of an offer that %s', (_, account, content, cartOffers, expected) => {
  const key = 'o_12';
  const { dispatch } = app.store;
  // The case's fields come last, so they override the defaults. Without an account offer the list
  // is empty.
  const offers = account ? [AccountOffersModel({ id: 'i1', key, ...account })] : [];
  dispatch(getAccountOffers.fulfilled(offers, '', undefined, {}));
  const document = { ...CONTENT, ...content, _meta: { deliveryKey: key } };
  const responses = content ? [OfferAnswer({ content: document })] : [];
  dispatch(getOffersContent.fulfilled({ responses }, '', { payload: [] }, {}));
  // Only the selector's input gets this cart; the store itself is left alone.
  const cart = { ...state().cart, cartDetails: { cartOffers } };
  const details = selectOfferDetailsByKey({ ...state(), cart } as never, key);
  expect(details).toMatchObject(expected);
  // Selecting another offer in between must not create a new object.
  selectOfferDetailsByKey({ ...state(), cart } as never, 'other');
  // Each call passes a new state object, so the result must be cached by the parts it uses, and
  // separately for each key.
  expect(selectOfferDetailsByKey({ ...state(), cart } as never, key)).toBe(details);
});

test('an offer can be used from its first day, even if the app stays open overnight', () => {
  // Months count from zero, so this is July 14, two minutes before the offer's first day.
  const now = new Date(2027, 6, 14, 23, 58);
  // Fakes only `Date`, so that real timers and promises keep working.
  vi.useFakeTimers({ now, toFake: ['Date'] });
  const { dispatch } = app.store;
  const key = 'o_12';
  const offer = { key, status: 'Available', offerDate: { startDate: '07/15/2027' } };
  dispatch(getAccountOffers.fulfilled([AccountOffersModel(offer)], '', undefined, {}));
  const responses = [OfferAnswer({ content: { ...CONTENT, _meta: { deliveryKey: key } } })];
  dispatch(getOffersContent.fulfilled({ responses }, '', { payload: [] }, {}));
  // Any action creates a new state.
  const shown = () => ({
    status: selectOfferDetailsByKey({ ...state() }, key).status,
    usable: selectAvailableCartOfferIds({ ...state() }),
  });
  expect(shown()).toEqual({ status: 'Upcoming', usable: [] });
  // Four minutes later it is 00:02 on July 15. Nothing in the store has changed, so a result
  // cached without regard to the day would still say "Upcoming".
  vi.setSystemTime(now.getTime() + 240_000);
  expect(shown()).toEqual({ status: 'Available', usable: [key] });
});

// An offer is left out if it has no content, is hidden in the app or is hidden until a later day.
// Today's date or an unreadable one doesn't hide it.
test('ignores invalid responses of the content service and keeps the others', () => {
  const responses = [
    {},
    { content: null, error: null },
    { error: { data: { deliveryKey: 'lost' } } },
    { content: { hideInApp: true, _meta: { deliveryKey: 'hidden' } } },
    { content: { hideUntil: dayFromNow(1), _meta: { deliveryKey: 'later' } } },
    { content: { hideUntil: dayFromNow(0), _meta: { deliveryKey: 'today' } } },
    { content: { hideUntil: 'never', _meta: { deliveryKey: 'odd' } } },
  ].map(OfferAnswer);
  app.store.dispatch(getOffersContent.fulfilled({ responses }, '', { payload: [] }, {}));
  expect(Object.keys(state().offers.contentOfferEntities)).toEqual(['today', 'odd']);
});

test('adds an offer to the cart when it is activated, and makes it available again when it is removed', async () => {
  await open();
  const { dispatch } = app.store;
  // The account knows the offer as `camp-week_12`, but the cart lists it as `camp-week`.
  await dispatch(activateAccountOffer('camp-week_12'));
  expect(statusOf('camp-week_12')).toBe('Active');
  expect(state().cart.cartDetails?.cartOffers).toEqual(['camp-week']);

  // Removal gets the cart's shorter key and must still find the account's offer.
  await dispatch(removeOfferFromCart({ payload: 'camp-week' }));
  expect(statusOf('camp-week_12')).toBe('Available');
  expect(state().cart.cartDetails?.cartOffers).toEqual([]);
});

test('activates an in-store ticket without an error from the cart', async () => {
  await open();
  await app.store.dispatch(activateAccountOffer('bike-tune'));
  expect(statusOf('bike-tune')).toBe('Active');
  // A ticket is for use in a store, so activating it must not leave a cart error behind.
  expect(state().cart.error).toBeNull();
});

// Activation and adding to the cart are separate steps. Trouble in the second leaves the offer
// active, so the toast must say what became of the cart. A lost response is no failure: the offer
// did reach the cart, so there is no message.
test.each([
  [
    'refuses it',
    { status: 409, body: { message: 'Not with your coupons.' } },
    'Not with your coupons.',
  ],
  ['drops it', { status: 200, body: {} }, 'This offer could not be added to your cart'],
  ['accepts it but the response is lost', { drop: 'answer' as const }, undefined],
])(
  'reports the true result when an offer is activated and the cart %s',
  async (_, trouble, message) => {
    await open();
    sandbox().trouble({ path: '/v5/cart/*/offer', method: 'POST', ...trouble });
    await app.store.dispatch(activateAccountOffer('welcome-10'));
    expect(statusOf('welcome-10')).toBe('Active');
    expect(selectToast(state())?.message).toBe(message);
  },
);

test('activates an offer once after two quick taps', async () => {
  await open();
  // Forgets what sign-in started, so that only the two taps are counted.
  app.started.length = 0;
  const { dispatch } = app.store;
  // The second tap is dispatched before the first has finished.
  await Promise.all([1, 2].map(() => dispatch(activateAccountOffer('welcome-10'))));
  expect(app.started.filter((type) => type === 'addOfferToCart')).toHaveLength(1);
});

test('accepts a change whose response was lost', async () => {
  await open();
  const { dispatch } = app.store;
  // The server makes the change, but its answer never arrives. The app must find out the true
  // status instead of reporting an error.
  sandbox().trouble({ path: '/v5/offers/*/welcome-10', drop: 'answer', times: 2 });
  await dispatch(activateAccountOffer('welcome-10'));
  expect(statusOf('welcome-10')).toBe('Active');
  sandbox().trouble({ path: '/v5/cart/*/offer', drop: 'answer' });
  await dispatch(removeOfferFromCart({ payload: 'welcome-10' }));
  expect(statusOf('welcome-10')).toBe('Available');
  expect(selectOffersErrorMessage(state())).toBe('');
});

test('deactivates an offer that is removed from the cart before the offers have loaded', async () => {
  // Keeps the account's offers out of the store, so removal can't look up the full key there.
  sandbox().trouble({ path: '/v5/offers', status: 500, times: 9 });
  await open();
  sandbox().clearTrouble();
  const key = 'camp-week_12';
  const { world } = sandbox();
  const offer = accountOffersOf(world, 'nora.newell').get(key);
  // Edits the sandbox directly, as if the offer had been activated and put on the cart earlier.
  Object.assign(offer ?? {}, { status: 'Active' });
  cartOf(world, 'nora.newell').offers = [key];
  await app.store.dispatch(removeOfferFromCart({ payload: 'camp-week' }));
  // Checks the server's own record, since the store had no offers to begin with.
  expect(offer?.status).toBe('Available');
});

// A refusal calls `onError`. A 304 calls neither callback, because nothing was removed and nothing
// failed.
test.each([
  ['is refused', { status: 409 }, ['failed']],
  ['changes nothing', { status: 304 }, []],
])('keeps an offer active when its removal %s', async (_, trouble, expected) => {
  await open();
  const heard: string[] = [];
  sandbox().trouble({ path: '/v5/cart/*/offer', ...trouble });
  await app.store.dispatch(
    removeOfferFromCart({
      payload: 'footwear-days-10',
      onSuccess: () => heard.push('removed'),
      onError: () => heard.push('failed'),
    }),
  );
  expect(heard).toEqual(expected);
  expect(statusOf('footwear-days-10')).toBe('Active');
  // The offer must not stay pending after either outcome, or it would look busy for good.
  expect(state().cart.isPendingOfferIds).toEqual([]);
});

test('a list that was requested before an offer changed doesn’t undo the change', async () => {
  await open();
  const { dispatch } = app.store;
  sandbox().trouble({ path: '/v5/offers*', overtaken: true });
  // Requested before the change but awaited after it, so its answer may hold the old status.
  const list = dispatch(getAccountOffers());
  await dispatch(deactivateAccountOffer('footwear-days-10'));
  const { payload } = await list;
  // Looks at the operation's own result rather than the store, so the newer status must already be
  // in the list it returns.
  expect(payload).toContainEqual(
    expect.objectContaining({ key: 'footwear-days-10', status: 'Available' }),
  );
});

test('shows a refusal until the next attempt, and changes nothing', async () => {
  await open();
  await app.store.dispatch(activateAccountOffer('team-season-10'));
  expect(state().offers.error?.messageFromData).toBe('This offer has already been redeemed.');
  // The refusal ends the action, so the cart isn't left waiting.
  expect(state().cart.isPendingOfferAction).toBe(false);
  expect(statusOf('team-season-10')).toBe('Redeemed');
  // The next attempt clears the error even though it is for another offer.
  await app.store.dispatch(activateAccountOffer('welcome-10'));
  expect(state().offers.error).toBeNull();

  // Here the request itself never arrives, so unlike a lost answer this is a real failure.
  sandbox().trouble({ path: '/v5/offers/activate/*', drop: 'request' });
  await app.store.dispatch(activateAccountOffer('birthday-5'));
  expect(selectOffersErrorMessage(state())).toBe(UIMessages.NO_CONNECTION);
});

test('keeps offers for a customer who signs in again, and removes them for another one', async () => {
  await open();
  await app.store.dispatch(authLogoutCustomer());
  await app.rest();
  // The account's offers outlast signing out, but their content doesn't. The next sign-in decides
  // whether they stay.
  expect(state().offers.accountOfferIds.length).toBeGreaterThan(12);
  expect(state().offers.contentOfferEntities).toEqual({});

  await signIn(CUSTOMERS.employee);
  await app.rest();
  expect(state().offers.accountOfferEntities).toEqual({});
  app.started.length = 0;
  await app.store.dispatch(getOffersData());
  // For an employee the operation ends without starting any request for offers or content.
  expect(app.started).toEqual(['getOffersData']);
});

test('doesn’t add an offer to the next cart after the customer has signed out', async () => {
  await open();
  // Holds the activation back so that it is still running when the customer signs out.
  sandbox().trouble({ path: '/v5/offers/activate/*', late: 60_000 });
  const activation = app.store.dispatch(activateAccountOffer('welcome-10'));
  await app.store.dispatch(authLogoutCustomer());
  // Creates the next cart before the activation finishes, so there is one that the offer could
  // wrongly be added to.
  await app.store.dispatch(getCart());
  // Releases the delayed response, and the activation then ends in a session that is no longer its
  // own.
  sandbox().clearTrouble();
  await activation;
  expect(app.started).not.toContain('addOfferToCart');
});
