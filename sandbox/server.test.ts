/*
 * Exercises a running sandbox over HTTP: the checks in front of the mobile API, the failures that
 * tests can order, and what separate sandboxes do and don't have in common. Requests to the mobile
 * API go through `call`, while the failure tests fetch the remote config, which lies outside that
 * API and needs no signature.
 */
import { describe, expect, test } from 'vitest';
import { EnvironmentConfig, reachable } from '@/core/config/environment';
import { testSandbox } from '@/testing/sandbox';
import { PASSWORD } from './accounts';
import { call } from './http/call';
import { openSession } from './http/sessions';
import { startSandbox } from './server';

const sandbox = testSandbox();

const settings = () => fetch(`${sandbox().origin}/remote-config`);

describe('the mobile API', () => {
  const guest = { userType: 'Guest', customerId: 'c-1', customerKey: 'k-1' } as const;

  test('has the address that the app is configured with', () => {
    expect(reachable(EnvironmentConfig.ZOVODAREZA_BASEURL)).toBe(`${sandbox().origin}/v5/`);
  });

  test('accepts a signed request, even with spaces in its body', async () => {
    // No route is called "nowhere", so a 404 is the sign of success here: the request got past the
    // signature and session checks. A refusal by those checks would be a 403 or 401.
    const answer = await call(sandbox(), 'nowhere', {
      method: 'POST',
      body: { note: 'two words' },
    });
    expect(answer.status).toBe(404);
  });

  test.each([
    ['a changed signature', { HttpId: 'bm90IHRoaXMgb25l' }, 403],
    ['a date without its offset', { HttpDate: '2024-03-05T14:07:09' }, 403],
    ['an unknown token', { Authorization: 'Bearer nobody' }, 401],
  ])('refuses %s', async (_, headers, status) => {
    const answer = await call(sandbox(), 'nowhere', { headers });
    expect(answer.status).toBe(status);
    expect(await answer.json()).toHaveProperty('message');
  });

  test('refuses the headers of two sessions in one request', async () => {
    const session = openSession(sandbox().world, guest);
    // The session alone gets through, which shows that the 401 below comes from the customer id
    // that doesn't belong to it.
    expect((await call(sandbox(), 'nowhere', { session })).status).toBe(404);
    const mixed = { session, headers: { CustomerId: 'c-2' } };
    expect((await call(sandbox(), 'nowhere', mixed)).status).toBe(401);
  });

  test('refuses an expired session', async () => {
    // The -1 makes a session that has already run out, so the test needn't wait.
    const session = openSession(sandbox().world, guest, -1);
    expect((await call(sandbox(), 'nowhere', { session })).status).toBe(401);
  });
});

describe('trouble', () => {
  test('returns an error as many times as requested', async () => {
    sandbox().trouble({ path: '/remote-*', times: 2, status: 503, body: { message: 'Closed' } });
    const answers = [await settings(), await settings(), await settings()];
    expect(answers.map(({ status }) => status)).toEqual([503, 503, 200]);
    expect(await answers[0]?.json()).toEqual({ message: 'Closed' });
  });

  test('drops the connection, or sends no body', async () => {
    sandbox().trouble({ path: '/remote-config', drop: 'request' });
    sandbox().trouble({ path: '/remote-config', drop: 'answer' });
    sandbox().trouble({ path: '/remote-config', empty: true });
    for (let lost = 0; lost < 2; lost += 1) {
      // Even for a dropped connection the fetch itself resolves; the loss only shows when the body
      // is read. The third trouble is left for the request after the loop.
      const answer = await settings();
      await expect(answer.text()).rejects.toThrow();
    }
    expect((await settings()).status).toBe(204);
  });

  test('holds a response back until a later one was sent', async () => {
    const hasArrived = sandbox().trouble({ path: '/remote-config', overtaken: true });
    const order: string[] = [];
    // Must not be awaited yet: its answer is held until the second one was sent, so waiting here
    // would never end. Awaiting `hasArrived` instead makes sure that this request is the one held
    // back.
    const first = settings().then(() => order.push('first'));
    await hasArrived;
    const second = settings().then(() => order.push('second'));
    await Promise.all([first, second]);
    expect(order).toEqual(['second', 'first']);
  });

  test('can be requested over HTTP', async () => {
    // The route for ordering trouble is mounted ahead of the middleware that causes it, so this
    // request isn't affected itself.
    await fetch(`${sandbox().origin}/trouble`, {
      method: 'POST',
      body: JSON.stringify({ path: '/remote-config', method: 'GET', status: 500 }),
    });
    expect((await settings()).status).toBe(500);
  });
});

test('sessions survive a restart of the sandbox', async () => {
  const answer = await call(sandbox(), 'auth/login', {
    method: 'POST',
    headers: { Authorization: `Basic ${btoa(`casey.cardwell@quorvel.example:${PASSWORD}`)}` },
  });
  const { registered: session } = await answer.json();
  // A second sandbox with a world of its own stands in for the restart. It has to accept a session
  // that the first one issued.
  const restarted = await startSandbox();
  const { firstName } = await (await call(restarted, 'account', { session })).json();
  expect(firstName).toBe('Casey');
  const { refreshToken } = session;
  const renew = () => call(restarted, 'auth/refresh', { method: 'POST', body: { refreshToken } });
  // A refresh token works once. The two calls run one after the other, so the second finds it
  // used.
  expect([(await renew()).status, (await renew()).status]).toEqual([200, 401]);
  await restarted.close();
});

test('two sandboxes do not share state', async () => {
  const other = await startSandbox();
  other.remoteConfig.color = 'red';
  expect(await (await settings()).json()).not.toHaveProperty('color');
  await other.close();
});
