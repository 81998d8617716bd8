/*
 * Runs the real cart operations against a sandbox server whose requests and responses can be lost,
 * emptied or delayed. Each test compares what the shopper is told with what the server's cart
 * holds, because the two can differ after a lost response. Most of them go through `add`, which
 * sums up an attempt in a word, and often use `loseConnection` to leave a first attempt in doubt
 * before trying again.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { AuthService } from '@/api/session/AuthService';
import { untilSettled } from '@/core/store/operation';
import { AddToCartTypes } from '@/features/products/addToCartTypes';
import { GIFT_CARD_CUSTOM_EMAIL_SKU } from '@/features/products/giftCards';
import { newGuest } from '@/testing/guest';
import { testSandbox } from '@/testing/sandbox';
import { signIn } from '@/testing/session';
import { cartOf, carts } from '../../../../sandbox/cart/cart';
import { addService } from '../../../../sandbox/cart/changes';
import { catalogue } from '../../../../sandbox/catalogue/catalogue';
import type { Trouble } from '../../../../sandbox/http/trouble';
import { getCart } from '../operations';
import { ownCart } from '../ownCart';
import type { AddToCartPayload } from '../requests';
import { addRegistryItemToCart } from './addRegistryItemToCart';
import { addServiceItemToCart, addServices } from './addServices';
import { addToCart } from './addToCart';

const sandbox = testSandbox();
let app: Awaited<ReturnType<typeof newGuest>>;

beforeEach(async () => {
  // Some tests move `Date.now` ahead, which mustn't carry over to the next one.
  vi.restoreAllMocks();
  globalThis.__reports = [];
  app = await newGuest(sandbox().world);
});

const productOf = (title: string) => catalogue(sandbox().world).named(title);
/**
 * Looks up the customer ID at each call, so after a sign-in it reads the new customer's cart.
 */
const onServer = () => cartOf(sandbox().world, AuthService.customerId ?? '').items;

/**
 * Adds a product as the product page does. Returns what the page tells the shopper. If the outcome is
 * in doubt, the connection works again afterwards.
 */
async function add(itemId: string, payload: Partial<AddToCartPayload> = {}) {
  // Stays this way if neither callback is called, which is what the sign-in test expects.
  let heard = 'nothing';
  const choice = { addToCartType: AddToCartTypes.SHIP, pickUpFromStoreId: null, ...payload };
  const outcome = await untilSettled(
    app.store.dispatch(
      addToCart({
        payload: { itemId, ...choice },
        onSuccess: () => {
          heard = 'added';
        },
        onError: () => {
          heard = 'failed';
        },
      }),
    ),
  );
  if (!outcome) {
    // `loseConnection` drops up to nine reads. Any that are left would otherwise hit the next
    // attempt too.
    sandbox().clearTrouble();
    return 'in doubt';
  }
  await app.rest();
  return heard;
}

const ADD = { path: '/v5/cart/*/items' };
const READ = { path: '/v5/cart', method: 'GET' };

/** The next addition reaches the server, but the app can't find out. */
function loseConnection() {
  // Dropping the answer means that the server has already added the product, while dropping the
  // request means that it never hears of it. The reads have to fail as well, or the app would find
  // the product by loading the cart.
  sandbox().trouble({ ...ADD, drop: 'answer' });
  sandbox().trouble({ ...READ, drop: 'request', times: 9 });
}

test.each<[string, Trouble[], string[]]>([
  ['a response is lost', [{ ...ADD, drop: 'answer' }], ['added']],
  ['a response is empty', [{ ...ADD, empty: true }], ['added']],
  [
    'a 200 response hides that nothing was added',
    [{ ...ADD, status: 200, body: {} }],
    ['failed', 'added'],
  ],
  ['the request is lost', [{ ...ADD, drop: 'request' }], ['failed', 'added']],
  [
    'the connection is down for a while',
    [
      { ...ADD, drop: 'answer' },
      { ...READ, drop: 'request', times: 9 },
    ],
    ['in doubt', 'added'],
  ],
])('adds the product exactly once when %s', async (_, troubles, expected) => {
  const { id } = productOf('Oakhollow Rocker Chair');
  for (const trouble of troubles) sandbox().trouble(trouble);
  const heard = [];
  // Makes one attempt per expected word, one after the other. The troubles are all set up
  // beforehand, so the first attempt uses them up and the second gets through.
  for (const __ of expected) heard.push(await add(id, { quantity: 2 }));
  expect(heard).toEqual(expected);
  expect(onServer()).toMatchObject([{ sku: id, quantity: 2 }]);
  expect(app.store.getState().cart.itemIds).toHaveLength(1);
  // Once an attempt has succeeded, the same product counts as a new wish: 2 + 1 = 3.
  expect(await add(id)).toBe('added');
  expect(onServer()).toMatchObject([{ quantity: 3 }]);
});

test('another attempt only adds what is missing, even if the quantity has changed', async () => {
  const { id } = productOf('Oakhollow Rocker Chair');
  loseConnection();
  expect(await add(id, { quantity: 2 })).toBe('in doubt');
  // The two pieces from the lost response already cover the one that is wanted now, so the
  // server's quantity stays at 2.
  expect(await add(id, { quantity: 1 })).toBe('added');
  expect(onServer()).toMatchObject([{ quantity: 2 }]);

  loseConnection();
  // The server now has 2 + 1 = 3. The next attempt wants 3 pieces, of which this one has already
  // arrived, so it only adds 2 and ends at 5.
  expect(await add(id, { quantity: 1 })).toBe('in doubt');
  const second = add(id, { quantity: 3 });
  // The app waits for what may still arrive.
  await vi.waitFor(() => expect(onServer()).toMatchObject([{ quantity: 3 }]));
  // Keeps the real function, because the replacement would call itself if it used `Date.now`. The
  // jump of ten seconds spares the test the real wait.
  const { now } = Date;
  vi.spyOn(Date, 'now').mockImplementation(() => now() + 10_000);
  expect(await second).toBe('added');
  expect(onServer()).toMatchObject([{ quantity: 5 }]);
});

test('reports a lost addition as failed, even if another one of the same product succeeds', async () => {
  const { id, variants } = productOf('Oakhollow Rocker Chair');
  // Plenty of stock, so that only the dropped request can make an addition fail.
  for (const { stock } of variants) Object.assign(stock, { online: 50, '098': 50 });
  sandbox().trouble({ ...ADD, drop: 'request' });
  expect(await Promise.all([add(id), add(id)])).toEqual(['failed', 'added']);
  expect(onServer()).toMatchObject([{ quantity: 1 }]);

  const toCollect = { addToCartType: AddToCartTypes.BOPIS, pickUpFromStoreId: '098' };
  sandbox().trouble({ ...ADD, drop: 'request' });
  // The pickup gets its own line, so its success mustn't hide that the shipped one failed. The
  // first line keeps the 1 from above.
  expect(await Promise.all([add(id), add(id, toCollect)])).toEqual(['failed', 'added']);
  expect(onServer()).toMatchObject([{ quantity: 1 }, { quantity: 1 }]);
});

test('only the first of two further additions counts as the retry', async () => {
  const { id } = productOf('Oakhollow Rocker Chair');
  loseConnection();
  expect(await add(id)).toBe('in doubt');
  // The server already has one piece. The first addition claims it and the second adds another,
  // which makes 2. If both claimed it, there would be 1, and if neither did, 3.
  expect(await Promise.all([add(id), add(id)])).toEqual(['added', 'added']);
  expect(onServer()).toMatchObject([{ quantity: 2 }]);
});

test('once the cart has shown the product, another one is added on purpose', async () => {
  const { id } = productOf('Oakhollow Rocker Chair');
  loseConnection();
  expect(await add(id)).toBe('in doubt');
  // The cart that comes back with the bike also contains the chair, which settles the doubt. The
  // next chair is therefore an additional one.
  expect(await add(productOf('Spokehaven Milkround Bike').id)).toBe('added');
  expect(app.store.getState().cart.itemIds).toHaveLength(2);
  expect(await add(id)).toBe('added');
  expect(onServer()).toMatchObject([{ quantity: 2 }, { quantity: 1 }]);
});

test('another attempt adds the product to the new cart if the last one was ordered elsewhere', async () => {
  const { id } = productOf('Oakhollow Rocker Chair');
  loseConnection();
  expect(await add(id)).toBe('in doubt');
  // Remembers the old cart's ID, since a different one shows that the app has noticed the new
  // cart.
  const { cartId } = ownCart() ?? {};
  carts(sandbox().world).clear();
  const second = add(id);
  // The app waits for what may still arrive.
  await vi.waitFor(() => expect(ownCart()?.cartId).not.toBe(cartId));
  const { now } = Date;
  vi.spyOn(Date, 'now').mockImplementation(() => now() + 10_000);
  expect(await second).toBe('added');
  expect(onServer()).toMatchObject([{ quantity: 1 }]);
});

test('adds an emailed gift card once, though its delivery time differs with each attempt', async () => {
  loseConnection();
  // A function, so that each attempt gets a delivery time of its own.
  const addCard = () =>
    add(GIFT_CARD_CUSTOM_EMAIL_SKU, {
      giftCardInfo: {
        value: 25,
        recipientEmail: 'hollis@quorvel.example',
        emailDeliveryDate: new Date().toISOString(),
      },
    });
  expect([await addCard(), await addCard()]).toEqual(['in doubt', 'added']);
  expect(onServer()).toHaveLength(1);
});

test('adds services to the line of the product that was just added', async () => {
  const bike = productOf('Spokehaven Milkround Bike');
  const chair = productOf('Oakhollow Rocker Chair');
  // Finds a store with at least two bikes, skipping the online stock, which is kept under the same
  // record.
  const store = Object.entries(bike.variants[0]?.stock ?? {}).find(
    ([id, count]) => id !== 'online' && count > 1,
  )?.[0];
  await add(bike.id);
  await add(bike.id, { addToCartType: AddToCartTypes.BOPIS, pickUpFromStoreId: store });
  await add(chair.id);

  // Has to be read before the addition, because the line is found by comparing quantities.
  // Shipping another bike raises the first line from 1 to 2, while the last line with that SKU is
  // the pickup.
  const before = app.store.getState().cart.cartDetails;
  sandbox().trouble({ path: '/v5/cart/*/service-items', drop: 'answer' });

  const payload = { addToCartType: AddToCartTypes.SHIP, itemId: bike.id };
  let services: Promise<boolean> | undefined;
  await app.store.dispatch(
    addToCart({
      payload,
      onSuccess: (cart) => {
        if (!cart) return;
        const serviceSkus = ['7700001', '7700002'];
        // The callback can't be awaited, so the promise is kept for later.
        services = app.store.dispatch(
          addServices({ itemId: bike.id, before, cart, serviceSkus, pickUpFromStoreKey: store }),
        );
      },
    }),
  );
  const hasAll = await services;
  // Skips the pickup and the chair. What follows the first three lines are the services.
  const [shipped, , , ...added] = onServer();
  expect(hasAll).toBe(true);
  expect(added.map(({ serviceParentId }) => serviceParentId)).toEqual([
    shipped?.itemId,
    shipped?.itemId,
  ]);
});

test('shows a service that an earlier attempt has added', async () => {
  const { id } = productOf('Spokehaven Milkround Bike');
  await add(id);
  const service = { serviceSku: '7700001', parentLineItemId: onServer()[0]?.itemId ?? '' };
  // Goes straight to the server, so the app doesn't know about this service yet. In the end there
  // should be the bike and one service, not two.
  addService(sandbox().world, AuthService.customerId ?? '', service);
  await app.store.dispatch(addServiceItemToCart({ payload: service }));
  await app.rest();
  expect(app.store.getState().cart.cartDetails?.items).toHaveLength(2);
});

test.each([{}, { drop: 'answer' as const }])(
  'keeps a product that a guest adds while signing in, but skips the callbacks: %j',
  async (trouble) => {
    const { id } = productOf('Oakhollow Rocker Chair');
    // The delay keeps the addition in flight during the sign-in, with its response either late or
    // lost.
    sandbox().trouble({ ...ADD, late: 60_000, ...trouble });
    const addition = add(id);
    await signIn();
    sandbox().clearTrouble();
    expect(await addition).toBe('nothing');
    await app.store.dispatch(getCart());
    expect(AuthService.isCustomer).toBe(true);
    expect(onServer()).toMatchObject([{ sku: id, quantity: 1 }]);
  },
);

test('skips the callbacks of a registry gift if another customer has signed in', async () => {
  sandbox().trouble({ path: '/v5/cart/*/registry-item', late: 60_000 });
  const payload = { sku: productOf('Oakhollow Rocker Chair').id, registryId: 'registry-hart' };
  const onSuccess = vi.fn();
  const addition = app.store.dispatch(addRegistryItemToCart({ payload, onSuccess }));
  await signIn();
  sandbox().clearTrouble();
  await addition;
  // Lets everything finish first, since a callback that came later would go unnoticed.
  await app.rest();
  expect(onSuccess).not.toHaveBeenCalled();
});

test('adds to the customer’s cart right after the sign-in, while the guest’s cart is still shown', async () => {
  const { id } = productOf('Oakhollow Rocker Chair');
  await signIn();
  expect(await add(id)).toBe('added');
  expect(onServer()).toMatchObject([{ sku: id, quantity: 1 }]);
});
