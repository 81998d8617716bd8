import { accountOf } from '../accounts';
import { routes } from '../http/routes';

/** Nobody has a registry yet. */
export const registryRoutes = routes().get('/registry', (c) => {
  accountOf(c);
  return c.json([]);
});
