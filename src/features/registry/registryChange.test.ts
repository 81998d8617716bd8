/*
 * Checks what happens when a shopper repeats a change whose first attempt has no known result,
 * because its response was lost or the server is slow. An addition may then only add what is still
 * missing, while an edit can simply be sent again. All tests share one app and one open registry,
 * and their changes add up. Each test of a quantity therefore reads it first and checks only the
 * difference.
 */
import { beforeAll, expect, test, vi } from 'vitest';
import { untilSettled } from '@/core/store/operation';
import { dispatch } from '@/core/store/store';
import { testApp } from '@/testing/app';
import { makeLate, repeatLate } from '@/testing/late';
import { testSandbox } from '@/testing/sandbox';
import { signIn } from '@/testing/session';
import { shortenWaits } from '@/testing/shortWaits';
import { registries } from '../../../sandbox/registries/registries';
import { RegistryApi } from './api';
import { getRegistryById } from './loading';
import {
  addRegistryItem,
  editRegistryDetails,
  markRegistryItemAsPurchased,
  updateRegistryItem,
} from './operations';
import { RegistryPrivacy } from './types';

shortenWaits();
const sandbox = testSandbox();
const WEDDING = 'rowan-wedding';

beforeAll(async () => {
  const app = testApp();
  await signIn('riley.rowan@quorvel.example');
  await app.rest();
  await dispatch(getRegistryById(WEDDING));
});

/**
 * Reads the line anew at each call, so the quantities are the server's current ones.
 */
const tent = () => {
  const [line] = registries(sandbox().world).get(WEDDING)?.lines ?? [];
  if (!line) throw new Error('The registry is empty');
  return line;
};

const buy = (amountPurchased: number, firstName = 'Ada') => {
  const updates = { lineItemId: tent().id, amountPurchased, firstName, lastName: 'Aunt' };
  return dispatch(markRegistryItemAsPurchased({ payload: { registryId: WEDDING, updates } }));
};
const wish = (quantity: number) => {
  const payload = { registryId: WEDDING, productId: tent().sku, quantity };
  return dispatch(addRegistryItem({ payload }));
};

// The last value is the total that both attempts should add. After one wish, asking for 3 sends
// only 3 - 1 = 2. After three wishes, asking for 1 gives 1 - 3 = -2, which is raised to 0, so the
// total stays 3.
test.each([
  ['gift under another name', () => buy(1), () => buy(1, 'Bea'), 1],
  ['larger number of gifts', () => buy(1), () => buy(3), 3],
  ['smaller number of wishes', () => wish(3), () => wish(1), 3],
  ['larger number of wishes', () => wish(1), () => wish(3), 3],
])('adds a %s only once after a lost response', async (_, first, second, more) => {
  // Adds both quantities, so that one count serves the rows for gifts and the rows for wishes.
  const count = () => tent().purchasedQuantity + tent().requestedQuantity;
  const before = count();
  sandbox().trouble({ path: '/v5/registry/*/items*', drop: 'answer' });
  // The registry can't be read either, so the first attempt can't find out that it was made.
  sandbox().trouble({ path: '/v5/registry/*', method: 'GET', status: 503, times: 99 });
  expect(await untilSettled<unknown>(first())).toBeUndefined();
  // Starts while the registry is still unreadable. The trouble is cleared only afterwards.
  const again = second();
  sandbox().clearTrouble();
  expect((await again).type).toMatch(/fulfilled$/);
  expect(count()).toBe(before + more);
});

test('counts a gift only once if the server is slow and the guest tries again', async () => {
  const before = tent().purchasedQuantity;
  makeLate(sandbox(), '/v5/registry/*/items*');
  const first = buy(1);
  expect(await untilSettled<unknown>(first)).toBeUndefined();
  const { second } = await repeatLate(first, () => buy(1));
  sandbox().clearTrouble();
  expect((await second).type).toMatch(/fulfilled$/);
  expect(tent().purchasedQuantity).toBe(before + 1);
});

test('adds what is missing when a late first attempt was for fewer gifts', async () => {
  const before = tent().purchasedQuantity;
  makeLate(sandbox(), '/v5/registry/*/items*');
  expect(await untilSettled<unknown>(buy(1))).toBeUndefined();
  // The late attempt brings 1, so this one has to add the other 2.
  const again = buy(3);
  sandbox().clearTrouble();
  expect((await again).type).toMatch(/fulfilled$/);
  expect(tent().purchasedQuantity).toBe(before + 3);
});

test('adds the whole quantity if the shopper has already seen the result of the last attempt', async () => {
  const before = tent().requestedQuantity;
  sandbox().trouble({ path: '/v5/registry/*/items', drop: 'answer' });
  sandbox().trouble({ path: '/v5/registry/*', method: 'GET', status: 503, times: 99 });
  expect(await untilSettled(wish(1))).toBeUndefined();
  // This response shows the shopper the wish that was added. The next request is therefore a new
  // wish and not a repetition, and the total is 1 + 3 = 4. As a repetition, it would be only 3.
  const line = { registryId: WEDDING, itemId: tent().id };
  // The response is the whole registry.
  await dispatch(updateRegistryItem({ payload: { ...line, updates: { isMostWanted: true } } }));
  const more = wish(3);
  sandbox().clearTrouble();
  await more;
  expect(tent().requestedQuantity).toBe(before + 4);
});

test('sends a repeated edit without waiting for the first attempt', async () => {
  const payload = { registryId: WEDDING, updates: { privacy: RegistryPrivacy.PRIVATE } };
  makeLate(sandbox(), '/v5/registry/*', 'PUT');
  expect(await untilSettled(dispatch(editRegistryDetails({ payload })))).toBeUndefined();
  // Watches only from here, so the request of the first attempt isn't counted.
  const send = vi.spyOn(RegistryApi, 'editRegistryDetails');
  // A wait would only end when the sandbox makes the first attempt.
  vi.useFakeTimers({ toFake: ['Date'] });
  expect((await dispatch(editRegistryDetails({ payload }))).type).toMatch(/fulfilled$/);
  vi.useRealTimers();
  expect(send).toHaveBeenCalledOnce();
});
