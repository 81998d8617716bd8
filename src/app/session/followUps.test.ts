/*
 * Checks what the features do after a sign-in and a sign-out: which data is loaded and in which
 * order, and what is cleared or kept. The tests run the real operations against the sandbox and
 * read the results from the store, the phone's storage and the app's list of started operations.
 */
import { beforeEach, expect, test } from 'vitest';
import { authenticateUser } from '@/api/auth/authenticateUser';
import { authLogoutCustomer } from '@/api/auth/operations';
import { AuthService } from '@/api/session/AuthService';
import { AsyncStorageKeys } from '@/core/config/storageKeys';
import { ContentKeys } from '@/features/content/documents/contentKeys';
import { getContentPage } from '@/features/content/documents/operations';
import { setPreviewEnabled } from '@/features/content/preview/slice';
import { setOnWayForOrder } from '@/features/orders/tracker/slice';
import { KeyValueStore } from '@/platform/keyValueStore';
import { testApp } from '@/testing/app';
import { testSandbox } from '@/testing/sandbox';
import { CUSTOMERS, signIn, signInWithGoogle } from '@/testing/session';

const sandbox = testSandbox();
let app: ReturnType<typeof testApp>;
const state = () => app.store.getState();

async function beGuest() {
  await authenticateUser();
  await app.rest();
  // Empties the list of started operations, so that the positions checked after a sign-in don't
  // include what the guest session loaded.
  app.started.length = 0;
}

beforeEach(async () => {
  await AuthService.deleteAuth();
  app = testApp();
});

/**
 * The two orders differ only in the registries: last of the four after an email sign-in, but
 * second after one with a provider.
 */
const BY_EMAIL = ['getAccountInfo', 'getOffersData', 'getSavedList', 'getAccountRegistries'];
const BY_PROVIDER = ['getAccountInfo', 'getAccountRegistries', 'getOffersData', 'getSavedList'];

test.each([
  ['email', signIn, [...BY_EMAIL, 'getCart', 'getOrders']],
  ['Google', signInWithGoogle, [...BY_PROVIDER, 'getCart', 'getOrders']],
])('a sign-in with %s loads the customer’s data in order', async (_, enter, expected) => {
  await beGuest();
  await enter();
  // Skips the first started operation and compares the next six, so a missing, additional or
  // swapped load among them fails the test.
  expect(app.started.slice(1, 1 + expected.length)).toEqual(expected);
  expect(state().wallet.sessionAuthTimestamp).toBeGreaterThan(0);
  await app.rest();
});

test('removes previewed content when the editor signs out', async () => {
  const opening = () => state().amp.deliveryIds.Homepage?.[0];
  await signIn(CUSTOMERS.employee);
  await app.rest();
  app.store.dispatch(setPreviewEnabled(true));
  const look = () => app.store.dispatch(getContentPage({ payload: ContentKeys.HOMEPAGE }));
  await look();
  expect(opening()).toBe('delivery-first-snow-hero');
  // The preview arrives after the sign-out, and loading the published page fails at first.
  sandbox().trouble({ path: '/amplience-preview*/Homepage', delay: 1000 });
  sandbox().trouble({ path: '/amplience/*/Homepage', status: 500 });
  look();
  await app.store.dispatch(authLogoutCustomer());
  await app.rest();
  expect(opening()).toBe('delivery-lake-season-hero');
  // The late preview must not get into the store either, even if no page refers to it.
  expect(state().amp.slotContent).not.toHaveProperty('delivery-first-snow-hero');
});

test('a sign-out clears the customer’s data, but not the phone’s', async () => {
  // The first key is in the list that clearUserState removes, the second one isn't.
  const { SHOW_CONNECT_PROMPT, ONBOARDING_COMPLETE } = AsyncStorageKeys;
  for (const key of [SHOW_CONNECT_PROMPT, ONBOARDING_COMPLETE]) {
    await KeyValueStore.setItem(key, 'true');
  }
  await beGuest();
  await signIn();
  await app.rest();
  app.store.dispatch(setOnWayForOrder('Q1000234'));
  // Makes sure that there is something to clear. Otherwise the check for an empty list below would
  // pass without a sign-out.
  expect(state().savedList.savedListIds).not.toEqual([]);

  await app.store.dispatch(authLogoutCustomer());
  await app.rest();
  expect(state()).toMatchObject({
    account: { customer: null },
    cart: { itemIds: [] },
    orders: { onlineOrderIds: [] },
    orderTracker: { orderNumber: null },
    savedList: { savedListIds: [] },
    wallet: { sessionAuthTimestamp: null },
  });
  // The site's settings are the same for every shopper.
  expect(state().settings.settings).not.toBeNull();
  expect(await KeyValueStore.getItem(SHOW_CONNECT_PROMPT)).toBeNull();
  expect(await KeyValueStore.getItem(ONBOARDING_COMPLETE)).toBe('true');
});
