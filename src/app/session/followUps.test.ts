import { beforeEach, expect, test, vi } from 'vitest';
import { authenticateUser } from '@/api/auth/authenticateUser';
import { AuthThirdPartyProviderEnum } from '@/api/auth/models';
import { authLogoutCustomer, authThirdPartyCustomer } from '@/api/auth/operations';
import { AuthService } from '@/api/session/AuthService';
import { AsyncStorageKeys } from '@/core/config/storageKeys';
import { getCart } from '@/features/cart/operations';
import { setOnWayForOrder } from '@/features/orders/slice';
import { KeyValueStore } from '@/platform/keyValueStore';
import { testApp } from '@/testing/app';
import { testSandbox } from '@/testing/sandbox';
import { CUSTOMERS, signIn } from '@/testing/session';
import { cartOf } from '../../../sandbox/routes/cart';

const sandbox = testSandbox();
let app: ReturnType<typeof testApp>;
const state = () => app.store.getState();

/** A guest, with a tent in the cart when told so. */
async function beGuest({ hasTent }: { hasTent: boolean }) {
  await authenticateUser();
  if (hasTent) {
    cartOf(sandbox().world, AuthService.customerId ?? '').items.push({
      itemId: 'line-1',
      productId: 'p1',
      name: 'Tent',
      sku: 's1',
      quantity: 2,
      unitPrice: 99.5,
      pickUpFromStoreId: null,
      variantAttributes: {},
    });
    await app.store.dispatch(getCart());
  }
  await app.rest();
  app.started.length = 0;
}

const signInWithGoogle = (shouldTakeoverCart: boolean) =>
  app.store.dispatch(
    authThirdPartyCustomer({
      payload: {
        idToken: 'token',
        provider: AuthThirdPartyProviderEnum.GOOGLE,
        email: shouldTakeoverCart ? 'gale.harrow@quorvel.example' : 'wren.harrow@quorvel.example',
        shouldTakeoverCart,
      },
    }),
  );

beforeEach(async () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  await AuthService.deleteAuth();
  app = testApp();
});

const BY_EMAIL = ['getAccountInfo', 'getOffersData', 'getSavedList', 'getAccountRegistries'];
const BY_PROVIDER = ['getAccountInfo', 'getAccountRegistries', 'getOffersData', 'getSavedList'];

test.each([
  ['e-mail with a full cart', true, signIn, [...BY_EMAIL, 'takeoverCart']],
  [
    'e-mail with an empty cart',
    false,
    () => signIn(CUSTOMERS.new),
    [...BY_EMAIL, 'getCart', 'getOrders'],
  ],
  ['Google for the cart', true, () => signInWithGoogle(true), [...BY_PROVIDER, 'takeoverCart']],
  ['Google', true, () => signInWithGoogle(false), [...BY_PROVIDER, 'getCart', 'getOrders']],
])('a sign-in by %s loads what the customer has, in order', async (_, hasTent, enter, expected) => {
  await beGuest({ hasTent });
  await enter();
  const [, ...followed] = app.started.filter((name) => name !== 'getAddresses');
  expect(followed.slice(0, expected.length)).toEqual(expected);
  expect(state().wallet.sessionAuthTimestamp).toBeGreaterThan(0);
  await app.rest();
  expect(state().cart.itemIds).toHaveLength(expected.includes('takeoverCart') ? 1 : 0);
});

test.each([
  [true, 'takeoverCart'],
  [false, 'getCart'],
])('a guest whose session ended keeps the cart (with a tent: %s)', async (hasTent, operation) => {
  await beGuest({ hasTent });
  await AuthService.deleteRefreshToken();
  await authenticateUser();
  expect(app.started).toEqual(expect.arrayContaining([operation, 'settings']));
  await app.rest();
  expect(state().cart.itemIds).toHaveLength(hasTent ? 1 : 0);
});

test('a sign-out forgets the customer, but not what belongs to the phone', async () => {
  const { SHOW_CONNECT_PROMPT, ONBOARDING_COMPLETE } = AsyncStorageKeys;
  for (const key of [SHOW_CONNECT_PROMPT, ONBOARDING_COMPLETE]) {
    await KeyValueStore.setItem(key, 'true');
  }
  await beGuest({ hasTent: true });
  await signIn();
  await app.rest();
  app.store.dispatch(setOnWayForOrder('Q1000234'));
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
  // The site's switches are everyone's.
  expect(state().settings.settings).not.toBeNull();
  expect(await KeyValueStore.getItem(SHOW_CONNECT_PROMPT)).toBeNull();
  expect(await KeyValueStore.getItem(ONBOARDING_COMPLETE)).toBe('true');
});
