/*
 * Adds saved items by their IDs and checks that the caller hears exactly one outcome and that the
 * server's cart has just the expected lines. The operation finds products in the store's state, so
 * each test signs in and loads a list first.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { AuthService } from '@/api/session/AuthService';
import { getSavedListItems } from '@/features/saved-lists/operations';
import { testApp } from '@/testing/app';
import { testSandbox } from '@/testing/sandbox';
import { signIn } from '@/testing/session';
import { shortenWaits } from '@/testing/shortWaits';
import { cartOf, carts } from '../../../../sandbox/cart/cart';
import { catalogue } from '../../../../sandbox/catalogue/catalogue';
import type { Trouble } from '../../../../sandbox/http/trouble';
import { addMultipleItemsToCartBySavedListItemId } from './addMultipleItemsToCartBySavedListItemId';

shortenWaits();
const sandbox = testSandbox();
let app: ReturnType<typeof testApp>;

beforeEach(async () => {
  // Carts would otherwise keep lines from the previous case.
  carts(sandbox().world).clear();
  app = testApp();
  await signIn();
  await app.store.dispatch(getSavedListItems('l1'));
  await app.rest();
});

const ADD = { path: '/v5/cart/*/multiple-items' };

test.each<[string, Trouble[], string[], string[]]>([
  ['skips unknown items', [], ['Tent', 'unknown', 'Backpack'], ['Tent', 'Backpack']],
  ['adds each item once if the response is lost', [{ ...ADD, drop: 'answer' }], ['Tent'], ['Tent']],
  ['fails if the request is lost', [{ ...ADD, drop: 'request' }], ['Tent'], []],
  ['fails if no item is known', [], ['unknown'], []],
])('adding saved items to the cart %s', async (_, troubles, wanted, added) => {
  const { named } = catalogue(sandbox().world);
  const ids: Record<string, string> = {
    Tent: named('Tarnfell Ridgeline Tent').id,
    Backpack: named('Tarnfell Cairn 65 Backpack').id,
  };
  for (const trouble of troubles) sandbox().trouble(trouble);
  const told = { onSuccess: vi.fn(), onError: vi.fn() };
  // A name without an ID is passed on as it is, so "unknown" becomes an ID that no saved item has.
  const payload = wanted.map((name) => ids[name] ?? name);
  await app.store.dispatch(addMultipleItemsToCartBySavedListItemId({ payload, ...told }));
  await app.rest();
  // One known item is enough for a success, even if others were skipped. An empty `added` stands
  // for a failure.
  expect(told.onSuccess).toHaveBeenCalledTimes(added.length > 0 ? 1 : 0);
  expect(told.onError).toHaveBeenCalledTimes(added.length > 0 ? 0 : 1);
  const lines = cartOf(sandbox().world, AuthService.customerId ?? '').items;
  // Leaves out lines that came as a gift with another one, as the test didn't ask for them.
  const chosen = lines.filter(({ giftOf }) => !giftOf);
  // Also compares the number of lines, so an empty list requires that nothing was added.
  expect(chosen).toMatchObject(added.map((name) => ({ sku: ids[name], quantity: 1 })));
});
