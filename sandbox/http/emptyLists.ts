import type { MiddlewareHandler } from 'hono';
import { perWorld } from '../world';
import type { SandboxEnv } from './routes';
import { formerSession } from './sessions';

/** The lists that have had entries, with the shopper who read them. */
const filledLists = perWorld(() => new Set<string>());

/** Leaves out the body of a shopper's lists until they have entries, as the services do. */
export const emptyLists: MiddlewareHandler<SandboxEnv> = async (c, next) => {
  await next();
  if (c.req.method !== 'GET' || c.res.status !== 200) return;
  const filled = filledLists(c.var.world);
  const list = `${formerSession(c)?.customerId} ${c.req.path}`;
  const isEmpty = (await c.res.clone().text()) === '[]';
  if (!isEmpty) filled.add(list);
  else if (!filled.has(list)) c.res = new Response(null, { status: 204 });
};
