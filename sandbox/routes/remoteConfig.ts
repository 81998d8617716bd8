import { routes } from '../http/routes';
import { perWorld } from '../world';

/** Remote config values by key. The app has its own defaults for all others. */
export const remoteConfig = perWorld(
  (): Record<string, unknown> => ({
    // The sandbox responds fast, so the app can search soon after each typed letter.
    algoliaSearchDelayInSeconds: 0.3,
    // Shows purchases in stores in the purchase history.
    instoreOrderHistoryEnabled: true,
    // Offers gift cards by mail.
    shipGiftcardOnPDPEnabled: true,
  }),
);

export const remoteConfigRoutes = routes()
  .get('/remote-config', (c) => c.json(remoteConfig(c.var.world)))
  .put('/remote-config', async (c) => {
    Object.assign(remoteConfig(c.var.world), await c.req.json());
    return c.json(remoteConfig(c.var.world));
  });
