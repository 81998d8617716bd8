import { authenticateUser } from '@/api/auth/authenticateUser';
import { AuthService } from '@/api/session/AuthService';
import { Keychain } from '@/api/session/Keychain';
import { restoreOrdersInDoubt } from '@/features/orders/placing/ordersInDoubt';
import { carts } from '../../sandbox/cart/cart';
import type { World } from '../../sandbox/world';
import { testApp } from './app';

/** Starts the app for a guest on a new phone. All carts in the sandbox are emptied. */
export async function newGuest(world: World) {
  await AuthService.deleteAuth();
  await Keychain.clear();
  await restoreOrdersInDoubt();
  carts(world).clear();
  const app = testApp();
  await authenticateUser();
  await app.rest();
  return app;
}
