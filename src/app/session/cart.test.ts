/*
 * Checks that the products in a cart survive changes of session: refused or failing renewals,
 * restarts, sign-ins and sign-outs. The tests put products into the sandbox's carts, script the
 * server's failures as troubles and then run steps, waiting until the app is at rest. They compare
 * two views: the lines that the sandbox holds for the current customer id, and the item ids in the
 * app's store. The app variable is shared by the helpers and replaced by a restart, so they read
 * it only when they are called.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { authenticateUser } from '@/api/auth/authenticateUser';
import { authLogoutCustomer } from '@/api/auth/operations';
import { AuthService } from '@/api/session/AuthService';
import { Keychain } from '@/api/session/Keychain';
import { renewSession } from '@/api/session/renewSession';
import { LocalStore } from '@/core/config/storageKeys';
import { addToCart } from '@/features/cart/adding/addToCart';
import { getCart } from '@/features/cart/operations';
import { restoreFilledCarts } from '@/features/cart/takeover/filledCarts';
import { AddToCartTypes } from '@/features/products/addToCartTypes';
import { testApp } from '@/testing/app';
import { testSandbox } from '@/testing/sandbox';
import { CUSTOMERS, signIn, signInWithGoogle, simulateRestart } from '@/testing/session';
import { type CartLine, cartOf, carts } from '../../../sandbox/cart/cart';
import { addProduct } from '../../../sandbox/cart/changes';
import { catalogue } from '../../../sandbox/catalogue/catalogue';
import type { Trouble } from '../../../sandbox/http/trouble';

const sandbox = testSandbox();
let app: ReturnType<typeof testApp>;

beforeEach(async () => {
  await AuthService.deleteAuth();
  // One test counts the lines in all carts of the sandbox, so a cart left by an earlier test would
  // make it fail.
  carts(sandbox().world).clear();
  app = testApp();
});

type Shopper = 'guest' | 'customer';

const chair = () => catalogue(sandbox().world).named('Oakhollow Rocker Chair').id;
/**
 * Looks up the customer id at the moment of the call. After a change of session, the same call
 * therefore reads a different cart.
 */
const ownLines = () => cartOf(sandbox().world, AuthService.customerId ?? '').items;
const shownLines = () => app.store.getState().cart.itemIds;
const idsOf = (lines: CartLine[]) => lines.map(({ itemId }) => itemId);

/** Puts two chairs into the shopper's cart. */
async function fillCart(shopper: Shopper) {
  await authenticateUser();
  if (shopper === 'customer') await signIn();
  await app.rest();
  // This changes the sandbox's cart directly, so the store learns of the chairs only through
  // getCart on the next line.
  addProduct(sandbox().world, AuthService.customerId ?? '', { sku: chair(), quantity: 2 });
  await app.store.dispatch(getCart());
}

const renew = renewSession;

/**
 * The list of filled carts is restored before the renewal, because the renewal may start a new
 * session that has to take those carts over. The new app replaces the old one before the renewal,
 * so the later checks look at its store.
 */
async function restart() {
  await simulateRestart();
  await restoreFilledCarts();
  app = testApp();
  await renew();
}

const load = () => app.store.dispatch(getCart());

const at = (path: string, trouble: Omit<Trouble, 'path'>): Trouble => ({
  path: `/v5/${path}`,
  ...trouble,
});
/**
 * The three ways in which a renewal goes wrong here. In the table below, a customer whose renewal
 * is refused or fails ends as a guest, while one whose response was lost stays a customer unless
 * the app restarts.
 */
const REFUSED = at('auth/refresh', { status: 401, times: 2 });
const UNANSWERED = at('auth/refresh', { drop: 'answer' });
const BROKEN = at('auth/refresh', { status: 500, times: 3 });

// The columns are the shopper who fills the cart, the situation for the title, the kind of shopper
// expected at the end, the steps in their order, and the troubles.
test.each<[Shopper, string, Shopper, (() => Promise<unknown>)[], Trouble[]]>([
  ['guest', 'a refused refresh', 'guest', [renew], [REFUSED]],
  ['customer', 'a refused refresh', 'guest', [renew], [REFUSED]],
  ['guest', 'a refresh whose response is lost', 'guest', [renew], [UNANSWERED]],
  ['customer', 'a refresh whose response is lost', 'customer', [renew], [UNANSWERED]],
  [
    'customer',
    'a refresh whose response is lost, and a restart',
    'guest',
    [renew, restart],
    [UNANSWERED],
  ],
  ['customer', 'a refresh that fails', 'guest', [renew], [BROKEN]],
  ['guest', 'a session that ends while the app is closed', 'guest', [restart], [REFUSED]],
  ['customer', 'two refused sessions', 'guest', [renew, renew], [REFUSED, REFUSED]],
  [
    'guest',
    'a new session that is refused at first',
    'guest',
    [renew, renew],
    [BROKEN, at('auth/guest', { status: 403 })],
  ],
  [
    'guest',
    'a takeover without a response, followed by another lost session',
    'guest',
    [renew, renew],
    [BROKEN, BROKEN, at('cart/takeover', { drop: 'answer', times: 3 })],
  ],
  ['guest', 'a sign-in', 'customer', [signIn], []],
  ['guest', 'a sign-in with Google', 'customer', [signInWithGoogle], []],
  ['customer', 'a lost session and a new sign-in', 'customer', [renew, signIn], [BROKEN]],
  [
    'guest',
    'a takeover that fails once',
    'customer',
    [signIn],
    [at('cart/takeover', { status: 500 })],
  ],
  [
    'guest',
    'a takeover that is refused until the app has been closed',
    'customer',
    [signIn, restart, load],
    [at('cart/takeover', { status: 403 })],
  ],
  [
    'guest',
    'a sign-in during a slow refresh that is refused',
    'customer',
    [() => Promise.all([renew(), signIn()])],
    [at('auth/refresh', { status: 401, delay: 100 })],
  ],
  [
    'guest',
    'a sign-in during a slow takeover',
    'customer',
    [() => renew().then(() => signIn())],
    [REFUSED, at('cart/takeover', { delay: 100 })],
  ],
])('keeps the products of a %s after %s', async (shopper, _, last, steps, troubles) => {
  await fillCart(shopper);
  // The troubles are set after the cart is filled, so that they can't disturb the preparation, and
  // all of them before the first step. A row with two lost sessions therefore lists its refusal
  // twice.
  for (const trouble of troubles) sandbox().trouble(trouble);
  for (const step of steps) {
    await step();
    // Lets the work that a step started finish before the next one. Rows that need two actions to
    // overlap put both into a single step, such as Promise.all with a renewal and a sign-in.
    await app.rest();
  }
  expect(AuthService.isCustomer).toBe(last === 'customer');
  // The quantity must still be exactly 2: neither lost nor added twice by a repeated takeover.
  expect(ownLines()).toMatchObject([{ sku: chair(), quantity: 2 }]);
  expect(shownLines()).toEqual(idsOf(ownLines()));
  // Looks through the carts of all shoppers. A takeover that copied the chairs but left them in
  // the old cart would give 2 lines instead of 1.
  const everywhere = [...carts(sandbox().world).values()].flatMap(({ items }) => items);
  expect(everywhere).toHaveLength(1);
});

// The first five values are valid JSON of the wrong shape; the last one is cut off and can't be
// parsed.
test.each(['null', '{}', '"text"', '[null]', '[7,{"customerId":"c1"}]', '[{"customerId":'])(
  'loads the cart even if the stored list of previous carts is %s',
  async (note) => {
    await fillCart('guest');
    await Keychain.setItem(LocalStore.FilledCarts, note);
    await restart();
    await load();
    expect(shownLines()).toEqual(idsOf(ownLines()));
    expect(ownLines()).toHaveLength(1);
  },
);

test('keeps a product that was being added when the app closed, even in a new session', async () => {
  await renew();
  await app.rest();
  const payload = { addToCartType: AddToCartTypes.SHIP, cartId: '', itemId: chair() };
  sandbox().trouble(at('cart/*/items', { overtaken: true }));
  // Not awaited, because the app has to close while the product is still being added. The next
  // line waits only until the sandbox has the line.
  app.store.dispatch(addToCart({ payload }));
  await vi.waitFor(() => expect(ownLines()).toHaveLength(1));
  // Set only now, so that it hits the renewal during the restart. The product then has to reach
  // the cart of a new session.
  sandbox().trouble(REFUSED);
  await restart();
  await app.rest();
  expect(ownLines()).toMatchObject([{ sku: chair(), quantity: 1 }]);
});

test.each<[string, () => Promise<unknown>]>([
  ['another customer signs in', () => signIn(CUSTOMERS.new)],
  ['the customer signs out', () => app.store.dispatch(authLogoutCustomer())],
])('keeps the customer’s cart until they sign in again when %s', async (_, change) => {
  await fillCart('customer');
  const customers = ownLines();
  await change();
  await app.rest();
  expect(ownLines()).toEqual([]);
  expect(shownLines()).toEqual([]);
  // Guards the last comparison: if this list were empty, a lost cart would match it too.
  expect(customers).toHaveLength(1);
  await signIn();
  await app.rest();
  expect(shownLines()).toEqual(idsOf(customers));
});

const signOut = () => app.store.dispatch(authLogoutCustomer());
const signInAsAnother = () => signIn(CUSTOMERS.new);

async function loseSession() {
  sandbox().trouble(BROKEN);
  await renew();
}

/**
 * Signs another customer in as soon as the takeover has started, without waiting for its end. The
 * caller must slow the takeover down or let it fail first, or it could be over by then.
 */
async function interruptTakeover() {
  await loseSession();
  await vi.waitFor(() => expect(app.started).toContain('takeoverCart'));
  await signInAsAnother();
}

test.each<[string, (() => Promise<unknown>)[], Trouble?]>([
  ['another customer signs in', [loseSession, signInAsAnother]],
  ['another one signs in after a second lost session', [loseSession, loseSession, signInAsAnother]],
  ['another one signs in after a restart', [loseSession, restart, signInAsAnother]],
  [
    'another one signs in while the products are being moved',
    [interruptTakeover],
    at('cart/takeover', { delay: 100 }),
  ],
  [
    'another one signs in between two attempts to move the products',
    [interruptTakeover],
    at('cart/takeover', { status: 500, times: 2 }),
  ],
  ['another one signs in and out', [loseSession, signInAsAnother, signOut]],
  [
    'another one signs in and out, and the app restarts',
    [loseSession, signInAsAnother, signOut, restart],
  ],
  ['another one loses the session too', [loseSession, signInAsAnother, loseSession]],
])(
  'after a lost session, keeps the products for their customer when %s',
  async (_, steps, trouble) => {
    await fillCart('customer');
    if (trouble) sandbox().trouble(trouble);
    for (const step of steps) {
      await step();
      await app.rest();
    }
    // Whoever uses the app now must see none of the products, neither in the store nor in their
    // own cart. Only then does the first customer return.
    expect(shownLines()).toEqual([]);
    expect(ownLines()).toEqual([]);
    await signIn();
    await app.rest();
    expect(ownLines()).toMatchObject([{ sku: chair(), quantity: 2 }]);
    expect(shownLines()).toEqual(idsOf(ownLines()));
  },
);

test('never shows the previous customer’s products, even if the new customer’s cart can’t be loaded', async () => {
  await fillCart('customer');
  await loseSession();
  await app.rest();
  // The guest still sees the chairs after the lost session, so the empty list at the end can only
  // come from the change of customer.
  expect(shownLines()).toHaveLength(1);
  sandbox().trouble(at('cart', { status: 500, times: 9 }));
  await signInAsAnother();
  await app.rest();
  expect(shownLines()).toEqual([]);
});

test('products that a guest adds after a lost session are kept for the customer too', async () => {
  await fillCart('customer');
  await loseSession();
  await app.rest();
  addProduct(sandbox().world, AuthService.customerId ?? '', { sku: chair(), quantity: 1 });
  await signInAsAnother();
  await app.rest();
  expect(ownLines()).toEqual([]);
  await signIn();
  await app.rest();
  // The customer's 2 chairs and the 1 added as a guest make 3.
  expect(ownLines()).toMatchObject([{ quantity: 3 }]);
});

test('reads a stored list of an older version, in which carts had no owner', async () => {
  await fillCart('guest');
  const { customerId = '' } = AuthService;
  const { cartId } = cartOf(sandbox().world, customerId);
  const note = [{ customerId, isGuest: true, cartId }];
  await Keychain.setItem(LocalStore.FilledCarts, JSON.stringify(note));
  sandbox().trouble(REFUSED);
  await restart();
  await app.rest();
  // Proves that the session is a new one. With the old id, the chairs would be in the cart without
  // any takeover.
  expect(AuthService.customerId).not.toBe(customerId);
  expect(ownLines()).toMatchObject([{ quantity: 2 }]);
});
