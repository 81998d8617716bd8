import { authenticateUser } from '@/api/auth/authenticateUser';
import { AuthService } from '@/api/session/AuthService';
import { carts } from '../../sandbox/cart/cart';
import type { World } from '../../sandbox/world';
import { testApp } from './app';

/** The app of a guest who has just come, to a sandbox where nobody has anything in the cart. */
export async function newGuest(world: World) {
  await AuthService.deleteAuth();
  carts(world).clear();
  const app = testApp();
  await authenticateUser();
  await app.rest();
  return app;
}
