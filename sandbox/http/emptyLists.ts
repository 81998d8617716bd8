import type { MiddlewareHandler } from 'hono';
import type { SandboxEnv } from './routes';

/** Leaves out the body of empty lists, as the services may do. */
export const emptyLists: MiddlewareHandler<SandboxEnv> = async (c, next) => {
  await next();
  if (c.req.method !== 'GET' || c.res.status !== 200) return;
  if ((await c.res.clone().text()) === '[]') c.res = new Response(null, { status: 204 });
};
