import { beforeEach, expect, test, vi } from 'vitest';
import { authenticateUser } from '@/api/auth/authenticateUser';
import { AuthThirdPartyProviderEnum } from '@/api/auth/models';
import { authLogoutCustomer, authThirdPartyCustomer } from '@/api/auth/operations';
import { AuthService } from '@/api/session/AuthService';
import { restoreFilledCarts } from '@/features/cart/filledCarts';
import { getCart } from '@/features/cart/operations';
import { testApp } from '@/testing/app';
import { testSandbox } from '@/testing/sandbox';
import { CUSTOMERS, forgetInMemory, signIn } from '@/testing/session';
import type { Trouble } from '../../../sandbox/http/trouble';
import { cartOf, carts } from '../../../sandbox/routes/cart';

const sandbox = testSandbox();
let app: ReturnType<typeof testApp>;

beforeEach(async () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  await AuthService.deleteAuth();
  carts(sandbox().world).clear();
  app = testApp();
});

const ownLines = () => cartOf(sandbox().world, AuthService.customerId ?? '').items;

/** A guest or a customer with two tents in the cart. */
async function fillCart(shopper: 'Guest' | 'Customer') {
  await authenticateUser();
  if (shopper === 'Customer') await signIn();
  await app.rest();
  ownLines().push({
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

const renew = authenticateUser;

async function restart() {
  await forgetInMemory();
  await restoreFilledCarts();
  app = testApp();
  await renew();
}

const signInWithGoogle = () =>
  app.store.dispatch(
    authThirdPartyCustomer({
      payload: {
        idToken: 'token',
        provider: AuthThirdPartyProviderEnum.GOOGLE,
        email: 'gale.harrow@quorvel.example',
      },
    }),
  );

const on = (path: string, trouble: Omit<Trouble, 'path'>): Trouble => ({
  path: `/v5/${path}`,
  ...trouble,
});
const REFUSED = on('auth/refresh', { status: 401, times: 2 });
const UNANSWERED = on('auth/refresh', { drop: 'answer' });
const BROKEN = on('auth/refresh', { status: 500, times: 3 });

test.each<[string, 'Guest' | 'Customer', Trouble[], (() => Promise<unknown>)[], string]>([
  ['a refused refresh', 'Guest', [REFUSED], [renew], 'Guest'],
  ['a refused refresh', 'Customer', [REFUSED], [renew], 'Guest'],
  ['a refresh whose answer is lost', 'Guest', [UNANSWERED], [renew], 'Guest'],
  ['a refresh whose answer is lost', 'Customer', [UNANSWERED], [renew], 'Guest'],
  ['a refresh that fails', 'Customer', [BROKEN], [renew], 'Guest'],
  ['a session that ended with the app', 'Guest', [REFUSED], [restart], 'Guest'],
  [
    'two sessions refused, one after the other',
    'Customer',
    [on('auth/refresh', { status: 401, times: 4 })],
    [renew, renew],
    'Guest',
  ],
  [
    'a guest session that is refused at first',
    'Guest',
    [BROKEN, on('auth/guest', { status: 403 })],
    [renew, renew],
    'Guest',
  ],
  [
    'a takeover whose answers are lost before the next session ends',
    'Guest',
    [
      on('auth/refresh', { status: 500, times: 6 }),
      on('cart/takeover', { drop: 'answer', times: 3 }),
    ],
    [renew, renew],
    'Guest',
  ],
  ['a sign-in', 'Guest', [], [signIn], 'Customer'],
  ['a sign-in with Google', 'Guest', [], [signInWithGoogle], 'Customer'],
  ['a sign-in after the session has ended', 'Customer', [BROKEN], [renew, signIn], 'Customer'],
  [
    'a sign-in whose takeover fails once',
    'Guest',
    [on('cart/takeover', { status: 500 })],
    [signIn],
    'Customer',
  ],
  [
    'a sign-in whose takeover fails until the app has been closed',
    'Guest',
    [on('cart/takeover', { status: 500, times: 3 })],
    [signIn, restart, () => app.store.dispatch(getCart())],
    'Customer',
  ],
  [
    'a sign-in during a slow refresh that is refused',
    'Guest',
    [on('auth/refresh', { status: 401, delay: 100 })],
    [() => Promise.all([renew(), signIn()])],
    'Customer',
  ],
  [
    'a sign-in during a slow takeover',
    'Guest',
    [REFUSED, on('cart/takeover', { delay: 100 })],
    [renew, signIn],
    'Customer',
  ],
])('%s of a %s leaves the products in the cart', async (_, shopper, troubles, steps, last) => {
  await fillCart(shopper);
  for (const trouble of troubles) sandbox().trouble(trouble);
  for (const step of steps) {
    await step();
    await app.rest();
  }
  expect(AuthService.isGuest ? 'Guest' : 'Customer').toBe(last);
  expect(ownLines()).toMatchObject([{ name: 'Tent', quantity: 2 }]);
  expect(app.store.getState().cart.itemIds).toEqual(['line-1']);
  const everywhere = [...carts(sandbox().world).values()].flatMap(({ items }) => items);
  expect(everywhere).toHaveLength(1);
});

test.each<[string, () => Promise<unknown>]>([
  ['another customer signs in', () => signIn(CUSTOMERS.new)],
  ['the customer signs out', () => app.store.dispatch(authLogoutCustomer())],
])('when %s, a cart waits for its customer', async (_, change) => {
  await fillCart('Customer');
  const customers = ownLines();
  await change();
  await app.rest();
  expect(ownLines()).toEqual([]);
  expect(app.store.getState().cart.itemIds).toEqual([]);
  expect(customers).toHaveLength(1);
  await signIn();
  await app.rest();
  expect(app.store.getState().cart.itemIds).toEqual(['line-1']);
});
