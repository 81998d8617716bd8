import { withMedia } from '../http/media';
import { type RequestContext, refuse } from '../http/routes';
import { sessionOf } from '../http/sessions';
import { type Cart, cartOf } from './cart';
import { type CartRecord, cartRecord } from './cartRecord';
import { bringFullCart } from './fullCart';

/** The cart of the request's session. Refuses paths with the id of another cart. */
export function ownCart(c: RequestContext) {
  const { customerId } = sessionOf(c);
  bringFullCart(c.var.world, customerId);
  const cart = cartOf(c.var.world, customerId);
  const { cartId } = c.req.param() as { cartId?: string };
  if (cartId && cartId !== cart.cartId) refuse(404, 'The cart was not found');
  return { customerId, cart };
}

/** Responds with the current cart. `overrides` replace values that shouldn't show yet. */
export function answer(c: RequestContext, overrides: Partial<CartRecord> = {}) {
  const record = cartRecord(c.var.world, ownCart(c).customerId);
  return c.json(withMedia(c, { ...record, ...overrides }));
}

/** Responds with the cart, or with a 304 if the request hasn't changed it. */
export const answerIf = (c: RequestContext, hasChanged: boolean) =>
  hasChanged ? answer(c) : c.body(null, 304);

/** Changes fields of the cart other than its lines. */
export function change(c: RequestContext, changes: Partial<Cart>) {
  const { cart } = ownCart(c);
  const hasChanged = JSON.stringify({ ...cart, ...changes }) !== JSON.stringify(cart);
  Object.assign(cart, changes);
  return answerIf(c, hasChanged);
}
