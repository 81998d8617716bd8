/*
 * Tests the way of a request through `HttpRequestUtility`, from its signature to the record or
 * error that comes out. Requests go to the sandbox, which fails them only if `trouble` was set for
 * their path beforehand. Where headers or exact data matter, an adapter or a ready-made result
 * takes its place. Failures arrive as results, so the tests read `error` and `status` instead of
 * catching exceptions.
 */
import { createHmac } from 'node:crypto';
import { inspect } from 'node:util';
import type { AxiosAdapter } from 'axios';
import { describe, expect, test } from 'vitest';
import { AuthService } from '@/api/session/AuthService';
import { EnvironmentConfig } from '@/core/config/environment';
import { record } from '@/core/records/record';
import { testSandbox } from '@/testing/sandbox';
import { apiUrl, HttpRequestUtility, JSON_BODY } from './request';
import { handleErrorResponse, requestAction, responseToModels } from './responseSteps';
import { sign } from './signing';

const sandbox = testSandbox();

const guest = () => HttpRequestUtility.post(apiUrl('auth/guest'));

test('creates the same signatures as Node’s HMAC-SHA256', async () => {
  const key = '5d0a2c1e-7b34-4f6a-9c58-e1d2b3a4f596';
  // Covers an empty text, characters of several bytes in UTF-8, and a text longer than one 64-byte
  // block of SHA-256.
  for (const text of ['', '2024-03-05T14:07:09-06:00|GET|', `{"name":"Zoë ✓"}${'x'.repeat(200)}`]) {
    expect(await sign(text, key)).toBe(createHmac('sha256', key).update(text).digest('base64'));
  }
});

// The sandbox refuses requests without a valid signature.
test.each([
  ['no body', undefined],
  ['a null body', null],
])('signs a request with %s correctly', async (_, body) => {
  const { status, error } = await HttpRequestUtility.post(apiUrl('auth/guest'), body);
  expect({ status, error }).toEqual({ status: 200, error: undefined });
});

test('signs a body with spaces, accents and undefined properties correctly', async () => {
  // The signature must match the body as it is sent, and JSON drops `note`. The complaint about
  // the refresh token `a b` shows that the request got past the signature check.
  const body = { email: 'zoë  ✓@quorvel.example', note: undefined, refreshToken: 'a b' };
  const { error } = await HttpRequestUtility.post(apiUrl('auth/refresh'), body, JSON_BODY);
  expect(error?.messageFromData).toContain('refresh token');
});

test('sends the session’s token only to the mobile API', async () => {
  const tokens: unknown[] = [];
  // Answers without a network, and records the header as it would have been sent.
  const adapter: AxiosAdapter = async (config) => {
    tokens.push(config.headers.Authorization);
    return { data: {}, status: 200, statusText: '', headers: {}, config };
  };
  AuthService.handleAuthResponse({ data: { accessToken: 'a1', userType: 'Guest' } });
  for (const url of [apiUrl('cart'), EnvironmentConfig.AMPLIENCE_API_BASEURL]) {
    await HttpRequestUtility.get(url, {}, { adapter });
  }
  // Comes before the assertion, so that a failure doesn't leave the token `a1` to later tests.
  await AuthService.deleteAuth();
  expect(tokens).toEqual(['Bearer a1', undefined]);
});

test('converts responses to records, with property names in camelCase or as sent', async () => {
  const SessionModel = record({ userType: '', accessToken: '' });
  const { data, status } = await requestAction(guest(), responseToModels(SessionModel));
  expect(status).toBe(200);
  expect(data).toEqual({ userType: 'Guest', accessToken: expect.stringMatching(/.+/) });

  const sent = [{ user_type: 'a', accessToken: 't' }, { user_type: 'b' }];
  const answer = Promise.resolve({ data: sent, status: 200 });
  const models = await requestAction(answer, responseToModels(SessionModel));
  expect(models.data).toEqual([
    { userType: 'a', accessToken: 't' },
    { userType: 'b', accessToken: '' },
  ]);
  // Without conversion, `user_type` matches no field. The first entry is kept for its
  // `accessToken` and gets the default `userType`; the second has no known field and is dropped.
  const asSent = await requestAction(answer, responseToModels(SessionModel, false));
  expect(asSent.data).toEqual([{ userType: '', accessToken: 't' }]);
});

describe('handling errors', () => {
  const failWith = async (status: number, body?: unknown) => {
    sandbox().trouble({ path: '/v5/auth/guest', status, body });
    return requestAction(guest(), handleErrorResponse);
  };

  // `message` joins the status text and a list of errors with ' - '. Errors grouped by field, as
  // in the second row, appear only in `messageFromData`, one per line. HTML is never taken as a
  // message for the shopper: the sixth row falls back to 'Sold out'.
  test.each([
    [{ errors: ['One.', 'Two.'] }, 'Bad Request - One. - Two.', 'One.\nTwo.'],
    [{ errors: { zip: ['Too short.'], city: 'Missing.' } }, 'Bad Request', 'Too short.\nMissing.'],
    [{ message: `Long ${'.'.repeat(200)}` }, 'Bad Request', `Long ${'.'.repeat(200)}`],
    [{ detail: 'Upstream said {"message":"No stock"}' }, 'Bad Request', 'No stock'],
    [{ detail: 'Upstream said <!DOCTYPE html><html lang="en">…' }, 'Bad Request', ''],
    [
      { message: '\n<h1>Bad Request</h1>', errors: ['Sold out'] },
      'Bad Request - Sold out',
      'Sold out',
    ],
    [undefined, 'Bad Request', ''],
  ])('takes the messages from the body %j', async (body, message, messageFromData) => {
    const { error, status } = await failWith(400, body);
    expect(status).toBe(400);
    expect(error).toMatchObject({ status: 400, message, messageFromData });
    // `|| undefined` lets the last row, which has no body, match whichever empty value arrives.
    expect(error?.raw?.data || undefined).toEqual(body);
  });

  test('keeps nothing that was sent, such as a password', async () => {
    sandbox().trouble({ path: '/v5/auth/login', status: 401 });
    const body = { password: 'Wrong-Pass-1' };
    const { error } = await HttpRequestUtility.post(apiUrl('auth/login'), body);
    // `inspect` stops after two nested levels by default. `depth: null` also searches deeper ones,
    // where a request's configuration could be kept.
    expect(inspect(error, { depth: null })).not.toContain('Wrong-Pass-1');
  });

  test('sets no status if the connection is lost', async () => {
    sandbox().trouble({ path: '/v5/auth/guest', drop: 'request' });
    const { error, status } = await guest();
    // The error has status 0 when there was no response; `failedCall` turns that into undefined
    // for the result.
    expect(status).toBeUndefined();
    expect(error).toMatchObject({
      status: 0,
      message: 'Error requesting data',
      messageFromData: '',
    });
  });

  test('treats status 304 as a success without a record', async () => {
    sandbox().trouble({ path: '/v5/auth/guest', status: 304 });
    const { data, error, status } = await requestAction(
      guest(),
      responseToModels(record({ a: 1 })),
    );
    // The empty string has no field of the record, so `formOf` returns 'nothing'. That is allowed
    // for this POST, and the empty data is passed on as it came.
    expect({ data, error, status }).toEqual({ data: '', error: undefined, status: 304 });
  });
});
