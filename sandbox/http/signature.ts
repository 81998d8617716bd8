/*
 * Signs requests with an HMAC over their date, method and body, and refuses those whose `HttpId`
 * differs. `sign` serves both the client helper and the check, so a change to it affects both
 * sides at once.
 */
import { createHmac } from 'node:crypto';
import type { MiddlewareHandler } from 'hono';
import { REQUEST_SIGNING_KEY } from '@/core/config/environment';
import { refuse, type SandboxEnv } from './routes';

const DATE = /^\d{4}-\d\d-\d\dT\d\d:\d\d:\d\d[+-]\d\d:\d\d$/;

/** Pages for web views, which send session headers but can't sign their requests. */
const PAGES = ['/v5/security/', '/v5/chat'];

export const isShownInWebView = (path: string): boolean =>
  PAGES.some((page) => path.startsWith(page));

/** Bodies that are signed as if they were empty. */
const NO_BODY = ['', 'null', 'false', '0', '""'];

export function sign(date: string, method: string, body: string): string {
  // White space is removed before hashing, so `{"a": 1}` and `{"a":1}` have the same signature. A
  // body of `null` leaves nothing after the last "|".
  const text = `${date}|${method}|${NO_BODY.includes(body) ? '' : body}`.replace(/\s/g, '');
  return createHmac('sha256', REQUEST_SIGNING_KEY).update(text).digest('base64');
}

/** Refuses requests without a valid signature. */
export const checkSignature: MiddlewareHandler<SandboxEnv> = async (c, next) => {
  if (!isShownInWebView(c.req.path)) {
    const date = c.req.header('HttpDate') ?? '';
    // Hono keeps the text it has read, so handlers can still read the body afterwards.
    const body = await c.req.text();
    if (!DATE.test(date)) refuse(403, `"HttpDate" is missing or has the wrong format: "${date}"`);
    if (body && !NO_BODY.includes(body) && !c.req.header('Content-Type')?.includes('json')) {
      refuse(415, 'A body must be sent as application/json');
    }
    if (c.req.header('HttpId') !== sign(date, c.req.method, body)) {
      refuse(403, '"HttpId" doesn\'t match the date, the method and the body');
    }
  }
  await next();
};
