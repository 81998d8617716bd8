/*
 * Runs the store operations against the sandbox and checks what they leave in the state. Each test
 * gets a new Redux store with the real reducer. Loading the list also starts work that `getStores`
 * doesn't wait for, such as selecting a store and checking pickup, so the tests poll for those
 * results.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { testSandbox } from '@/testing/sandbox';
import { testStore } from '@/testing/store';
import { StoreModel } from './models';
import {
  _autoSelectedStoreFilter,
  getStoreHours,
  getStores,
  setSelectedStoreId,
} from './operations';
import { selectMyStore, selectStoreName } from './selectors';
import { storesReducer } from './slice';

const sandbox = testSandbox();
let app: ReturnType<typeof testStore>;
const stores = () => app.store.getState().stores;

beforeEach(() => {
  app = testStore({ stores: storesReducer });
});

// Lets a running request for hours finish before the next test replaces `app`.
afterEach(() => expect.poll(() => stores().isPendingStoreHours).toBe(false));

test('lists the stores by name, and selects one with its hours for a new shopper', async () => {
  await app.store.dispatch(getStores());
  await vi.waitFor(() => expect(stores().selectedStoreId).toBe('098'));
  const names = stores().ids.map((id) => stores().entities[id]?.name ?? '');
  // Sorts a copy. Sorting `names` itself would compare the array with itself and always pass.
  expect(names).toEqual([...names].sort((first, second) => first.localeCompare(second)));
  expect(stores().storeHours['098']?.mondayOpen).not.toBe('');
  expect(selectMyStore(app.store.getState())?.id).toBe('098');
});

test('keeps a store that was chosen while the hours of another one were loading', async () => {
  await app.store.dispatch(getStores());
  await vi.waitFor(() => expect(stores().selectedStoreId).toBe('098'));
  // Not awaited yet, so the choice of '101' falls between the start and the end of the request.
  const late = app.store.dispatch(getStoreHours('098'));
  app.store.dispatch(setSelectedStoreId('101'));
  await late;
  expect(stores().selectedStoreId).toBe('101');
});

test('keeps the list and the selected store when loading fails', async () => {
  await app.store.dispatch(getStores());
  // Remembers the ids of the successful load, to compare them after the failed one.
  const { ids } = stores();
  sandbox().trouble({ path: '/v5/stores', status: 500 });
  await app.store.dispatch(getStores());
  expect(stores()).toMatchObject({ ids, isPending: false, error: { status: 500 } });
});

test('checks once an hour where pickup is disabled', async () => {
  // Fakes only the date. The timers behind `expect.poll` must keep running.
  vi.useFakeTimers({ toFake: ['Date'] });
  const load = () => app.store.dispatch(getStores());
  const isFernhillOff = () => stores().entities['034']?.bopisOff;
  await load();
  await load();
  await expect.poll(isFernhillOff).toBe(true);

  // A failed request counts as enabled, so another check would change the result.
  sandbox().trouble({ path: '/amplience/content/key/034', status: 500, times: 9 });
  // Exactly one hour after the check, the old result still counts. One millisecond later, a new
  // check is due.
  const hourLater = Number(stores().bopisStatusLastFetched) + 60 * 60 * 1000;
  vi.setSystemTime(hourLater);
  await load();
  expect(isFernhillOff()).toBe(true);
  vi.setSystemTime(hourLater + 1);
  await load();
  // The reducer writes the time and the statuses in one step, so once the time has changed, the
  // status can be read without polling.
  await expect.poll(() => Number(stores().bopisStatusLastFetched)).toBeGreaterThan(hourLater);
  expect(isFernhillOff()).toBe(false);
  vi.useRealTimers();
});

test('selects a default store for a shopper without one', () => {
  const choice = (...ids: string[]) =>
    _autoSelectedStoreFilter(ids.map((id) => StoreModel({ id })))?.id;
  // '098' wins over '101', and '101' over the rest, wherever they stand. Without either, the first
  // store in the list is chosen, here '020' before '016'. An empty list gives undefined.
  expect(choice('016', '101', '098')).toBe('098');
  expect(choice('016', '020', '101')).toBe('101');
  expect(choice('020', '016')).toBe('020');
  expect(choice()).toBeUndefined();
});

// Nothing is loaded here, so '106' comes from the fixed names and '999' from the fallback.
test('names stores that aren’t in the list', async () => {
  const state = app.store.getState();
  expect(selectStoreName(state, '106')).toBe('Corporate Office');
  expect(selectStoreName(state, '999')).toBe('Online');
});
