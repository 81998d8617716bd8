/*
 * Opens sessions that are stored in their own access token, and finds them again from the
 * `Authorization` header. `formerSession` reads the token whatever its age, `findSession` adds the
 * check of its end, and `sessionOf` and `checkSession` build on that. The world has to be set on
 * the context before any of them runs.
 */
import type { MiddlewareHandler } from 'hono';
import type { World } from '../world';
import { type RequestContext, refuse, type SandboxEnv } from './routes';
import { isShownInWebView } from './signature';
import { makeToken, readToken } from './tokens';

export interface Shopper {
  userType: 'Guest' | 'Customer';
  customerId: string;
  customerKey: string;
}

export interface Session extends Shopper {
  accessToken: string;
  /** In seconds. */
  timeToLive: number;
  /**
   * In milliseconds on the world's clock, unlike `timeToLive`: the default of 1800 seconds puts it
   * 1,800,000 after the opening.
   */
  endsAt: number;
}

const HALF_AN_HOUR = 1800;

export function openSession(world: World, shopper: Shopper, timeToLive = HALF_AN_HOUR): Session {
  const session = { ...shopper, timeToLive, endsAt: world.now().getTime() + timeToLive * 1000 };
  // The token is made from the session, so it can't be part of its own content and is added
  // afterwards.
  return { ...session, accessToken: makeToken('access', session) };
}

/** The session of a request's token, even if it has expired. */
export function formerSession(c: RequestContext): Session | undefined {
  // Without a bearer token this gives '', which has no seal, so `readToken` returns undefined.
  const [, accessToken = ''] = c.req.header('Authorization')?.match(/^Bearer (.+)$/) ?? [];
  const session = readToken<Omit<Session, 'accessToken'>>(c.var.world, 'access', accessToken);
  return session && { ...session, accessToken };
}

function findSession(c: RequestContext): Session | undefined {
  if (!c.req.header('Authorization')?.startsWith('Bearer ')) return undefined;
  const session = formerSession(c) ?? refuse(401, 'The access token is unknown');
  // A session that ends at this very millisecond has already expired.
  if (session.endsAt <= c.var.world.now().getTime()) refuse(401, 'The access token has expired');
  return session;
}

/** The session of a request. Refuses requests without one. */
export const sessionOf = (c: RequestContext): Session =>
  findSession(c) ?? refuse(401, 'This request needs a session');

/** Refuses session headers that contradict each other. Sign-in requests may have outdated ones. */
export const checkSession: MiddlewareHandler<SandboxEnv> = async (c, next) => {
  if (!c.req.path.startsWith('/v5/auth/')) {
    // This refuses an unknown or expired token even on routes that never ask for a session.
    const session = findSession(c);
    const expected = {
      'X-Quorvel-CustomerKey': session?.customerKey,
      ...(!isShownInWebView(c.req.path) && {
        CustomerId: session?.customerId,
        'X-Salesforce-Customer-Id': session?.customerId,
      }),
    };
    for (const [name, value] of Object.entries(expected)) {
      // Requests without a session pass here; handlers that need one refuse them through
      // `sessionOf`.
      if (session && c.req.header(name) !== value) {
        refuse(401, `The header "${name}" doesn't belong to this session`);
      }
    }
  }
  await next();
};
