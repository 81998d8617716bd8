/*
 * Takes a PayPal payment from the first request to the placed order. A saved PayPal account is
 * charged at once, while any other payment is recorded in the world and answered with a redirect
 * to the PayPal page. The links on that page carry the shopper's choice back to the app, which
 * sends it to the finalize route together with the payment's id. That route checks the choice
 * against the record before it places an order. The screening page is separate, and only links a
 * screening id to the customer.
 */
import { html } from 'hono/html';
import { orderableCart } from '../cart/ordering';
import { bodyOf, number, object } from '../http/body';
import { withMedia } from '../http/media';
import { refuse, routes } from '../http/routes';
import { sessionOf } from '../http/sessions';
import { waitIfLate } from '../http/trouble';
import { webPage } from '../http/webPage';
import { placeOrder, refuseOrdered } from '../orders/orders';
import { confirmationRecord } from '../orders/records';
import type { PaymentData } from '../payment/charge';
import {
  beginPayPalPayment,
  CHOICES,
  endPayPalPayment,
  findPayPalPayment,
  isChoice,
  redirectTo,
} from '../payment/payPal';
import { savedPaymentsOf } from '../payment/savedPayments';
import { joinedScreenings } from '../payment/screening';

const AUTHORISED = { resultCode: 'Authorised' };

/** The mobile API's requests for PayPal payments, and the page for fraud screening. */
export const paymentRoutes = routes()
  .post('/payment/:cartId/initiate-paypal', async (c) => {
    const { world } = c.var;
    const { customerId } = sessionOf(c);
    const cartId = c.req.param('cartId');
    const { paymentMethodData } = await bodyOf(c, { paymentMethodData: object });
    refuseOrdered(world, cartId);
    const cart = orderableCart(world, { customerId, cartId, isPaid: true });
    const amount = cart.amountToApplyToPaymentMethod;

    const { storedPaymentMethodId } = (paymentMethodData as PaymentData).paymentMethod ?? {};
    if (storedPaymentMethodId) {
      // The entry must also have PayPal data, so the id of a saved card is refused here even
      // though it is in the same list.
      const saved = savedPaymentsOf(world, customerId).find(
        ({ id, payPalData }) => id === storedPaymentMethodId && payPalData,
      );
      if (!saved) refuse(400, 'This PayPal account is no longer saved.');
      const charge = { payment: { type: 'PAYPAL' as const, amount } };
      await waitIfLate(c);
      const order = placeOrder(world, { customerId, cart, charge });
      return c.json(withMedia(c, { ...confirmationRecord(order), ...AUTHORISED }));
    }

    // The amount is kept with the payment, so that the finalize route can tell whether the cart
    // still costs what the shopper approved.
    const payment = beginPayPalPayment(world, { customerId, cartId, amount });
    return c.json({
      resultCode: 'RedirectShopper',
      version: 1,
      redirect: {
        action: { actualInstance: redirectTo(world, payment) },
        paymentResponse: { paymentData: payment.id },
      },
    });
  })
  .post('/payment/:cartId/finalize-paypal', async (c) => {
    const { world } = c.var;
    const { customerId } = sessionOf(c);
    const cartId = c.req.param('cartId');
    const { details } = await bodyOf(c, {
      details: object,
      originalPaymentConfiguration: object,
      version: number,
    });
    refuseOrdered(world, cartId);
    const payment = findPayPalPayment(world, String(details.paymentData));
    // The inner details are only read if they are an object. Otherwise the choice is undefined,
    // and the check below has to refuse it.
    const { redirectResult: choice } = object(details.details) ? details.details : {};
    // The payment's id comes from the request, so it must belong to both this customer and this
    // cart. Otherwise one approval could pay for another cart.
    if (payment.customerId !== customerId || payment.cartId !== cartId || !isChoice(choice)) {
      refuse(400, 'This is not what PayPal has sent back.');
    }
    // This answer comes before endPayPalPayment, so the same payment stays open and the shopper
    // returns to it. The "?again" in the address makes the page leave out this choice the second
    // time.
    if (choice === 'unconfirmed') {
      const action = redirectTo(world, payment);
      action.url += '?again';
      return c.json({ resultCode: 'RedirectShopper', action });
    }
    // Runs before the outcomes are told apart, so a cancelled or refused payment is ended too, and
    // so is one whose cart has changed. Another attempt has to begin with initiate-paypal.
    endPayPalPayment(world, payment);
    if (choice === 'cancelled') return c.json({ resultCode: 'Cancelled' });
    if (choice === 'refused') return c.json({ resultCode: 'Refused' });

    const { amount } = payment;
    const cart = orderableCart(world, { customerId, cartId, isPaid: true });
    // If the shopper approved 50.00 and the cart now comes to 60.00, no order is placed.
    if (cart.amountToApplyToPaymentMethod !== amount) {
      refuse(409, 'Your cart has changed since you approved the payment. Please pay again.');
    }
    // A pending payment still places the order, but marks its charge as held. The app then gets
    // only the result code, without a confirmation record.
    const isHeld = choice === 'pending';
    const charge = { payment: { type: 'PAYPAL' as const, amount }, isHeld };
    await waitIfLate(c);
    const order = placeOrder(world, { customerId, cart, charge });
    return c.json(
      isHeld
        ? { resultCode: 'Pending' }
        : withMedia(c, { ...confirmationRecord(order), ...AUTHORISED }),
    );
  })
  .get('/security/signifyd/:id', (c) => {
    const { customerId } = sessionOf(c);
    const id = c.req.param('id');
    // The id must be base64 for a text that starts with "app": "YXBwMQ" decodes to "app1" and
    // passes. Node doesn't throw on malformed base64, so such an id gets as far as this test.
    if (!Buffer.from(id, 'base64').toString().startsWith('app')) refuse(404, 'Unknown screening');
    joinedScreenings(c.var.world).set(id, customerId);
    return c.html(webPage('Screening', ''));
  });

/** In a browser, the payment sheet shows this page. The page sends it the link that is clicked. */
const TELL_SHEET = html`<script>
  addEventListener('click', ({ target }) => window.ReactNativeWebView?.postMessage(target.href));
</script>`;

/** PayPal's page, where the shopper approves or refuses a payment. */
export const payPalRoutes = routes().get('/paypal/:id', (c) => {
  const { amount } = findPayPalPayment(c.var.world, c.req.param('id'));
  // "?again" carries no value, so the test is whether the parameter is present, not what it holds.
  const isAskedAgain = c.req.query('again') !== undefined;
  const links = Object.entries(CHOICES)
    .filter(([choice]) => !isAskedAgain || choice !== 'unconfirmed')
    .map(
      ([choice, label]) =>
        html`<p><a href="quorvel://payment?redirectResult=${choice}">${label}</a></p>`,
    );
  return c.html(
    webPage(
      'PayPal',
      html`<main>
          <h1>PayPal</h1>
          <p>${isAskedAgain ? 'Is it really you? ' : ''}QUORVEL asks for $${amount.toFixed(2)}.</p>
          ${links}
        </main>
        ${TELL_SHEET}`,
    ),
  );
});
