import { withMedia } from '../http/media';
import { type RequestContext, refuse } from '../http/routes';
import { sessionOf } from '../http/sessions';
import { type Cart, cartOf } from './cart';
import { type CartRecord, cartRecord } from './cartRecord';
import { bringFullCart } from './fullCart';

/** The cart of who asks; a path that names another cart is refused. */
export function ownCart(c: RequestContext) {
  const { customerId } = sessionOf(c);
  bringFullCart(c.var.world, customerId);
  const cart = cartOf(c.var.world, customerId);
  const { cartId } = c.req.param() as { cartId?: string };
  if (cartId && cartId !== cart.cartId) refuse(404, 'The cart was not found');
  return { customerId, cart };
}

/** The cart as it is now; `told` stands in place of what is not to be told yet. */
export function answer(c: RequestContext, told: Partial<CartRecord> = {}) {
  const record = cartRecord(c.var.world, ownCart(c).customerId);
  return c.json(withMedia(c, { ...record, ...told }));
}

/** Who changes nothing gets no cart back. */
export const answerIf = (c: RequestContext, hasChanged: boolean) =>
  hasChanged ? answer(c) : c.body(null, 304);

/** Changes what the cart keeps beside its lines. */
export function change(c: RequestContext, changes: Partial<Cart>) {
  const { cart } = ownCart(c);
  const hasChanged = JSON.stringify({ ...cart, ...changes }) !== JSON.stringify(cart);
  Object.assign(cart, changes);
  return answerIf(c, hasChanged);
}
