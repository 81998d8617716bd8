/*
 * Checks which request goes out when the pickup store of a cart line changes, for a gift card and
 * for an ordinary product. It fills a sandbox cart, records the bodies of posts through an
 * interceptor, then calls `setStore` for each line.
 */
import { afterEach, expect, test } from 'vitest';
import { authenticateUser } from '@/api/auth/authenticateUser';
import { httpClient } from '@/api/http/client';
import { addToCart } from '@/features/cart/adding/addToCart';
import { AddToCartTypes } from '@/features/products/addToCartTypes';
import { testApp } from '@/testing/app';
import { testSandbox } from '@/testing/sandbox';
import { catalogue } from '../../../../sandbox/catalogue/catalogue';
import { FeaturesWithFindAStore } from './findAStoreParams';
import { setStore } from './setStore';

const sandbox = testSandbox();

const sent: unknown[] = [];
const watch = httpClient.interceptors.request.use((request) => {
  if (request.method === 'post') sent.push(request.data);
  return request;
});
afterEach(() => httpClient.interceptors.request.eject(watch));

test('keeps the details of a gift card when the store of its line changes', async () => {
  const app = testApp();
  await authenticateUser();
  const { named } = catalogue(sandbox().world);
  // The SKU of the first variant that store 023 has in stock.
  const skuOf = (title: string) => named(title).variants.find(({ stock }) => stock['023'])?.sku;
  const giftCardInfo = { value: 25, recipientEmail: 'kim@quorvel.example', message: 'Hi' };
  const additions = [
    { itemId: named('Quorvel Gift Card').variants[0]?.sku ?? '', giftCardInfo },
    { itemId: skuOf('Oakhollow Rocker Chair') ?? '', giftCardInfo: null },
  ];
  // Added one after the other, so the gift card's line comes first, as the expectation at the end
  // assumes.
  for (const addition of additions) {
    const payload = { addToCartType: AddToCartTypes.SHIP, quantity: 1, ...addition };
    await app.store.dispatch(addToCart({ payload }));
  }
  // Forgets the posts made so far, so that only the changes of store are compared.
  sent.length = 0;
  const { itemIds } = app.store.getState().cart;
  const context = FeaturesWithFindAStore.Cart;
  for (const itemId of itemIds) setStore('023', true, { context, itemId });
  // `setStore` returns no promise, so the test waits for the app to settle instead.
  await app.rest();
  const change = { quantity: 1, pickUpFromStoreId: '023' };
  // The gift card's body has no `giftCardInfo`, which leaves its details unchanged, while the
  // other line sends an explicit null.
  expect(sent).toEqual([change, { ...change, giftCardInfo: null }]);
});
