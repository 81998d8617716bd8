/*
 * Checks what reaches the console and the crash reports when errors are logged. Each test reports
 * something through `crashLogger.ts`, then searches the recorded output, which is emptied before
 * each test.
 */
import { AxiosError, AxiosHeaders } from 'axios';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { EnvironmentConfig, reachable } from '@/core/config/environment';
import { logHttpError, logNonFatal, logUserId } from './crashLogger';

const shown: unknown[] = [];

beforeEach(() => {
  shown.length = 0;
  vi.spyOn(console, 'error').mockImplementation((...parts) => shown.push(...parts));
  globalThis.__reports = [];
});
afterEach(() => vi.restoreAllMocks());

/**
 * Gives the arguments of the first report of that kind only; later ones are ignored.
 */
const reported = (call: string) =>
  globalThis.__reports?.find((report) => report.call === call)?.details ?? [];
/**
 * An error is expanded to its message and stack, because `String(error)` would leave out the stack
 * and hide a secret there.
 */
const everything = () =>
  [...shown, ...(globalThis.__reports ?? []).flatMap(({ details }) => details)]
    .map((entry) => (entry instanceof Error ? `${entry.message} ${entry.stack}` : String(entry)))
    .join('\n');

test('reports the path and status of a failed request, but not its headers and body', () => {
  const config = {
    url: `${reachable(EnvironmentConfig.ZOVODAREZA_BASEURL)}payment/saved-payments?email=jo@x.com`,
    method: 'post',
    headers: new AxiosHeaders({ Authorization: 'Bearer secret-token' }),
    data: '{"password":"hunter2"}',
  };
  // 'hunter2' is in both the request and the response, so the test fails if either body is logged.
  const response = { status: 500, statusText: '', data: 'hunter2', headers: {}, config };
  const error = new AxiosError('Request failed', 'ERR', config, {}, response);

  logHttpError(error, 'httpRequestUtil');

  // The tag is followed by the address without its base URL and query.
  expect(reported('recordError')[1]).toBe('httpRequestUtil|payment/saved-payments');
  expect(JSON.parse(String(reported('log')[0]))).toMatchObject({
    message: 'Request failed',
    status: 500,
    config: { method: 'POST' },
  });
  expect(everything()).not.toMatch(/secret-token|hunter2|jo@x\.com/);
});

test.each([
  'card 4111 1111 1111 1234 refused',
  'card 4111-1111-1111-1234 refused',
  'card 3782 822463 11234 refused',
  'sent Authorization: Basic am86cGFzcw==',
  'with Bearer abc.def-123 refused',
  'body {"accessToken":"abc.def-123"}',
  'body {"newPassword":"abc.def 1234"}',
  'form cvv=1234&type=amex',
  'form cvc: 1234',
  'at https://api.example/a?code=abc.def-123',
  'token eyJhbGciOi.eyJzdWIi.c2ln expired',
  '"jo+abc.def@mail.example" is not the address of the order',
  'abc.def@mail.example: not found',
  'the order was placed by abc.def@mai',
])('removes the secret from "%s"', (message) => {
  logNonFatal(new Error(message), 'place');
  logNonFatal({ message }, 'place');
  logNonFatal(message, 'place');
  // Without this check, the next one would also pass if nothing had been reported.
  expect(reported('log')[0]).toBeTruthy();
  expect(everything()).not.toMatch(/1234|am86|abc\.def|eyJ/);
});

// Several of these lines contain an `@`, as an email address does, yet none may be masked.
test('keeps the lines of a stack trace readable', () => {
  const stack = `Error: failed
    at g (address at index.android.bundle:1:3)
    at Object.h (/app/node_modules/@scope/name/file.js:12:5)
g@index.android.bundle:1:3
foo@http://10.0.2.2:8081/index.bundle:1:2
forEach@[native code]`;
  logNonFatal(Object.assign(new Error('failed'), { stack }), 'place');
  expect(reported('recordError')[0]).toHaveProperty('stack', stack);
});

test('never throws, whatever is reported', () => {
  const ring: Record<string, unknown> = { message: 'round' };
  // `JSON.stringify` throws on a cycle. `cleanError` picks only certain fields, so `self` is
  // dropped and 'round' is still reported.
  ring.self = ring;
  const hostile = {
    get message() {
      throw new Error('no');
    },
  };
  // Reading `hostile.message` throws inside `guarded`, which prints a warning.
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  for (const thing of [ring, hostile, undefined, null, 10n, Symbol('x'), Object.create(null)]) {
    expect(() => logNonFatal(thing)).not.toThrow();
    expect(() => logHttpError(thing, 'place')).not.toThrow();
  }
  expect(String(reported('log')[0])).toContain('round');
});

test('clears the user id after a sign-out', () => {
  logUserId(null);
  expect(reported('setUserId')).toEqual(['']);
});
