/*
 * Sends requests that pass the sandbox's own checks, using the same `sign` as the server, so that
 * both sides agree on the signature.
 */
import type { Sandbox } from '../server';
import type { Session } from './sessions';
import { sign } from './signature';

interface Call {
  method?: string;
  body?: unknown;
  session?: Session;
  headers?: Record<string, string>;
}

/** Calls a sandbox's mobile API as the app does: signed, and with the session's headers. */
export function call(
  sandbox: Sandbox,
  path: string,
  { method = 'GET', body, session, headers }: Call = {},
) {
  // This exact text is both signed and sent. Without a body it is '', which becomes undefined
  // below, because `fetch` refuses a GET request with even an empty body.
  const text = body === undefined ? '' : JSON.stringify(body);
  const date = '2024-03-05T14:07:09-06:00';
  // The caller's headers come last, so they can replace a computed one, for example to send a
  // wrong `HttpId`.
  return fetch(`${sandbox.origin}/v5/${path}`, {
    method,
    body: text || undefined,
    headers: {
      'Content-Type': 'application/json',
      HttpDate: date,
      HttpId: sign(date, method, text),
      ...(session && {
        Authorization: `Bearer ${session.accessToken}`,
        CustomerId: session.customerId,
        'X-Salesforce-Customer-Id': session.customerId,
        'X-Quorvel-CustomerKey': session.customerKey,
      }),
      ...headers,
    },
  });
}
