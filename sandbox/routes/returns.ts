/*
 * Shows which items of an order can be returned, and accepts returns and exchanges. Both routes
 * find the order through returnedOrder, and both rely on availableItems: one sends its result, the
 * other checks the request against it. A return is recorded only in the last step, after every
 * check in the route has passed.
 */
import { bodyOf, flag, listOf, nullable, number, shape, text } from '../http/body';
import { withMedia } from '../http/media';
import { type RequestContext, refuse, routes } from '../http/routes';
import { sessionOf } from '../http/sessions';
import type { Order } from '../orders/order';
import { orders } from '../orders/orders';
import { availableItems, takeBack } from '../orders/returns';

/** The order in the path. It can be read by its owner, or with the email address of the payer. */
function returnedOrder(c: RequestContext, email?: string): Order {
  const order = orders(c.var.world).find((one) => one.number === c.req.param('number'));
  const payer = order?.cart.customerInformation.email?.toLowerCase();
  const isOwn = order?.customerId === sessionOf(c).customerId;
  // A missing order and someone else's order get the same 404, so the answer doesn't tell which of
  // them it was.
  if (!order || !(isOwn || payer === email?.toLowerCase())) refuse(404, 'The order was not found');
  return order;
}

/**
 * Builds a check for bodyOf that also narrows the type, so the handler sees 'RETURN' | 'EXCHANGE'
 * and not just a string.
 */
const oneOf =
  <Value extends string>(...values: Value[]) =>
  (value: unknown): value is Value =>
    values.some((one) => one === value);

export const returnRoutes = routes()
  .get('/orders/:number/returns/available-items', (c) => {
    const order = returnedOrder(c, c.req.query('email'));
    return c.json(withMedia(c, availableItems(c.var.world, order)));
  })
  .post('/orders/:number/returns', async (c) => {
    const { email, preferredRefundMethod, items } = await bodyOf(c, {
      email: text,
      preferredRefundMethod: oneOf('GIFT_CARD', 'CREDIT_CARD'),
      items: listOf(
        shape({
          type: oneOf('RETURN', 'EXCHANGE'),
          sku: text,
          newSku: nullable(text),
          reasonCode: text,
          note: text,
          quantity: number,
          isDefective: flag,
        }),
      ),
    });
    const order = returnedOrder(c, email);
    const { billingEmail, payments } = availableItems(c.var.world, order);
    // Still needed after returnedOrder, which lets the owner in whatever email address the request
    // holds.
    if (email !== billingEmail) refuse(400, `"${email}" is not the address of the order`);
    if (items.length === 0) refuse(400, 'There are no items to return');
    // A refund to a gift card skips this check, because it doesn't need a card payment that can
    // take the money back.
    if (preferredRefundMethod === 'CREDIT_CARD' && !payments.some((one) => one.refundAvailable)) {
      refuse(400, 'There is no card payment to refund');
    }
    return c.json({ referenceId: takeBack(c.var.world, order, items) });
  });
