import { routes } from '../http/routes';
import { part } from '../world';

/** Remote settings by key. For all others the app has its own defaults. */
export const remoteConfig = part(
  (): Record<string, unknown> => ({
    // Nothing is far away here, so a search need not wait long for the next letter.
    algoliaSearchDelayInSeconds: 0.3,
    // Purchases in stores are in the history too.
    instoreOrderHistoryEnabled: true,
    // Gift cards also come by mail.
    shipGiftcardOnPDPEnabled: true,
  }),
);

export const remoteConfigRoutes = routes()
  .get('/remote-config', (c) => c.json(remoteConfig(c.var.world)))
  .put('/remote-config', async (c) => {
    Object.assign(remoteConfig(c.var.world), await c.req.json());
    return c.json(remoteConfig(c.var.world));
  });
