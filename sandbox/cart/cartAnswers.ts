import { withMedia } from '../http/media';
import { type RequestContext, refuse } from '../http/routes';
import { sessionOf } from '../http/sessions';
import { cartOf } from './cart';
import { cartRecord } from './cartRecord';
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

export const answer = (c: RequestContext) =>
  c.json(withMedia(c, cartRecord(c.var.world, ownCart(c).cart)));

/** Who changes nothing gets no cart back. */
export const answerIf = (c: RequestContext, hasChanged: boolean) =>
  hasChanged ? answer(c) : c.body(null, 304);
