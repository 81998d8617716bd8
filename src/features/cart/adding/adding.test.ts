import { beforeEach, expect, test, vi } from 'vitest';
import { AuthService } from '@/api/session/AuthService';
import { setConnectionError } from '@/core/errors/slice';
import { GIFT_CARD_CUSTOM_EMAIL_SKU } from '@/features/products/giftCards';
import { newGuest } from '@/testing/guest';
import { testSandbox } from '@/testing/sandbox';
import { signIn } from '@/testing/session';
import { cartOf } from '../../../../sandbox/cart/cart';
import { catalogue } from '../../../../sandbox/catalogue/catalogue';
import type { Trouble } from '../../../../sandbox/http/trouble';
import { AddToCartTypes } from '../addToCartTypes';
import { getCart } from '../operations';
import type { AddToCartPayload } from '../requests';
import { addRegistryItemToCart } from './addRegistryItemToCart';
import { addServices } from './addServices';
import { addToCart } from './addToCart';

const sandbox = testSandbox();
let app: Awaited<ReturnType<typeof newGuest>>;

beforeEach(async () => {
  globalThis.__reports = [];
  app = await newGuest(sandbox().world);
});

const productOf = (title: string) => catalogue(sandbox().world).named(title);
const onServer = () => cartOf(sandbox().world, AuthService.customerId ?? '').items;

/** Adds as the product page does, and says what the shopper hears of it. */
async function add(itemId: string, payload: Partial<AddToCartPayload> = {}) {
  let heard = 'nothing';
  const choice = { addToCartType: AddToCartTypes.SHIP, pickUpFromStoreId: null, ...payload };
  await app.store.dispatch(
    addToCart({
      payload: { itemId, ...choice },
      onSuccess: () => {
        heard = 'added';
      },
      onError: () => {
        heard = 'failed';
      },
    }),
  );
  await app.rest();
  return heard;
}

const ADD = { path: '/v5/cart/*/items' };
const READ = { path: '/v5/cart', method: 'GET' };

test.each<[string, Trouble[], string[]]>([
  ['an answer is lost', [{ ...ADD, drop: 'answer' }], ['added']],
  ['an answer says nothing', [{ ...ADD, empty: true }], ['added']],
  [
    'an answer hides that nothing was done',
    [{ ...ADD, status: 200, body: {} }],
    ['failed', 'added'],
  ],
  ['the request is lost', [{ ...ADD, drop: 'request' }], ['failed', 'added']],
  [
    'the line breaks down for a while',
    [
      { ...ADD, drop: 'answer' },
      { ...READ, drop: 'request', times: 3 },
    ],
    ['failed', 'failed', 'added'],
  ],
])('when %s, the product is in the cart once', async (_, troubles, expected) => {
  const { id } = productOf('Oakhollow Rocker Chair');
  for (const trouble of troubles) sandbox().trouble(trouble);
  const heard = [];
  for (const __ of expected) heard.push(await add(id, { quantity: 2 }));
  expect(heard).toEqual(expected);
  expect(onServer()).toMatchObject([{ sku: id, quantity: 2 }]);
  expect(app.store.getState().cart.itemIds).toHaveLength(1);
  expect(await add(id)).toBe('added');
  expect(onServer()).toMatchObject([{ quantity: 3 }]);
});

test('who tries again gets what is wanted by then, whatever happened in between', async () => {
  const { id } = productOf('Oakhollow Rocker Chair');
  sandbox().trouble({ ...ADD, drop: 'answer' });
  sandbox().trouble({ ...READ, drop: 'request' });
  expect(await add(id, { quantity: 2 })).toBe('failed');
  expect(await add(productOf('Spokehaven Milkround Bike').id)).toBe('added');
  expect(await add(id, { quantity: 2 })).toBe('added');
  expect(onServer()).toMatchObject([{ quantity: 2 }, { quantity: 1 }]);

  sandbox().trouble({ ...ADD, drop: 'answer' });
  sandbox().trouble({ ...READ, drop: 'request' });
  expect(await add(id, { quantity: 1 })).toBe('failed');
  sandbox().trouble({ ...ADD, status: 400, body: { message: 'Not now' } });
  expect(await add(id, { quantity: 3 })).toBe('failed');
  expect(await add(id, { quantity: 3 })).toBe('added');
  expect(onServer()).toMatchObject([{ quantity: 5 }, { quantity: 1 }]);
});

test('a lost product doesn’t count as added because another of its kind has arrived', async () => {
  const { id, variants } = productOf('Oakhollow Rocker Chair');
  for (const { stock } of variants) Object.assign(stock, { online: 50, '098': 50 });
  sandbox().trouble({ ...ADD, drop: 'request' });
  expect(await Promise.all([add(id), add(id)])).toEqual(['failed', 'added']);
  expect(onServer()).toMatchObject([{ quantity: 1 }]);

  sandbox().trouble({ ...ADD, drop: 'request' });
  sandbox().trouble({ ...READ, drop: 'request' });
  const toCollect = { addToCartType: AddToCartTypes.BOPIS, pickUpFromStoreId: '098' };
  expect([await add(id), await add(id, toCollect), await add(id)]).toEqual([
    'failed',
    'added',
    'added',
  ]);
  expect(onServer()).toMatchObject([{ quantity: 2 }, { quantity: 1 }]);
});

test('only one of two more tries stands for a failed one', async () => {
  const { id } = productOf('Oakhollow Rocker Chair');
  sandbox().trouble({ ...ADD, drop: 'answer' });
  sandbox().trouble({ ...READ, drop: 'request' });
  expect(await add(id)).toBe('failed');
  expect(await Promise.all([add(id), add(id)])).toEqual(['added', 'added']);
  expect(onServer()).toMatchObject([{ quantity: 2 }]);
});

test('a gift card to be sent at once is there once, though its moment is another with each try', async () => {
  sandbox().trouble({ ...ADD, drop: 'answer' });
  sandbox().trouble({ ...READ, drop: 'request' });
  const addCard = () =>
    add(GIFT_CARD_CUSTOM_EMAIL_SKU, {
      giftCardInfo: {
        value: 25,
        recipientEmail: 'hollis@quorvel.example',
        emailDeliveryDate: new Date().toISOString(),
      },
    });
  expect([await addCard(), await addCard()]).toEqual(['failed', 'added']);
  expect(onServer()).toHaveLength(1);
});

test('a product that arrives without an answer in time is no connection error', async () => {
  const { id } = productOf('Oakhollow Rocker Chair');
  sandbox().trouble({ ...ADD, drop: 'answer' });
  app.store.dispatch(setConnectionError());
  expect(await add(id)).toBe('added');
  expect(app.store.getState().errors.hasConnectionError).toBe(false);
});

test('a service goes with the product just added, wherever its line stands', async () => {
  const bike = productOf('Spokehaven Milkround Bike');
  const chair = productOf('Oakhollow Rocker Chair');
  const store = Object.entries(bike.variants[0]?.stock ?? {}).find(
    ([id, count]) => id !== 'online' && count > 1,
  )?.[0];
  await add(bike.id);
  await add(bike.id, { addToCartType: AddToCartTypes.BOPIS, pickUpFromStoreId: store });
  await add(chair.id);

  const before = app.store.getState().cart.cartDetails;
  sandbox().trouble({ path: '/v5/cart/*/service-items', drop: 'answer' });

  const payload = { addToCartType: AddToCartTypes.SHIP, itemId: bike.id };
  let services: Promise<boolean> | undefined;
  await app.store.dispatch(
    addToCart({
      payload,
      onSuccess: (_, cart) => {
        if (!cart) return;
        const serviceSkus = ['7700001', '7700002'];
        services = app.store.dispatch(
          addServices({ itemId: bike.id, before, cart, serviceSkus, pickUpFromStoreKey: store }),
        );
      },
    }),
  );
  const hasAll = await services;
  const [shipped, , , ...added] = onServer();
  expect(hasAll).toBe(true);
  expect(added.map(({ serviceParentId }) => serviceParentId)).toEqual([
    shipped?.itemId,
    shipped?.itemId,
  ]);
});

test.each([{}, { drop: 'answer' as const }])(
  'what a guest adds while signing in comes along, without a word: %j',
  async (trouble) => {
    const { id } = productOf('Oakhollow Rocker Chair');
    sandbox().trouble({ ...ADD, delay: 300, ...trouble });
    const addition = add(id);
    await signIn();
    expect(await addition).toBe('nothing');
    await app.store.dispatch(getCart());
    expect(AuthService.isCustomer).toBe(true);
    expect(onServer()).toMatchObject([{ sku: id, quantity: 1 }]);
  },
);

test('a gift that comes too late says nothing to the next shopper', async () => {
  sandbox().trouble({ path: '/v5/cart/*/registry-item', delay: 300 });
  const payload = { sku: productOf('Oakhollow Rocker Chair').id, registryId: 'registry-hart' };
  const onSuccess = vi.fn();
  const addition = app.store.dispatch(addRegistryItemToCart({ payload, onSuccess }));
  await signIn();
  await addition;
  await app.rest();
  expect(onSuccess).not.toHaveBeenCalled();
});

test('who has just signed in adds to the own cart, though the one before still shows', async () => {
  const { id } = productOf('Oakhollow Rocker Chair');
  await signIn();
  expect(await add(id)).toBe('added');
  expect(onServer()).toMatchObject([{ sku: id, quantity: 1 }]);
});
