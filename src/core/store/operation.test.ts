/*
 * Tests `operation` together with `reactions` on a real store with a single slice. Each request
 * stays open until the test calls its entry in `answers`, so a test decides when and in which
 * order responses arrive. Entries are in the order of the requests, and awaiting the dispatched
 * call lets the reducers finish before the state is checked.
 */
import { configureStore, createSlice } from '@reduxjs/toolkit';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { HttpErrorResponseModel, type ServiceResult } from '@/core/errors/requestError';
import { notify, operation } from './operation';
import { reactions } from './reactions';
import { changeShopper } from './shopperChange';

/** Each request waits until the test answers it. */
const answers: Array<(result: ServiceResult<string>) => void> = [];
const ask = () => new Promise<ServiceResult<string>>((resolve) => answers.push(resolve));

const load = operation('load', (_: string) => ask());
const vote = operation('vote', (_: string) => ask(), { once: true });
/**
 * The resource ignores the argument, so calls with different arguments compete for the same data.
 */
const search = operation('search', (_: string) => ask(), { shared: true, resource: () => '' });

const initialState = {
  value: 'held',
  error: null as HttpErrorResponseModel | null,
  running: [] as string[],
};
const slice = createSlice({
  name: 'test',
  initialState,
  reducers: {},
  extraReducers: reactions((on) => {
    // `running` is an array, so each call adds its type to it and takes one occurrence out at the
    // end.
    for (const one of [load, search]) {
      on(one, { pending: 'running', error: 'error' }).fulfilled((state, value) => {
        state.value = value;
      });
    }
  }),
});

const makeStore = () => configureStore({ reducer: slice.reducer });
let store: ReturnType<typeof makeStore>;
const start = (action: ReturnType<typeof load>) =>
  store.dispatch(action as never) as Promise<unknown>;

beforeEach(() => {
  store = makeStore();
  // Emptied in place, so that indexes start at 0 in each test. The records inside `operation`
  // outlive the store, but moments keep growing, so earlier tests can't make a new request stale.
  answers.length = 0;
});
afterEach(() => vi.restoreAllMocks());

test('stores the data of a response, and updates the pending list and the error', async () => {
  const done = start(load('a'));
  // Dispatching adds the pending mark and sends the request synchronously, so both can be used
  // before the first `await`.
  expect(store.getState().running).toEqual(['load']);
  answers[0]?.({ data: 'new', status: 200 });
  await done;
  expect(store.getState()).toEqual({ value: 'new', error: null, running: [] });

  const failure = HttpErrorResponseModel({ status: 500 });
  const failed = start(load('a'));
  answers[1]?.({ error: failure, status: 500 });
  await failed;
  expect(store.getState()).toEqual({ value: 'new', error: failure, running: [] });
});

// The status alone decides for 204 and 304, even if there is data as in the second row. A result
// with `isUnchanged` and no data wouldn't work here, because `operation` would look for `reads`,
// which this store lacks.
test.each([
  ['"no content"', { data: '', status: 204 }],
  ['"not modified"', { data: 'x', status: 304 }],
  ['an empty response', { data: '', status: 200 }],
])('%s leaves the stored data unchanged and clears the pending state', async (_, result) => {
  const done = start(load('a'));
  answers[0]?.(result);
  await done;
  expect(store.getState()).toMatchObject({ value: 'held', running: [] });
});

test('ignores a response to a previous session, unless the data is shared', async () => {
  const own = start(load('a'));
  const shared = start(search('a'));
  // Must come after both starts, because each call begins to watch for a change of shopper when it
  // starts.
  changeShopper();
  answers[0]?.({ data: 'of the last shopper', status: 200 });
  await own;
  expect(store.getState().value).toBe('held');
  answers[1]?.({ data: 'of everyone', status: 200 });
  await shared;
  expect(store.getState()).toMatchObject({ value: 'of everyone', running: [] });
});

test('an older response never replaces a newer one for the same resource', async () => {
  const first = start(search('old'));
  const second = start(search('new'));
  answers[1]?.({ data: 'new', status: 200 });
  await second;
  // If the calls started at moments 1 and 2, the resource is now at 2. As 1 is less than 2, this
  // response is stale: its data is skipped, but its pending mark is still removed.
  answers[0]?.({ data: 'old', status: 200 });
  await first;
  expect(store.getState()).toMatchObject({ value: 'new', running: [] });
});

test.each([
  ['a failure', { error: HttpErrorResponseModel({ status: 500 }), status: 500 }],
  ['"not modified"', { status: 304 }],
])('still accepts an older response after %s', async (_, result) => {
  const first = start(search('a'));
  const second = start(search('b'));
  // Neither outcome records a moment for the resource, so the older call isn't stale afterwards.
  answers[1]?.(result);
  await second;
  answers[0]?.({ data: 'a', status: 200 });
  await first;
  expect(store.getState().value).toBe('a');
});

test('clears the pending state when an operation throws, and ignores errors in callbacks', async () => {
  // Has the type of `load`, because the slice finds its handlers by type. A thrown error rejects
  // without a payload, so `error` stays null, and the dispatched promise still resolves.
  const faulty = operation('load', async (_: string): Promise<ServiceResult<string>> => {
    throw new Error('fault');
  });
  await start(faulty('a'));
  expect(store.getState()).toMatchObject({ value: 'held', running: [], error: null });

  const careless = operation('load', async (_: string) => {
    notify(() => {
      throw new Error('screen is gone');
    });
    return { data: 'kept', status: 200 };
  });
  await start(careless('a'));
  expect(store.getState().value).toBe('kept');
});

test('ignores a second call with the same argument while the first is in flight', async () => {
  const first = start(vote('a'));
  // Resolves at once, because the condition stops the call before it sends a request. That leaves
  // two entries in `answers`, for `a` and `b`.
  await start(vote('a'));
  start(vote('b'));
  expect(answers).toHaveLength(2);
  // A failure releases the argument too, so `a` can be sent a third time.
  answers[0]?.({ error: HttpErrorResponseModel() });
  await first;
  start(vote('a'));
  expect(answers).toHaveLength(3);
});
