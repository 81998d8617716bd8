import type { HttpBindings } from '@hono/node-server';
import { type Context, Hono } from 'hono';
import { HTTPException } from 'hono/http-exception';
import type { ContentfulStatusCode } from 'hono/utils/http-status';
import type { World } from '../world';

export interface SandboxEnv {
  Bindings: HttpBindings;
  Variables: { world: World; late?: number; cleared?: Promise<void> };
}

export type RequestContext = Context<SandboxEnv>;

/** A feature's routes. Handlers read `c.var.world` and answer with `c.json(…)`. */
export const routes = () => new Hono<SandboxEnv>();

/** Ends the request with an error, as the mobile API does. The app may show the message. */
export function refuse(status: ContentfulStatusCode, message: string): never {
  throw new HTTPException(status, { message });
}
