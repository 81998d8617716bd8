import { serve } from '@hono/node-server';
import { Hono } from 'hono';
import { cors } from 'hono/cors';
import { HTTPException } from 'hono/http-exception';
import { appFiles } from './http/appFiles';
import { emptyLists } from './http/emptyLists';
import { refuse, routes, type SandboxEnv } from './http/routes';
import { checkSession } from './http/sessions';
import { checkSignature } from './http/signature';
import {
  addTrouble,
  clearTrouble,
  type Trouble,
  troubleMaker,
  troubleRoutes,
} from './http/trouble';
import { accountRoutes } from './routes/account';
import { addressesRoutes } from './routes/addresses';
import { authRoutes } from './routes/auth';
import { cardRoutes } from './routes/card';
import { cardPaymentRoutes } from './routes/cardPayments';
import { cartRoutes } from './routes/cart';
import { categoryRoutes } from './routes/categories';
import { chatRoutes } from './routes/chat';
import { contentRoutes } from './routes/content';
import { feedbackRoutes } from './routes/feedback';
import { fontRoutes } from './routes/fonts';
import { googleRoutes } from './routes/google';
import { mailRoutes } from './routes/mail';
import { offerRoutes } from './routes/offers';
import { orderHelpRoutes, orderRoutes } from './routes/orders';
import { pageRoutes } from './routes/pages';
import { paymentMethodsRoutes } from './routes/paymentMethods';
import { paymentRoutes, payPalRoutes } from './routes/payments';
import { pictureRoutes } from './routes/pictures';
import { productRoutes } from './routes/products';
import { questionRoutes } from './routes/questions';
import { registryRoutes } from './routes/registry';
import { remoteConfig, remoteConfigRoutes } from './routes/remoteConfig';
import { returnRoutes } from './routes/returns';
import { reviewRoutes } from './routes/reviews';
import { savedListRoutes } from './routes/savedLists';
import { employeeSearchRoutes, searchRoutes } from './routes/search';
import { storeRoutes } from './routes/stores';
import { walletRoutes } from './routes/wallet';
import type { World } from './world';

/**
 * The mobile API. A feature adds its routes in three steps:
 *
 * 1. `sandbox/routes/<feature>.ts` exports them, with the paths of the app's `API_PATHS`:
 *
 *      const stores = perWorld(() => makeStores());       // the feature's own state
 *
 *      export const storesRoutes = routes()
 *        .get('/stores', (c) => c.json(stores(c.var.world)))
 *        .post('/stores/:id/note', async (c) => {
 *          const { customerId } = sessionOf(c);            // refuses requests without a session
 *          const { note } = await bodyOf(c, { note: text }); // refuses bodies without a note
 *          if (!note) refuse(400, 'Please write a note.');
 *          …
 *        });
 *
 * 2. The list below mounts it: `.route('/', storesRoutes)`.
 * 3. Pages and services beside the mobile API are mounted in `sandboxApp`.
 *
 * Products come from `catalogue(world)`. Its `find(code)` accepts a product id, a SKU or a barcode.
 * To try a product that is sold out, change the `stock` of its variants.
 */
const mobileApi = routes()
  .use(checkSignature)
  .use(checkSession)
  .use(emptyLists)
  .route('/', authRoutes)
  .route('/', accountRoutes)
  .route('/', addressesRoutes)
  .route('/', paymentMethodsRoutes)
  .route('/', paymentRoutes)
  .route('/', cardPaymentRoutes)
  .route('/', cardRoutes)
  .route('/', feedbackRoutes)
  .route('/', cartRoutes)
  .route('/', chatRoutes)
  .route('/', offerRoutes)
  .route('/', orderRoutes)
  .route('/', categoryRoutes)
  .route('/', productRoutes)
  .route('/', questionRoutes)
  .route('/', registryRoutes)
  .route('/', returnRoutes)
  .route('/', reviewRoutes)
  .route('/', savedListRoutes)
  .route('/', employeeSearchRoutes)
  .route('/', storeRoutes)
  .route('/', walletRoutes);

function sandboxApp(world: World, appDir?: string) {
  const app = new Hono<SandboxEnv>()
    .use(cors())
    .use(async (c, next) => {
      c.set('world', world);
      await next();
    })
    .route('/', troubleRoutes)
    .use(troubleMaker)
    .route('/', remoteConfigRoutes)
    .route('/', orderHelpRoutes)
    .route('/', pictureRoutes)
    .route('/', fontRoutes)
    .route('/', searchRoutes)
    .route('/', contentRoutes)
    .route('/', mailRoutes)
    .route('/', payPalRoutes)
    .route('/', googleRoutes)
    // Must come after the routes above, because it answers all other paths of the web site.
    .route('/', pageRoutes)
    .route('/v5', mobileApi)
    .all('/v5/*', (c) => refuse(404, `The sandbox doesn't answer ${c.req.method} ${c.req.path}`))
    .onError((error, c) => {
      if (error instanceof HTTPException) return c.json({ message: error.message }, error.status);
      console.error(error);
      return c.json({ message: 'The sandbox failed. Its output says why.' }, 500);
    });
  return appDir ? app.route('/', appFiles(appDir)) : app;
}

export interface Sandbox {
  origin: string;
  world: World;
  /** Remote config values by key. Change them before the app loads them. */
  remoteConfig: Record<string, unknown>;
  /** Makes the next requests to a path go wrong. Resolves when the first of them has arrived. */
  trouble: (trouble: Trouble) => Promise<void>;
  clearTrouble: () => void;
  close: () => Promise<void>;
}

export interface SandboxOptions {
  port?: number;
  appDir?: string;
  /** How many editions of each product there are. Six make more than 1,000 products. */
  editions?: number;
}

/**
 * In milliseconds. How long idle connections stay open. Phones only check those that have been idle for
 * 10 seconds, so a change sent over one that was closed earlier would fail.
 */
const KEEP_ALIVE = 15_000;

/** Starts the retailer's services on one port. With `appDir`, it serves the built app there too. */
export function startSandbox({ port = 0, appDir, editions = 1 }: SandboxOptions = {}) {
  const world: World = { origin: '', now: () => new Date(), editions };
  const app = sandboxApp(world, appDir);
  return new Promise<Sandbox>((resolve, reject) => {
    const options = {
      fetch: app.fetch,
      port,
      overrideGlobalObjects: false,
      serverOptions: { keepAliveTimeout: KEEP_ALIVE },
    };
    const server = serve(options, (address) => {
      world.origin = `http://localhost:${address.port}`;
      resolve({
        origin: world.origin,
        world,
        remoteConfig: remoteConfig(world),
        trouble: (trouble) => addTrouble(world, trouble),
        clearTrouble: () => clearTrouble(world),
        close: () =>
          new Promise((closed) => {
            server.close(() => closed());
            if ('closeAllConnections' in server) server.closeAllConnections();
          }),
      });
    });
    server.on('error', reject);
  });
}
