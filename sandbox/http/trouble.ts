import { setTimeout } from 'node:timers/promises';
import { RESPONSE_ALREADY_SENT } from '@hono/node-server/utils/response';
import type { MiddlewareHandler, Next } from 'hono';
import { perWorld, type World } from '../world';
import { bodyOf, flag, number, optional, text } from './body';
import { type RequestContext, routes, type SandboxEnv } from './routes';

/** What can go wrong with the next requests to a path. */
export interface Trouble {
  /** Such as "/v5/cart". "*" matches any text: "/v5/cart/*". */
  path: string;
  method?: string;
  /** How many requests are affected. The default is 1. */
  times?: number;
  /** Milliseconds to wait before anything else happens. */
  delay?: number;
  /** Sends this status and `body` instead of handling the request. Strings are sent as they are. */
  status?: number;
  body?: unknown;
  /** Handles the request, then sends a 204 without a body. */
  empty?: boolean;
  /** Handles the request, then changes its response. Only for tests in the same process. */
  rewrite?: (answer: unknown, path: string) => unknown;
  /** Drops the connection: before the request is handled, or before its response is sent. */
  drop?: 'request' | 'answer';
  /** Holds the response back until the next request to the path has got its own, or `clearTrouble`. */
  overtaken?: boolean;
  /**
   * Milliseconds until the request is carried out, even if the app has given up by then. With a
   * `status` or `drop: 'request'`, the app doesn't wait for that. `clearTrouble` carries the request out
   * at once. An order contains the cart as it was when sent.
   */
  late?: number;
}

interface Pending extends Trouble {
  left: number;
  noteArrival: () => void;
}

interface Troubles {
  pending: Pending[];
  /** Responses that are held back, each with the function that releases it. */
  held: [Trouble, () => void][];
  /** Resolves when all trouble is cleared. Requests in trouble then go on at once. */
  cleared: Promise<void>;
  clear: () => void;
}

function noTrouble(): Troubles {
  let clear = () => {};
  const cleared = new Promise<void>((resolve) => {
    clear = resolve;
  });
  return { pending: [], held: [], cleared, clear };
}

const troubles = perWorld(noTrouble);

/** Resolves when the first request that is affected has arrived. */
export const addTrouble = (world: World, trouble: Trouble) =>
  new Promise<void>((noteArrival) => {
    troubles(world).pending.push({ ...trouble, left: trouble.times ?? 1, noteArrival });
  });

export function clearTrouble(world: World) {
  troubles(world).clear();
  Object.assign(troubles(world), noTrouble());
}

function meets({ path, method }: Trouble, request: { path: string; method: string }): boolean {
  const pattern = path.split('*').map((part) => part.replace(/[.+?^${}()|[\]\\]/g, '\\$&'));
  return (
    new RegExp(`^${pattern.join('.*')}$`).test(request.path) &&
    (method === undefined || method === request.method)
  );
}

/**
 * Drops the connection. A browser gets the first byte of a response, or it would send the request again
 * by itself.
 */
function breakOff({ req, env: { outgoing } }: RequestContext): Response {
  const drop = () => outgoing.destroy();
  const isBrowser = req.header('User-Agent')?.startsWith('Mozilla');
  if (isBrowser) outgoing.writeHead(200, { 'Content-Length': 9 }).write('{', drop);
  else drop();
  return RESPONSE_ALREADY_SENT;
}

/** These routes read the cart first, then wait by themselves. */
const PLACES_ORDER = /^\/v5\/(orders\/[^/]+|payment\/.+-paypal)$/;

/** Carries out a request late. Its body has to be read before the client disconnects. */
async function carryOutLate(c: RequestContext, next: Next): Promise<void> {
  await c.req.text();
  await waitIfLate(c);
  await next();
}

export const troubleMaker: MiddlewareHandler<SandboxEnv> = async (c, next) => {
  const { pending, held, cleared } = troubles(c.var.world);
  const { outgoing } = c.env;
  const trouble = pending.find((one) => one.left > 0 && meets(one, c.req));

  if (!trouble) {
    const overtaken = held.filter(([one]) => meets(one, c.req));
    outgoing.once('finish', () => {
      for (const [, release] of overtaken) release();
    });
    return next();
  }

  trouble.left -= 1;
  trouble.noteArrival();
  if (trouble.delay) await setTimeout(trouble.delay);
  const isDropped = trouble.drop === 'request';
  c.set('late', trouble.late);
  c.set('cleared', cleared);
  const isLate = trouble.late && !(c.req.method === 'POST' && PLACES_ORDER.test(c.req.path));
  const work = isLate
    ? carryOutLate(c, next)
    : trouble.late || !(trouble.status || isDropped)
      ? next()
      : undefined;
  if (isDropped) {
    if (isLate) await c.req.text();
    return breakOff(c);
  }
  if (trouble.status) {
    const { body, status } = trouble;
    const text = typeof body === 'string' ? body : JSON.stringify(body);
    const headers = text ? { 'Content-Type': 'application/json' } : undefined;
    return new Response(text ?? null, { status, headers });
  }
  await work;
  if (trouble.drop === 'answer') c.res = breakOff(c);
  if (trouble.rewrite && c.res.headers.get('Content-Type')?.includes('json')) {
    const { status } = c.res;
    c.res = Response.json(trouble.rewrite(await c.res.json(), c.req.path), { status });
  }
  if (trouble.empty) c.res = new Response(null, { status: 204 });
  if (trouble.overtaken) {
    const isOvertaken = new Promise<void>((release) => held.push([trouble, release]));
    await Promise.race([isOvertaken, cleared]);
  }
};

/** Waits until a late request may be carried out (see `Trouble.late`). */
export async function waitIfLate({ var: { late, cleared } }: RequestContext): Promise<void> {
  if (late) await Promise.race([cleared, setTimeout(late, undefined, { ref: false })]);
}

/** `POST /trouble` is for tests in other processes. `DELETE /trouble` clears all trouble. */
export const troubleRoutes = routes()
  .post('/trouble', async (c) => {
    const trouble = await bodyOf(c, {
      path: text,
      method: optional(text),
      times: optional(number),
      delay: optional(number),
      status: optional(number),
      body: (body): body is unknown => body !== null,
      empty: optional(flag),
      drop: optional((value): value is 'request' | 'answer' =>
        ['request', 'answer'].includes(String(value)),
      ),
      overtaken: optional(flag),
      late: optional(number),
    });
    addTrouble(c.var.world, trouble);
    return c.json(trouble);
  })
  .delete('/trouble', (c) => {
    clearTrouble(c.var.world);
    return c.body(null, 204);
  });
