/*
 * Places orders, lists and shows them, and records how a customer wants to pick them up. Placing
 * checks the cart, charges the payment and then stores the order; later requests find that order
 * by number and change it in place. Answers are built from the stored order at the time of the
 * request, so they show its current state. The store-purchases routes must stay ahead of the one
 * for an order number, which would otherwise match their path.
 */
import { orderableCart } from '../cart/ordering';
import { bodyOf, flag, object, optional, text } from '../http/body';
import { withMedia } from '../http/media';
import { type RequestContext, refuse, routes } from '../http/routes';
import { sessionOf } from '../http/sessions';
import { waitIfLate } from '../http/trouble';
import { clockOf, type Order } from '../orders/order';
import { orders, ordersOf, placeOrder, refuseOrdered } from '../orders/orders';
import { findPurchase, purchasesOf } from '../orders/purchases';
import { receiptPicture } from '../orders/receipt';
import { confirmationRecord, orderRecord, orderSummary } from '../orders/records';
import { moveOn } from '../orders/shipments';
import { charge } from '../payment/charge';
import { screeningId } from '../payment/screening';

const PAGE_SIZE = 10;

/** The order in the path. Guests also need its email address and billing ZIP code. */
function findOrder(c: RequestContext, proof: { email?: string; zip?: string }): Order {
  const order = orders(c.var.world).find((one) => one.number === c.req.param('number'));
  const { email = '', zip = '' } = proof;
  const { billingAddress, customerInformation } = order?.cart ?? {};
  // The email ignores case, but the ZIP code must match exactly. A missing proof counts as empty
  // text, and an order without an email has undefined there, which no text equals.
  const isProved =
    email.toLowerCase() === customerInformation?.email?.toLowerCase() &&
    zip === billingAddress?.zip;
  const isOwn = order?.customerId === sessionOf(c).customerId;
  // A wrong proof gets the same 404 as an unknown number.
  return order && (isOwn || isProved) ? order : refuse(404, 'The order was not found');
}

const answer = (c: RequestContext, order: Order) =>
  c.json(withMedia(c, orderRecord(c.var.world, order)));

/** One page of a list, with the number of pages and items. */
function pageOf<Entry>(c: RequestContext, all: Entry[]) {
  // A missing page, text that isn't a number, zero and negative numbers all become page 1.
  const page = Math.max(1, Number(c.req.query('page')) || 1);
  // Page 2 takes the items at index 10 to 19. With 23 items there are 3 pages; a page past the end
  // is empty, and an empty list has 0 pages.
  const shown = all.slice((page - 1) * PAGE_SIZE, page * PAGE_SIZE);
  return { page, shown, pageCount: Math.ceil(all.length / PAGE_SIZE), total: all.length };
}

/**
 * Spread into the body checks below, so that guests can prove an order is theirs when they change
 * it.
 */
const proof = { email: optional(text), zip: optional(text) };

/** The only valid numbers for a pickup's status and type. */
const oneOrTwo = (value: unknown): value is 1 | 2 => value === 1 || value === 2;

export const orderRoutes = routes()
  .get('/orders', (c) => {
    const { world } = c.var;
    const { shown, ...page } = pageOf(c, ordersOf(world, sessionOf(c).customerId));
    return c.json(withMedia(c, { ...page, orders: shown.map((one) => orderSummary(world, one)) }));
  })
  .get('/orders/store-purchases', (c) => {
    const all = purchasesOf(c.var.world, sessionOf(c).customerId);
    const { shown, page, pageCount, total } = pageOf(c, all);
    // Leaves the payment details and receipt picture to the route for a single purchase, and lifts
    // the total out of them first.
    const orders = shown.map(({ paymentDetails, receiptImageUrl: _, ...purchase }) => ({
      ...purchase,
      total: paymentDetails.paymentTotals.total,
    }));
    const pages = { currentPage: page, numberOfPages: pageCount, numberOfOrders: total };
    return c.json(withMedia(c, { ...pages, orders }));
  })
  .get('/orders/store-purchases/:id', (c) => {
    const id = c.req.param('id');
    const own = purchasesOf(c.var.world, sessionOf(c).customerId);
    const purchase = own.find(({ transactionId }) => transactionId === id);
    return c.json(withMedia(c, purchase ?? refuse(404, 'The purchase was not found')));
  })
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
    // Comes before the charge, so that sending an ordered cart again is refused without a second
    // payment.
    refuseOrdered(world, cartId);
    if (sessionId !== screeningId(cartId)) refuse(400, 'The sessionId doesn’t match this cart');

    // An order paid entirely by gift cards makes no charge, and orderableCart is told so.
    const isPaid = paymentType !== 'Giftcard';
    const cart = orderableCart(world, { customerId, cartId, isPaid });
    // Charges what is left for the payment method, not the whole order: gift cards worth 25 lower
    // it by 25.
    const paid = isPaid
      ? charge(world, session, paymentData, cart.amountToApplyToPaymentMethod)
      : undefined;
    await waitIfLate(c);
    // Placed last, so that a refusal in a step above leaves the cart unordered.
    const order = placeOrder(world, { customerId, cart, charge: paid });
    return c.json(withMedia(c, confirmationRecord(order)));
  })

  .put('/orders/:number/customer-pickup-status', async (c) => {
    const { status, location, ...given } = await bodyOf(c, {
      ...proof,
      status: oneOrTwo,
      location: optional(text),
    });
    const order = findOrder(c, given);
    // Status 2 means that the customer has arrived, and the time is kept on the order's own clock.
    // Status 1 clears an earlier arrival.
    const arrivedAt = status === 2 ? clockOf(c.var.world, order) : undefined;
    // The spread keeps the chosen type and vehicle. The location is replaced even when none is
    // given.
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

/** Routes outside of the mobile API. */
export const orderHelpRoutes = routes()
  .get('/amplience/receipts/:id', (c) => {
    const purchase = findPurchase(c.var.world, c.req.param('id'));
    if (!purchase) return c.notFound();
    c.header('Content-Type', 'image/png');
    return c.body(receiptPicture(purchase));
  })
  /** Moves an order to its next status, without the wait. */
  .post('/orders/:number/next', (c) => {
    const { world } = c.var;
    const order = orders(world).find(({ number }) => number === c.req.param('number'));
    if (!order) return c.notFound();
    moveOn(world, order);
    // Read after the move, so that the answer has the new statuses, with null for a shipment that
    // has none yet.
    const { shipmentSummaries } = orderSummary(world, order);
    return c.json(shipmentSummaries.map(({ status }) => status));
  });
