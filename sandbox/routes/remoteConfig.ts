import { routes } from '../http/routes';
import { part } from '../world';

/** Remote settings by key. Empty at first: the app then goes by its own defaults. */
export const remoteConfig = part((): Record<string, unknown> => ({}));

export const remoteConfigRoutes = routes()
  .get('/remote-config', (c) => c.json(remoteConfig(c.var.world)))
  .put('/remote-config', async (c) => {
    Object.assign(remoteConfig(c.var.world), await c.req.json());
    return c.json(remoteConfig(c.var.world));
  });
