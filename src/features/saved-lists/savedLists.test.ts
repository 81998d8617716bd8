/*
 * Runs the list operations in a real store against a sandbox service that can delay, drop or
 * refuse chosen requests, and compares the store with what the service holds. Before each test
 * there is a fresh app, a signed-in customer, one empty list and a cart with one product. A test
 * usually sets up its trouble, dispatches an operation and then waits for `app.rest()`, because
 * operations start further ones without awaiting them.
 */
import { beforeEach, expect, test } from 'vitest';
import { AuthService } from '@/api/session/AuthService';
import { selectToast } from '@/core/messages/toasts';
import { testApp } from '@/testing/app';
import { testSandbox } from '@/testing/sandbox';
import { signIn } from '@/testing/session';
import { cartOf, carts } from '../../../sandbox/cart/cart';
import { addProduct } from '../../../sandbox/cart/changes';
import { catalogue } from '../../../sandbox/catalogue/catalogue';
import type { Trouble } from '../../../sandbox/http/trouble';
import { savedLists } from '../../../sandbox/savedLists';
import { getCart } from '../cart/operations';
import {
  addSavedListItem,
  deleteSavedList,
  deleteSavedListItem,
  getMissingSavedListItems,
  getSavedListItems,
  getSavedLists,
  makeSavedList,
  renameSavedList,
} from './operations';
import { selectIsSavedInSavedList, selectItemsOfSavedList } from './selectors';

const sandbox = testSandbox();
let app: ReturnType<typeof testApp>;
let sku: string;
let cartItemId: string;

/**
 * The tests change the lists in place, with `splice` and `push`, so this must return the sandbox's
 * own array and not a copy. It is a function because the sandbox and the customer are set up anew
 * for each test.
 */
const onServer = () => savedLists(sandbox().world).get(AuthService.customerId ?? '') ?? [];
const cart = () => cartOf(sandbox().world, AuthService.customerId ?? '').items;
const saved = () => onServer().flatMap(({ skus }) => skus);
const isShownAsSaved = () => selectIsSavedInSavedList(app.store.getState(), sku);

/** A customer with a chair in the cart, and a list that doesn't contain it. */
beforeEach(async () => {
  // The order matters: the old session and carts go first, then a new app signs in. Only after
  // that is there a `customerId`, which the lists and the cart below are stored under.
  await AuthService.deleteAuth();
  carts(sandbox().world).clear();
  app = testApp();
  await signIn();
  // Replaces up to nine existing lists with a single empty one, so that every test starts from the
  // same state.
  onServer().splice(0, 9, { id: 'l1', name: 'Trip', description: '', skus: [] });
  sku = catalogue(sandbox().world).named('Oakhollow Rocker Chair').id;
  addProduct(sandbox().world, AuthService.customerId ?? '', { sku, quantity: 2 });
  cartItemId = cart()[0]?.itemId ?? '';
  await app.rest();
  // The list and the cart were put straight into the sandbox, so the store has to load them before
  // a test relies on it.
  await Promise.all([app.store.dispatch(getSavedLists()), app.store.dispatch(getCart())]);
});

const SAVE = { path: '/v5/wishlist/*/items', method: 'POST' };
const READ = { path: '/v5/wishlist/*', method: 'GET' };
const LEAVE = { path: '/v5/cart/*/items/*', method: 'DELETE' };

/**
 * A function, because `sku` and `cartItemId` get their values only in `beforeEach`. Each call also
 * makes a new action, as a second tap would.
 */
const intoList = () =>
  addSavedListItem({ payload: { savedListId: 'l1', productId: sku, quantity: 1, cartItemId } });
const intoNewList = () =>
  makeSavedList({ payload: { name: 'Cabin', description: '', productId: sku, cartItemId } });

/**
 * Each row holds a description, the troubles and the place where the product must be afterwards.
 * What counts is whether the service stored it: a lost response still means the list, a lost
 * request means the cart. The product is in both places only if removing it from the cart fails.
 */
const ends: [string, Trouble[], string][] = [
  ['everything works', [], 'list'],
  ['the response is slow', [{ ...SAVE, delay: 100 }], 'list'],
  ['the response is lost', [{ ...SAVE, drop: 'answer' }], 'list'],
  ['the response is empty', [{ ...SAVE, empty: true }], 'list'],
  ['the service refuses', [{ ...SAVE, status: 400, body: { message: 'No' } }], 'cart'],
  ['the service fails', [{ ...SAVE, status: 500 }], 'cart'],
  ['the request is lost', [{ ...SAVE, drop: 'request' }], 'cart'],
  ['the response is empty and nothing was saved', [{ ...SAVE, status: 200, body: {} }], 'cart'],
  [
    'the connection fails for a while',
    [
      { ...SAVE, drop: 'answer' },
      { ...READ, drop: 'request', times: 3 },
    ],
    'list',
  ],
  ['removing it from the cart fails', [{ ...LEAVE, status: 500 }], 'cart and list'],
];

// Each of the ten rows runs twice, once with an existing list and once with a new one, which makes
// twenty tests.
test.each(
  ends.flatMap(([what, troubles, place]) => [
    { what, troubles, place, into: 'a list', move: intoList },
    { what, troubles, place, into: 'a new list', move: intoNewList },
  ]),
)(
  'moves a product from the cart to $into: when $what, it is in the $place',
  async ({ troubles, place, move }) => {
    for (const trouble of troubles) sandbox().trouble(trouble);
    await app.store.dispatch(move() as ReturnType<typeof intoList>);
    // Dispatching the move to a new list ends before the product is saved, and the removal from
    // the cart isn't awaited in either case. Without this wait the checks would come too early.
    await app.rest();
    // Gives `cart`, `list` or `cart and list`. A product that got lost gives an empty text, which
    // matches none of the rows.
    const places = [cart().length > 0 && 'cart', saved().includes(sku) && 'list'];
    expect(places.filter(Boolean).join(' and ')).toBe(place);
    // The cart that the shopper sees must agree with the service too, also after a removal that
    // failed.
    expect(app.store.getState().cart.itemIds).toHaveLength(cart().length);
    if (place === 'cart') {
      expect(selectToast(app.store.getState())?.message).toBe('Error Saving');
    }
    // Some troubles also hit the reads, so the store may not know yet what was saved. With the
    // troubles gone, loading the missing items must bring it in line with the service.
    sandbox().clearTrouble();
    app.store.dispatch(getMissingSavedListItems());
    await app.rest();
    expect(isShownAsSaved()).toBe(saved().includes(sku));
  },
);

test('moves a product from the cart to a list that refuses it because it has it already', async () => {
  // The product is added behind the store's back, after the lists were loaded. The refusal must
  // then count as a success, because reading the list shows the product in it, and the cart line
  // is removed.
  onServer()[0]?.skus.push(sku);
  sandbox().trouble({ ...SAVE, status: 409 });
  await app.store.dispatch(intoList());
  await app.rest();
  expect(cart()).toEqual([]);
});

test('saves a product once and creates one list after two quick taps', async () => {
  // The actions are dispatched without awaiting them, so the second of each pair starts while the
  // first is still pending.
  for (const _ of [1, 2]) app.store.dispatch(intoList());
  for (const _ of [1, 2]) app.store.dispatch(intoNewList());
  await app.rest();
  expect(onServer().map(({ name }) => name)).toEqual(['Trip', 'Cabin']);
  // The chair goes into both lists with the same `cartItemId`, yet the line may be removed only
  // once. `addSavedListItem` checks that it is still in the cart before it removes it.
  expect(app.started.filter((name) => name === 'removeCartItem')).toHaveLength(1);
});

test('doesn’t create a list again when the response is lost', async () => {
  sandbox().trouble({ path: '/v5/wishlist', method: 'POST', drop: 'answer' });
  await app.store.dispatch(intoNewList());
  await app.rest();
  // The new list has to be recognised by its name and its unknown id, since the response with the
  // id was lost. Only then can the product be saved to it, as checked here.
  expect(onServer()).toMatchObject([{ name: 'Trip' }, { name: 'Cabin', skus: [sku] }]);
});

test.each(['nothing', 'request', 'answer'] as const)(
  'renames a list, removes an item and deletes the list, and reports the true results when the %s is lost',
  async (drop) => {
    const told: string[] = [];
    const change = async (
      start: (tell: Record<'onSuccess' | 'onError', () => void>) => unknown,
    ) => {
      // Set again before each change, so that the renaming, the removal and the deletion all meet
      // the same trouble.
      if (drop !== 'nothing') sandbox().trouble({ path: '/v5/wishlist/*', drop });
      const tell = { onSuccess: () => told.push('done'), onError: () => told.push('failed') };
      await start(tell);
      await app.rest();
    };
    const { dispatch, getState } = app.store;
    await dispatch(intoList());
    await app.rest();
    const rename = { savedListId: 'l1', name: 'Lake', description: '' };
    await change((tell) => dispatch(renameSavedList({ payload: rename, ...tell })));
    const removal = { savedListId: 'l1', itemId: sku };
    await change((tell) => dispatch(deleteSavedListItem({ payload: removal, ...tell })));
    // Taken before the list is deleted, because afterwards the results of the renaming and the
    // removal could no longer be seen.
    const left = onServer().map(({ name, skus }) => [name, skus]);
    expect(Object.values(getState().savedList.savedLists).map(({ name }) => name)).toEqual(
      left.map(([name]) => name),
    );
    await change((tell) => dispatch(deleteSavedList({ payload: 'l1', ...tell })));

    // Only a lost request leaves the service unchanged. After a lost answer the change has been
    // made, so `onSuccess` must be called, not `onError`.
    const isDone = drop !== 'request';
    expect(told).toEqual(Array(3).fill(isDone ? 'done' : 'failed'));
    expect(left).toEqual(isDone ? [['Lake', []]] : [['Trip', [sku]]]);
    expect(getState().savedList.savedListIds).toEqual(onServer().map(({ id }) => id));
    expect(onServer()).toHaveLength(isDone ? 0 : 1);
  },
);

test('removes an item from the list at once, and shows it again when that fails', async () => {
  await app.store.dispatch(intoList());
  await app.rest();
  const items = () => selectItemsOfSavedList(app.store.getState(), 'l1');
  sandbox().trouble({ path: '/v5/wishlist/*', drop: 'request', times: 2 });
  const removal = { savedListId: 'l1', itemId: sku };
  // Not awaited yet, so that the next check sees the store right after the dispatch, before any
  // response. The item must already be gone there, and must be back once the removal has failed.
  const end = app.store.dispatch(deleteSavedListItem({ payload: removal }));
  expect(items()).toEqual([]);
  await end;
  await app.rest();
  expect(items()).toMatchObject([{ sku }]);
});

test('ignores a response that is older than a saved product', async () => {
  sandbox().trouble({ ...READ, overtaken: true });
  // This read starts before the product is saved. If its response were stored after the newer one,
  // the product would no longer be shown as saved.
  const older = app.store.dispatch(getSavedListItems('l1'));
  await app.store.dispatch(intoList());
  await older;
  await app.rest();
  expect(isShownAsSaved()).toBe(true);
});

test('notices when an item was replaced on another phone, after the lists were reloaded', async () => {
  const other = catalogue(sandbox().world).named('Tarnfell Cairn 65 Backpack').id;
  // The list holds exactly one item in each step, so the number of items never reveals the change.
  // The product must be shown as saved only in the second step.
  for (const [skus, isSaved] of [
    [[other], false],
    [[sku], true],
    [[other], false],
  ] as const) {
    onServer()[0]?.skus.splice(0, 9, ...skus);
    await app.store.dispatch(getSavedLists());
    app.store.dispatch(getMissingSavedListItems());
    await app.rest();
    expect(isShownAsSaved()).toBe(isSaved);
  }
});
