import { expect, test } from 'vitest';
import { record } from '@/core/records/record';
import { testSandbox } from '@/testing/sandbox';
import { apiUrl, HttpRequestUtility } from './request';
import { answerOf, mobileApi, modelOf, modelsOf } from './service';

const sandbox = testSandbox();
const Store = record({ id: '', name: '' });
const PAGE = ' <!DOCTYPE html><title>Sign in to the hotel’s network</title>';
const TORN = '{"id":"098","name":"Far';

/** The next answer of the API: a status and a body, or nothing in it. */
function next(body: unknown, status = 200) {
  sandbox().trouble({ path: '/v5/stores', status, body });
  // The browser that the tests run in takes no "not modified" without a cache of its own.
  return HttpRequestUtility.get(apiUrl('stores'), undefined, { adapter: 'http' });
}

test.each([
  ['a page', PAGE],
  ['half a text', TORN],
  ['a text', '"closed"'],
  ['a number', '7'],
  ['a truth value', 'false'],
  ['nothing', undefined],
  ['null', 'null'],
])('%s in place of a record or a list is no answer', async (_, body) => {
  for (const read of [modelOf, modelsOf]) {
    const { data, error, status } = await read(next(body), Store);
    expect({ data, status }).toEqual({ data: undefined, status: undefined });
    expect(error).toMatchObject({ status: 0, url: expect.stringMatching(/\/v5\/stores$/) });
  }
});

test('a record and a list don’t stand for each other', async () => {
  expect((await modelOf(next([{ id: '098' }]), Store)).error).toBeDefined();
  expect((await modelsOf(next({ id: '098' }), Store)).error).toBeDefined();
  expect((await modelsOf(next(['098']), Store)).error).toBeDefined();
});

test('a list is read without what is no record of its kind', async () => {
  const { data } = await modelsOf(next([null, { id: '098' }, 'x', {}]), Store);
  expect(data).toEqual([{ id: '098', name: '' }]);
  expect(await modelsOf(next([]), Store)).toEqual({ data: [], status: 200 });
});

test.each([204, 304])('%i says that there is nothing new', async (status) => {
  expect(await modelOf(next(undefined, status), Store)).toEqual({ status });
});

test('an object that speaks of something else is no answer, and no word of a command', async () => {
  const body = { message: 'Try later' };
  expect((await modelOf(next(body), Store)).error).toBeDefined();
  sandbox().trouble({ path: '/v5/stores', status: 200, body });
  expect(await modelOf(mobileApi.post('stores', {}), Store)).toEqual({ status: 200 });
});

test.each([
  ['nothing', undefined, true],
  ['a plain word', 'OK', true],
  ['a page', PAGE, false],
])('a command that is answered with %s: done is %s', async (_, body, isDone) => {
  sandbox().trouble({ path: '/v5/stores', status: 200, body });
  const { error } = await answerOf(mobileApi.post('stores', {}));
  expect(error === undefined).toBe(isDone);
});
