import { orderableCart } from '../cart/ordering';
import { bodyOf, flag, object, optional, text } from '../http/body';
import { withMedia } from '../http/media';
import { type RequestContext, refuse, routes } from '../http/routes';
import { sessionOf } from '../http/sessions';
import type { Order } from '../orders/order';
import { orders, ordersOf, placeOrder, refuseOrdered } from '../orders/orders';
import { confirmationRecord, orderRecord, orderSummary } from '../orders/records';
import { charge } from '../payment/charge';
import { screeningId } from '../payment/screening';

const PAGE_SIZE = 10;

/** Who has an order's number sees it as its owner, or with its e-mail address and billing zip. */
function findOrder(c: RequestContext, proof: { email?: string; zip?: string }): Order {
  const order = orders(c.var.world).find((one) => one.number === c.req.param('number'));
  const { email = '', zip = '' } = proof;
  const { billingAddress, customerInformation } = order?.cart ?? {};
  const isProved =
    email.toLowerCase() === customerInformation?.email?.toLowerCase() &&
    zip === billingAddress?.zip;
  const isOwn = order?.customerId === sessionOf(c).customerId;
  return order && (isOwn || isProved) ? order : refuse(404, 'The order was not found');
}

const answer = (c: RequestContext, order: Order) =>
  c.json(withMedia(c, orderRecord(c.var.world, order)));

const proof = { email: optional(text), zip: optional(text) };

/** The services know a status and a way to collect by these numbers alone. */
const oneOrTwo = (value: unknown): value is 1 | 2 => value === 1 || value === 2;

export const orderRoutes = routes()
  .get('/orders', (c) => {
    const { world } = c.var;
    const own = ordersOf(world, sessionOf(c).customerId);
    const page = Math.max(1, Number(c.req.query('page')) || 1);
    const shown = own.slice((page - 1) * PAGE_SIZE, page * PAGE_SIZE);
    return c.json(
      withMedia(c, {
        page,
        pageCount: Math.ceil(own.length / PAGE_SIZE),
        total: own.length,
        orders: shown.map((order) => orderSummary(world, order)),
      }),
    );
  })
  .get('/orders/store-purchases', (c) =>
    c.json({ orders: [], numberOfOrders: 0, numberOfPages: 0, currentPage: 1 }),
  )
  .get('/orders/:number', (c) => answer(c, findOrder(c, c.req.query())))

  .post('/orders/:cartId', async (c) => {
    const { world } = c.var;
    const session = sessionOf(c);
    const { customerId } = session;
    const cartId = c.req.param('cartId');
    const { sessionId, paymentType, paymentData } = await bodyOf(c, {
      emailOptIn: flag,
      sessionId: text,
      employeePurchaseAgreement: flag,
      showedProp65Warning: flag,
      cvvId: optional(text),
      paymentType: optional(text),
      paymentData: object,
    });
    refuseOrdered(world, cartId);
    if (sessionId !== screeningId(cartId)) refuse(400, 'The sessionId is not that of this cart');

    const isPaid = paymentType !== 'Giftcard';
    const { amountToApplyToPaymentMethod } = orderableCart(world, { customerId, cartId, isPaid });
    const paid = isPaid
      ? charge(world, session, paymentData, amountToApplyToPaymentMethod)
      : undefined;
    const order = placeOrder(world, { customerId, cartId, charge: paid });
    return c.json(withMedia(c, confirmationRecord(order)));
  })

  .put('/orders/:number/customer-pickup-status', async (c) => {
    const { status, location, ...given } = await bodyOf(c, {
      ...proof,
      status: oneOrTwo,
      location: optional(text),
    });
    const order = findOrder(c, given);
    const arrivedAt = status === 2 ? c.var.world.now() : undefined;
    order.pickup = { ...order.pickup, customerStatus: status, location, arrivedAt };
    return answer(c, order);
  })
  .put('/orders/:number/curbside-vehicle', async (c) => {
    const { type, color, ...given } = await bodyOf(c, { ...proof, type: text, color: text });
    const order = findOrder(c, given);
    order.pickup.vehicle = { type, color };
    return answer(c, order);
  })
  .put('/orders/:number/pickup-type', async (c) => {
    const { type, ...given } = await bodyOf(c, { ...proof, type: oneOrTwo });
    const order = findOrder(c, given);
    order.pickup.type = type;
    return answer(c, order);
  })
  .post('/support/oms/update-order-history', (c) => c.body(null, 204));
