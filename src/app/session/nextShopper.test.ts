/*
 * Checks that nothing about one customer is left for the next shopper. The first tests sign Casey
 * in, use many features, end the session in various ways and then search the store, the phone's
 * storage and the reports to outside services for Casey's data. The last test needs no session: it
 * changes the fields of the initial state, sends the actions that forget a shopper and compares
 * what is left with a list of fields that aren't personal.
 */
import { configureStore } from '@reduxjs/toolkit';
import { beforeEach, expect, test, vi } from 'vitest';
import { getAccountInfo } from '@/api/account/operations';
import { getAddresses } from '@/api/addresses/operations';
import { authenticateUser } from '@/api/auth/authenticateUser';
import { authDeleteCustomer, authLogoutCustomer } from '@/api/auth/operations';
import { getPaymentMethods } from '@/api/payment-methods/operations';
import { AuthService } from '@/api/session/AuthService';
import { Keychain } from '@/api/session/Keychain';
import { noteUnfinished } from '@/api/session/unfinished';
import { AsyncStorageKeys, LocalStore } from '@/core/config/storageKeys';
import { shopperForgotten } from '@/core/store/shopper';
import { dispatch } from '@/core/store/store';
import { openSavedStatement, saveAndOpenStatement } from '@/features/card/statements/statementFile';
import { startCheckout } from '@/features/cart/startCheckout';
import { setOnWayForOrder } from '@/features/orders/tracker/slice';
import { getProduct } from '@/features/products/record/operations';
import { addRecentSearch } from '@/features/search/screen/recentSearches';
import { addSignedUpSku } from '@/features/variants/fulfillment/in-stock-email/slice';
import { KeyValueStore } from '@/platform/keyValueStore';
import { testApp } from '@/testing/app';
import { testSandbox } from '@/testing/sandbox';
import { CUSTOMERS, signIn, simulateRestart } from '@/testing/session';
import { rootReducer } from '../store/slices';
import { clearUserState } from './clearUserState';

const sandbox = testSandbox();
let app: ReturnType<typeof testApp>;

beforeEach(async () => {
  await AuthService.deleteAuth();
  await KeyValueStore.clear();
  // The reports are collected in a global list, so those of an earlier test would otherwise count
  // as known here.
  globalThis.__reports = [];
  app = testApp();
});

/** Random ids can contain the last digits of Casey's cards too, but not as a whole word. */
const CARDS = String.raw`(?<![\w-])(?:4417|0925)(?![\w-])`;
/**
 * The parts are alternatives of one pattern, which ignores upper and lower case. Within CARDS,
 * 4417 in quotes is found, but ab-4417 isn't, because of the hyphen before it.
 */
const OF_CASEY = `casey|cardwell|Q1000|99001122|60064900|Summer trip|Quarry|Larkspur|${CARDS}|Truck`;

/** Signs Casey in and uses many features. Returns a function that finds Casey's data in a value. */
async function shopAsCasey() {
  await authenticateUser();
  await signIn(CUSTOMERS.cardHolder);
  await app.rest();
  dispatch(getAddresses());
  dispatch(getPaymentMethods());
  dispatch(startCheckout());
  dispatch(setOnWayForOrder('Q1000234'));
  // These values contain the name Casey, so that the pattern finds them wherever the app puts
  // them.
  dispatch(addSignedUpSku('casey-sku'));
  dispatch(addRecentSearch('tent for Casey'));
  await KeyValueStore.setItem(AsyncStorageKeys.CONNECT_PROMPT_INTERACTION_DATE, 'Casey');
  await app.rest();
  const { sscId } = app.store.getState().account.customer ?? {};
  // Built only after the sign-in, because the sscId comes from the loaded account. Up to 40
  // characters on both sides belong to a match, so a failing test shows where the trace was found.
  const text = new RegExp(`.{0,40}(${OF_CASEY}|${sscId}).{0,40}`, 'gi');
  return (place: unknown) => JSON.stringify(place).match(text) ?? [];
}

/** Returns what the outside services currently know about the shopper. */
function reported() {
  const known: Record<string, unknown> = {};
  // Replays the calls in their order, so a value that was overwritten later no longer counts as
  // known.
  for (const { service, call, details } of globalThis.__reports ?? []) {
    const [first, second] = details;
    // Profile values are nested instead of replaced: after A and B, the profile is [[undefined,
    // A], B]. Both can be found until a reset drops them together.
    if (call === 'resetProfile') known.profile = undefined;
    else if (call === 'setUserProperty') known[String(first)] = second;
    else if (call === 'setUserProperties') Object.assign(known, first);
    else if (call === 'setUserId') known.crashReports = first;
    else if (service === 'marketing' && call.startsWith('set'))
      known.profile = [known.profile, first];
  }
  return known;
}

/**
 * Signs out while the account is being reloaded and the phone is being registered for push
 * messages.
 */
async function signOutWhileLoading() {
  dispatch(getAccountInfo());
  // Waits until setEmail is the latest report, which marks the moment in the middle of the
  // loading. Signing out before or after it would test a different case.
  await vi.waitFor(() => expect(globalThis.__reports?.at(-1)?.call).toBe('setEmail'));
  await dispatch(authLogoutCustomer());
}

async function restart() {
  await simulateRestart();
  // Simulates restored data.
  dispatch(setOnWayForOrder('Q1000234'));
  await authenticateUser();
}

/**
 * Returns a function, so that the trouble starts only when the test ends the session. Set earlier,
 * it could already hit Casey's own sign-in.
 */
const troubled = (path: string, status: number, end: () => Promise<unknown>) => () => {
  sandbox().trouble({ path: `/v5/${path}`, status, times: 3 });
  return end();
};

test.each<[string, () => Promise<unknown>]>([
  ['a sign-out', () => dispatch(authLogoutCustomer())],
  ['a sign-out while the account is loading', signOutWhileLoading],
  ['a refused renewal', troubled('auth/refresh', 401, authenticateUser)],
  ['a renewal that fails', troubled('auth/refresh', 500, authenticateUser)],
  ['a renewal that fails after a restart', troubled('auth/refresh', 500, restart)],
  [
    'a sign-out without a new guest session',
    troubled('auth/guest', 503, () => dispatch(authLogoutCustomer())),
  ],
  ['the deletion of the account', () => dispatch(authDeleteCustomer())],
  ['another sign-in', () => signIn(CUSTOMERS.employee)],
])('removes all traces of the customer after %s', async (_, end) => {
  const traces = await shopAsCasey();
  // Without these two checks, a pattern that finds nothing at all would pass the test as well.
  expect(traces(app.store.getState()).length).toBeGreaterThan(20);
  expect(traces(reported()).length).toBeGreaterThan(0);
  // The sandbox returns the same lists for every customer.
  for (const list of ['offers', 'orders', 'wishlist']) {
    sandbox().trouble({ path: `/v5/${list}`, status: 500, times: 9 });
  }
  await end();
  await app.rest();

  // Takes three slices out of the check. Offers and recent searches are checked at the end, after
  // the next sign-in, and the activity log holds only counts by customer id.
  const { activityLog, offers, recentSearches, ...state } = app.store.getState();
  expect(traces(state)).toEqual([]);
  expect(traces(reported())).toEqual([]);
  // The push entries contain the last customer's id. The app only compares it, and never shows it.
  const keys = (await KeyValueStore.getAllKeys()).filter((key) => !key.startsWith('@Push'));
  expect(traces(await KeyValueStore.getItems(keys))).toEqual([]);

  // Offers and searches stay in case the same customer signs in again.
  await signIn(CUSTOMERS.employee);
  const { offers: nextOffers, recentSearches: nextSearches } = app.store.getState();
  expect(traces([nextOffers, nextSearches])).toEqual([]);
});

/** The server has deleted the account, but the app was closed before it knew. */
async function findAccountDeleted() {
  // The note has to exist before the app authenticates, because the refused renewal is what tells
  // it that the account is gone.
  await noteUnfinished('delete account');
  await authenticateUser();
}

test.each<[string, () => Promise<unknown>]>([
  ['the shopper deletes the account', () => dispatch(authDeleteCustomer())],
  ['the app finds out later', troubled('auth/refresh', 401, findAccountDeleted)],
])('removes all of a customer’s data from the phone when %s', async (_, end) => {
  const traces = await shopAsCasey();
  await Keychain.setItem(LocalStore.Credentials, 'Casey’s password');
  // Viewing a product leaves its id on the phone. The id isn't part of Casey's pattern, so it is
  // checked separately before and after the deletion.
  dispatch(getProduct({ payload: { id: '100001' } }));
  await app.rest();
  const stored = async () => [
    app.saved(),
    await KeyValueStore.getItems(await KeyValueStore.getAllKeys()),
    await Promise.all(Object.values(LocalStore).map((key) => Keychain.getItem(key))),
  ];
  const noted = async () => JSON.stringify(await stored());
  // The push entry may be written a little later, so this polls for it. Here, unlike in the test
  // above, the push entries must disappear too.
  await expect.poll(noted).toContain('@PushNotifications:currentUserId');
  expect(await noted()).toContain('100001');
  const cardStatement = { customerId: 'casey', cardId: 'card-3307', statementDate: '2026-12-05' };
  await saveAndOpenStatement(cardStatement, 'JVBERg==');
  await end();
  await app.rest();
  // False means that the statement can no longer be opened from the phone, although it was saved
  // before the deletion.
  expect(await openSavedStatement(cardStatement)).toBe(false);
  expect(traces(await stored())).toEqual([]);
  expect(await noted()).not.toContain('100001');
});

/** State that isn't personal: whole slices, or single fields of a slice. */
const NOT_PERSONAL = [
  'algoliaRecommenderProducts',
  'amp',
  'auth',
  'categories',
  'categoryDetails',
  'comments',
  'disableScroll',
  'errors.hasConnectionError',
  'location',
  'menu',
  'notice',
  'notifications',
  'productQuestions',
  'products.attributesByPrice',
  'products.availableVariants',
  'products.products',
  'products.selectedFulfillmentMethod',
  'products.selectedVariants',
  'products.storesProductIsAvailableAt',
  'products.variantAttributes',
  'remoteConfig',
  'reviews.error',
  'reviews.failedDetails',
  'reviews.failedPagination',
  'reviews.failedSummary',
  'reviews.nextPageQueries',
  'reviews.reviewDetailEntities',
  'reviews.reviewQueries',
  'reviews.reviewSummaryEntities',
  'screen',
  'settings',
  'sizeChart',
  'storeById',
  'storeByIdForBOPIS',
  'stores',
  'toasts',
  'toggle',
  // Counts by customer id. No screen shows them.
  'activityLog',
];

/** Returns a different value of the same type. */
function other(value: unknown): unknown {
  if (typeof value === 'boolean') return !value;
  if (typeof value === 'number') return value + 1;
  if (Array.isArray(value)) return [...value, 'Casey'];
  // The type of null is 'object' too, so the second condition sends it to the last case: null
  // becomes 'Casey', while {} becomes an object with that name.
  return typeof value === 'object' && value ? { ...value, name: 'Casey' } : 'Casey';
}

type Slices = Record<string, Record<string, unknown>>;

test('resets all state when the shopper changes, except for fields that aren’t personal', () => {
  const filled: Slices = {};
  // An undefined state makes the reducer return its initial state, so new slices and fields take
  // part in the test without being listed.
  for (const [key, slice] of Object.entries(rootReducer(undefined, { type: 'start' }))) {
    filled[key] = Object.fromEntries(
      Object.entries(slice).map(([field, value]) => [field, other(value)]),
    );
  }
  const store = configureStore({
    reducer: rootReducer,
    preloadedState: filled as object,
    middleware: (getDefault) => getDefault({ serializableCheck: false }),
  });

  clearUserState(store.dispatch);
  // clearUserState sends only the 'userState' scope. The other three are sent here, so that the
  // result shows what survives all four.
  store.dispatch(shopperForgotten('customer'));
  store.dispatch(shopperForgotten('drafts'));
  store.dispatch(shopperForgotten('leftovers'));

  const state = store.getState() as unknown as Slices;
  // A field counts as kept if it still holds the very value that was filled in. Since that value
  // differs from the initial one, a field that was reset can't match. Fields that start with
  // isPending are left out.
  const kept = Object.entries(filled).flatMap(([key, slice]) =>
    Object.keys(slice)
      .filter((field) => !field.startsWith('isPending') && state[key]?.[field] === slice[field])
      .map((field) => `${key}.${field}`),
  );
  // The dot keeps similar names apart: 'stores' covers the fields of that slice, but not those of
  // 'storeById'.
  const isKnown = (name: string) =>
    NOT_PERSONAL.some((known) => name === known || name.startsWith(`${known}.`));
  // A new field that survives the reset fails here until it is either reset or added to the list.
  // A listed field that is reset causes no failure.
  expect(kept.filter((name) => !isKnown(name))).toEqual([]);
});
