import { randomUUID } from 'node:crypto';
import type { MiddlewareHandler } from 'hono';
import { part, type World } from '../world';
import { type RequestContext, refuse, type SandboxEnv } from './routes';

export interface Shopper {
  userType: 'Guest' | 'Customer';
  customerId: string;
  customerKey: string;
}

export interface Session extends Shopper {
  accessToken: string;
  refreshToken: string;
  /** Seconds. */
  timeToLive: number;
  endsAt: number;
}

const HALF_AN_HOUR = 1800;

/** The open sessions by access token. */
export const sessions = part(() => new Map<string, Session>());

export function openSession(world: World, shopper: Shopper, timeToLive = HALF_AN_HOUR): Session {
  const session: Session = {
    ...shopper,
    accessToken: randomUUID(),
    refreshToken: randomUUID(),
    timeToLive,
    endsAt: world.now().getTime() + timeToLive * 1000,
  };
  sessions(world).set(session.accessToken, session);
  return session;
}

export const closeSession = (world: World, session: Session) =>
  sessions(world).delete(session.accessToken);

function findSession(c: RequestContext): Session | undefined {
  const token = c.req.header('Authorization')?.match(/^Bearer (.+)$/)?.[1];
  if (!token) return undefined;
  const session = sessions(c.var.world).get(token);
  if (!session) refuse(401, 'The access token is unknown');
  if (session.endsAt <= c.var.world.now().getTime()) refuse(401, 'The access token has expired');
  return session;
}

/** The session that a request belongs to; a request without one is refused. */
export const sessionOf = (c: RequestContext): Session =>
  findSession(c) ?? refuse(401, 'This request needs a session');

/** Refuses session headers that don't fit together. Who signs in may still carry old ones. */
export const checkSession: MiddlewareHandler<SandboxEnv> = async (c, next) => {
  if (!c.req.path.startsWith('/v5/auth/')) {
    const session = findSession(c);
    const expected = {
      CustomerId: session?.customerId,
      'X-Salesforce-Customer-Id': session?.customerId,
      'X-Quorvel-CustomerKey': session?.customerKey,
    };
    for (const [name, value] of Object.entries(expected)) {
      if (session && c.req.header(name) !== value) {
        refuse(401, `The header "${name}" doesn't belong to this session`);
      }
    }
  }
  await next();
};
