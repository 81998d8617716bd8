/*
 * Checks that the app's cart ends up equal to the server's after overlapping actions on a bad
 * connection. Every sequence begins with a new guest session, then starts random steps without
 * waiting for each to finish, and adds troubles to the cart requests along the way. When all is
 * quiet, it compares the store with a cart fetched directly from the API. Choices come from texts
 * made of the seed, the step and a label, so a failing seed can be run again, though the timing of
 * requests may differ.
 */
import { setTimeout as pause } from 'node:timers/promises';
import { expect, test } from 'vitest';
import { authenticateUser } from '@/api/auth/authenticateUser';
import { authLogoutCustomer } from '@/api/auth/operations';
import { AuthService } from '@/api/session/AuthService';
import { untilSettled } from '@/core/store/operation';
import { AddToCartTypes } from '@/features/products/addToCartTypes';
import { addSavedListItem } from '@/features/saved-lists/operations';
import { removeOfferFromCart } from '@/features/wallet/offers/operations';
import { testApp } from '@/testing/app';
import { testSandbox } from '@/testing/sandbox';
import { signIn } from '@/testing/session';
import { shortenWaits } from '@/testing/shortWaits';
import { type CartLine, carts } from '../../../sandbox/cart/cart';
import { catalogue } from '../../../sandbox/catalogue/catalogue';
import { between, chance, deal } from '../../../sandbox/catalogue/chance';
import type { Trouble } from '../../../sandbox/http/trouble';
import { savedLists } from '../../../sandbox/savedLists';
import { addToCart } from './adding/addToCart';
import { CartApi } from './api';
import { removeCartItem, updateCart, updateCartItem } from './lines/operations';
import { addOfferToCart } from './offers/operations';
import { getCart } from './operations';
import { updateRouteOnCart } from './shipping/operations';
import { initialState } from './state';
import { cartsLeftBehind } from './takeover/filledCarts';

// Runs random actions with random connection problems. After a change of the cart, run more
// sequences: SEQUENCES=2000 npx vitest run src/features/cart/sequences

shortenWaits();
/**
 * Called as a function at each use, to get the current sandbox.
 */
const sandbox = testSandbox();
let app: ReturnType<typeof testApp>;

/**
 * Only ever added, so that its quantity can be checked. Other products are changed and removed too.
 */
const COUNTED = 'Oakhollow Rocker Chair';
const OTHERS = ['Oakhollow Fireside Chair', 'Spokehaven Milkround Bike'];
const STORES = [null, '098'];
const OFFER = 'birthday-5';

/**
 * Among these are errors after which the server may still have made the change. The app can't
 * tell, which is why the counted quantity is checked as a range.
 */
const TROUBLES: Omit<Trouble, 'path'>[] = [
  { delay: 20 },
  { drop: 'request' },
  { drop: 'answer' },
  { drop: 'answer', times: 3 },
  { status: 500 },
  { status: 400, body: { message: 'Not now' } },
  { status: 200, body: {} },
  { empty: true },
  { overtaken: true },
];

/**
 * Picks by the text of the roll. Two picks that should be independent need different texts.
 */
const one = <T>(list: readonly T[], roll: string): T =>
  deal(list, between(roll, 0, list.length - 1));

/** The range in which the counted product's quantity must be, given what the app has reported. */
let counted: { least: number; most: number };

function add(title: string, pickUpFromStoreId: string | null) {
  const quantity = pickUpFromStoreId ? 2 : 1;
  const addToCartType = pickUpFromStoreId ? AddToCartTypes.BOPIS : AddToCartTypes.SHIP;
  const itemId = catalogue(sandbox().world).named(title).id;
  // Raised before the request is sent, because the server may add the product even if the app
  // hears of a failure. `least` rises only on reported success. If adds of 1 and 2 are sent and
  // just the first is confirmed, the quantity must be between 1 and 3.
  if (title === COUNTED) counted.most += quantity;
  const onSuccess = () => {
    if (title === COUNTED) counted.least += quantity;
  };
  const payload = { itemId, addToCartType, pickUpFromStoreId, quantity };
  return app.store.dispatch(addToCart({ payload, onSuccess }));
}

/** Changes a line of one of the other products, if the cart has one. */
const withLine = (change: (line: { itemId: string; sku: string }) => Promise<unknown>) => {
  // Reads the cart when the step begins and takes the first line that isn't the counted product.
  // Touching that one would make its range meaningless. Without such a line, the step does
  // nothing.
  const { itemIds, itemEntities } = app.store.getState().cart;
  const line = itemIds.map((id) => itemEntities[id]).find((one) => one && one.name !== COUNTED);
  return line && change(line);
};

/**
 * The steps return a promise, a plain value or nothing, depending on the session and the cart. The
 * loop accepts all of these. 'add another' extends its roll with "!" so that the choice of store
 * doesn't follow the choice of product.
 */
const STEPS: Record<string, (roll: string) => unknown> = {
  'add one to count': (roll) => add(COUNTED, one(STORES, roll)),
  'add another': (roll) => add(one(OTHERS, roll), one(STORES, `${roll}!`)),
  'change a quantity': (roll) =>
    withLine(({ itemId }) =>
      app.store.dispatch(updateCartItem({ itemId, quantity: between(roll, 1, 5) })),
    ),
  'collect or ship': (roll) =>
    withLine(({ itemId }) =>
      app.store.dispatch(updateCart({ itemId, pickUpFromStoreId: one(STORES, roll) })),
    ),
  remove: () => withLine(({ itemId }) => app.store.dispatch(removeCartItem({ payload: itemId }))),
  'save for later': () =>
    AuthService.isCustomer &&
    withLine(({ itemId: cartItemId, sku: productId }) => {
      // 'l1' is the list that begin() puts into the sandbox.
      const payload = { savedListId: 'l1', productId, quantity: 1, cartItemId };
      return app.store.dispatch(addSavedListItem({ payload }));
    }),
  'put an offer on': () => app.store.dispatch(addOfferToCart({ payload: OFFER })),
  'take it off': () => app.store.dispatch(removeOfferFromCart({ payload: OFFER })),
  'switch protection': (roll) => app.store.dispatch(updateRouteOnCart(chance(roll) < 0.5)),
  'look again': () => app.store.dispatch(getCart()),
  'sign in': () => AuthService.isCustomer || signIn().catch(() => {}),
  'sign out': () => AuthService.isCustomer && app.store.dispatch(authLogoutCustomer()),
  'lose the session': () => {
    sandbox().trouble({ path: '/v5/auth/refresh', status: 401, times: 2 });
    return authenticateUser();
  },
};

async function rest(): Promise<void> {
  // A response that is to be overtaken would wait forever if no other request followed.
  const release = setInterval(() => sandbox().clearTrouble(), 500);
  // The interval is stopped even if app.rest fails; otherwise it would go on to clear the troubles
  // of later steps.
  await app.rest().finally(() => clearInterval(release));
  sandbox().clearTrouble();
}

/** Starts a new guest session, with plenty in stock. */
async function begin(): Promise<void> {
  const { world } = sandbox();
  // Stops the sandbox clock at the present time, so nothing that depends on it changes during a
  // sequence.
  const now = world.now();
  world.now = () => now;
  for (const title of [COUNTED, ...OTHERS]) {
    // A sequence has at most 14 steps, and an add takes no more than 2, so 900 can't run out.
    for (const { stock } of catalogue(world).named(title).variants) {
      Object.assign(stock, { online: 900, '098': 900 });
    }
  }
  // Changes the existing arrays in place: up to nine old lists make way for a single empty one.
  for (const lists of savedLists(world).values()) {
    lists.splice(0, 9, { id: 'l1', name: 'Trip', description: '', skus: [] });
  }
  // The old session and its carts go first, then the counts are reset and a new store is made.
  // Only then does the new guest sign in, so nothing from the previous sequence enters this one.
  await AuthService.deleteAuth();
  carts(world).clear();
  counted = { least: 0, most: 0 };
  app = testApp();
  await authenticateUser();
  // Lets the start-up requests finish before the first trouble is set.
  await rest();
}

/** The parts of the state that mark running operations. */
const marksIn = (state: object) =>
  Object.entries(state).filter(([name]) => /pending|selecting/i.test(name));

const countOf = (lines: CartLine[], title: string) =>
  lines.reduce((sum, { name, quantity }) => (name === title ? sum + quantity : sum), 0);

async function expectSameCart(): Promise<void> {
  const { cart } = app.store.getState();
  // Asks the API directly and not through the store, so the check doesn't repair the state it is
  // about to compare.
  const { data: held } = await CartApi.getCart();
  expect(cart.cartDetails).toEqual(held);
  expect(cart.itemIds).toEqual(held?.items.map(({ itemId }) => itemId));
  // Every mark must be back at its initial value. One left behind would keep a button or line busy
  // for good.
  expect(marksIn(cart)).toEqual(marksIn(initialState));

  // Sums over all carts in the sandbox, since signing in or out can leave counted products in a
  // cart other than the one on screen.
  const lines = [...carts(sandbox().world).values()].flatMap(({ items }) => items);
  expect(countOf(lines, COUNTED)).toBeGreaterThanOrEqual(counted.least);
  expect(countOf(lines, COUNTED)).toBeLessThanOrEqual(counted.most);
}

/**
 * Dispatched operations are promises with a requestId, which untilSettled needs. Plain promises,
 * such as that of signIn(), and other values are awaited as they are.
 */
const isCall = (step: unknown): step is Parameters<typeof untilSettled>[0] =>
  step instanceof Promise && 'requestId' in step;

/**
 * A string, like any environment variable. The default runs the seeds 0 to 11.
 */
const { SEQUENCES = '12' } = process.env;

test.each(Array.from({ length: Number(SEQUENCES) }, (_, seed) => seed))(
  'the cart in the app matches the server after random sequence %i',
  async (seed) => {
    await begin();
    const running: unknown[] = [];
    // Runs 3 to 14 steps. `at` counts down and is part of each roll, so every step gets choices of
    // its own.
    for (let at = between(`${seed}`, 3, 14); at > 0; at -= 1) {
      const roll = (what: string) => `${seed} ${at} ${what}`;
      // Set before the step starts, so that its requests can already be hit. About 40% of steps
      // add a trouble.
      if (chance(roll('trouble')) < 0.4) {
        sandbox().trouble({ path: '/v5/cart/*', ...one(TROUBLES, roll('kind of trouble')) });
      }
      const step = one(Object.values(STEPS), roll('step'))(roll('choice'));
      // Collected without awaiting, so that later steps overlap with this one.
      running.push(isCall(step) ? untilSettled(step) : step);
      // About one step in five waits until all is quiet. The others pause for 0, 5 or 20 ms; 0 is
      // listed twice and so comes up about half the time.
      if (chance(roll('rest')) < 0.2) await rest();
      else await pause(one([0, 0, 5, 20], roll('pause')));
    }
    // rest() has to run beside the steps and not after them, because it releases held responses
    // that a step may be waiting for.
    await Promise.all([...running, rest()]);
    // Waits once more, for requests that the last steps set off as they finished.
    await rest();
    // The app keeps showing products that couldn't be moved until it loads the cart again.
    if (cartsLeftBehind().length > 0) await app.store.dispatch(getCart());
    await expectSameCart();
  },
);
