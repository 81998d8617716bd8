/*
 * Checks how `modelOf`, `modelsOf` and `answerOf` turn raw HTTP answers into results. The tests
 * set a prepared answer for the stores path in the sandbox, send a request to it and hand the
 * promise to a helper. The same body can count as a success or a failure, depending on the helper
 * and the HTTP method.
 */
import { expect, test } from 'vitest';
import { record } from '@/core/records/record';
import { testSandbox } from '@/testing/sandbox';
import { apiUrl, HttpRequestUtility } from './request';
import { answerOf, mobileApi, modelOf, modelsOf } from './service';

const sandbox = testSandbox();
const Store = record({ id: '', name: '' });
/**
 * The leading space matters: a check for "<" as the very first character would miss this page.
 */
const PAGE = ' <!DOCTYPE html><title>Sign in to the hotel’s network</title>';
/**
 * Cut off inside a string, so it can't be parsed as JSON.
 */
const TORN = '{"id":"098","name":"Far';

/** Sends a request that gets this status and body as its response. */
function respondWith(body: unknown, status = 200) {
  sandbox().trouble({ path: '/v5/stores', status, body });
  // happy-dom doesn't accept "not modified", because it has no cache.
  return HttpRequestUtility.get(apiUrl('stores'), undefined, { adapter: 'http' });
}

test.each([
  ['a web page', PAGE],
  ['incomplete JSON', TORN],
  ['a string', '"closed"'],
  ['a number', '7'],
  ['a boolean', 'false'],
  ['an empty body', undefined],
  ['null', 'null'],
])('treats %s as a lost connection if it expects a record or a list', async (_, body) => {
  for (const read of [modelOf, modelsOf]) {
    const { data, error, status } = await read(respondWith(body), Store);
    // The 200 is dropped too. `isRefusal` takes a missing status as 0, so `withRetries` handles
    // this like a lost connection.
    expect({ data, status }).toEqual({ data: undefined, status: undefined });
    expect(error).toMatchObject({ status: 0, url: expect.stringMatching(/\/v5\/stores$/) });
  }
});

test('returns an error for a list instead of a record, and for a record instead of a list', async () => {
  expect((await modelOf(respondWith([{ id: '098' }]), Store)).error).toBeDefined();
  expect((await modelsOf(respondWith({ id: '098' }), Store)).error).toBeDefined();
  // Entries were sent but none is usable, which is an error, unlike an empty list.
  expect((await modelsOf(respondWith(['098']), Store)).error).toBeDefined();
});

test('leaves out list entries that aren’t the expected record', async () => {
  const { data } = await modelsOf(respondWith([null, { id: '098' }, 'x', {}]), Store);
  // The missing name comes from the default in `Store`.
  expect(data).toEqual([{ id: '098', name: '' }]);
  expect(await modelsOf(respondWith([]), Store)).toEqual({ data: [], status: 200 });
});

test.each([204, 304])('treats status %i as "unchanged"', async (status) => {
  expect(await modelOf(respondWith(undefined, status), Store)).toEqual({
    status,
    isUnchanged: true,
  });
});

test('an object without any expected field is an error for GET, and an empty response for POST', async () => {
  const body = { message: 'Try later' };
  expect((await modelOf(respondWith(body), Store)).error).toBeDefined();
  // `respondWith` sends a GET, so the answer for the POST is set up separately.
  sandbox().trouble({ path: '/v5/stores', status: 200, body });
  expect(await modelOf(mobileApi.post('stores', {}), Store)).toEqual({ status: 200 });
});

test.each([
  ['an empty body', true, undefined],
  ['plain text', true, 'OK'],
  ['a web page', false, PAGE],
])('a POST request that returns %s succeeds: %s', async (_, isDone, body) => {
  sandbox().trouble({ path: '/v5/stores', status: 200, body });
  const { error } = await answerOf(mobileApi.post('stores', {}));
  expect(error === undefined).toBe(isDone);
});

test.each(['post', 'put', 'delete'] as const)(
  'obeys the timeout of a %s request',
  async (method) => {
    // The answer takes 200 ms, four times the timeout below.
    sandbox().trouble({ path: '/v5/stores', delay: 200 });
    // happy-dom doesn't support timeouts.
    const options = { adapter: 'http', timeout: 50 };
    expect((await mobileApi[method]('stores', {}, options)).error?.status).toBe(0);
  },
);
