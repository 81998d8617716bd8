/*
 * Tests the read status that the store derives from finished and running operations. Each
 * operation returns its own argument as the response, so a test scripts a series of outcomes by
 * passing them in. Data counts per resource, whereas failures are kept per operation type, which
 * is why several operations share a resource here.
 */
import { expect, test } from 'vitest';
import { HttpErrorResponseModel, type ServiceResult } from '@/core/errors/requestError';
import { testStore } from '@/testing/store';
import { type Operation, operation } from './operation';
import { selectReadStatus } from './reads';
import { shopperForgotten } from './shopper';

type Answer = ServiceResult<string>;
const send = async (answer: Answer) => answer;
/**
 * Without a fixed resource, each different answer would get a resource of its own, and the calls
 * of a test wouldn't affect each other.
 */
const read = operation('read', send, { resource: 'list' });
const readAll = operation('readAll', send, { resource: 'list' });
const addOne = operation('addOne', send, { resource: 'list', isPart: true });
const readShared = operation('readShared', send, { resource: 'shop', shared: true });

const answer: Answer = { data: 'list', status: 200 };
/**
 * Has no data, so it is rejected unless the store already has data of the resource.
 */
const unchanged: Answer = { status: 204, isUnchanged: true };
const failure: Answer = { error: HttpErrorResponseModel({ status: 500 }), status: 500 };

// Each row lists the calls in order, then the expected `isKnown` and `hasFailed` of `read`. After
// a response and a failure, the data is still there but `failed` is `['read']`, so `isKnown` is
// false. A failed addition only puts `addOne` in that list, which doesn't affect `read`.
test.each<[string, [Operation<string, Answer>, Answer][], boolean, boolean]>([
  ['no request', [], false, false],
  ['a response', [[read, answer]], true, false],
  ['a failure', [[read, failure]], false, true],
  [
    'a failure after a response',
    [
      [read, answer],
      [read, failure],
    ],
    false,
    true,
  ],
  [
    'a response to another read of the list',
    [
      [read, failure],
      [readAll, answer],
    ],
    true,
    false,
  ],
  ['an addition to a list that wasn’t read', [[addOne, answer]], false, false],
  [
    'an addition after a failure',
    [
      [read, failure],
      [addOne, answer],
    ],
    false,
    true,
  ],
  [
    'a failed addition',
    [
      [read, answer],
      [addOne, failure],
    ],
    true,
    false,
  ],
  ['"unchanged" as the first response', [[read, unchanged]], false, true],
  [
    '"unchanged" after a response',
    [
      [read, answer],
      [read, failure],
      [read, unchanged],
    ],
    true,
    false,
  ],
])('reports the read status after %s', async (_, calls, isKnown, hasFailed) => {
  const { store } = testStore();
  const status = () => selectReadStatus(store.getState(), read, answer);
  for (const [call, result] of calls) {
    const done = store.dispatch(call(result));
    // Checked before the `await`, since the request leaves the running list when it settles.
    expect(status().isPending).toBe(true);
    await done;
  }
  expect(status()).toMatchObject({ isKnown, hasFailed, isPending: false });
});

test('treats "unchanged" as an error only if there is no earlier data', async () => {
  const { store } = testStore();
  const types: string[] = [];
  // The second result marks the resource as answered, so the third is fulfilled although it equals
  // the first.
  for (const result of [unchanged, answer, unchanged]) {
    types.push((await store.dispatch(read(result))).type);
  }
  expect(types).toEqual(['read/rejected', 'read/fulfilled', 'read/fulfilled']);
});

test('forgets all reads except shared ones when the shopper changes', async () => {
  const { store } = testStore();
  await store.dispatch(read(answer));
  await store.dispatch(readShared(answer));
  // Drops the resources that weren't marked as shared when first requested, so `list` goes and
  // `shop` stays.
  store.dispatch(shopperForgotten('customer'));
  const isKnown = (one: typeof read | typeof readShared) =>
    selectReadStatus(store.getState(), one, answer).isKnown;
  expect([read, readShared].map(isKnown)).toEqual([false, true]);
});
