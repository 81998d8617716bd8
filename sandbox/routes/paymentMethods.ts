/*
 * Manages the payment methods that a customer has saved, and describes them to the payment sheet.
 * Each handler fetches the session customer's list from savedPaymentsOf and changes that array and
 * its entries in place. Nothing is written back afterwards, so the changes last only as long as
 * that function hands out the stored list itself.
 */
import { randomUUID } from 'node:crypto';
import { bodyOf, number, optional, text } from '../http/body';
import { type RequestContext, refuse, routes } from '../http/routes';
import { sessionOf } from '../http/sessions';
import { type SavedPayment, savedCard, savedPaymentsOf } from '../payment/savedPayments';

const paymentsOf = (c: RequestContext) => savedPaymentsOf(c.var.world, sessionOf(c).customerId);

/**
 * Ends the request with a 404 if no entry has the id, so callers can use the result without a
 * check of their own.
 */
const findIn = (payments: SavedPayment[], id: string): SavedPayment =>
  payments.find((payment) => payment.id === id) ?? refuse(404, 'There is no such payment method');

/** A saved payment in the format of the payment sheet. */
const storedMethod = ({ id, cardData, payPalData }: SavedPayment) =>
  payPalData
    ? { id, type: 'paypal', name: 'PayPal', shopperEmail: payPalData.accountEmail }
    : {
        id,
        type: 'scheme',
        name: cardData?.cardType,
        brand: cardData?.cardType === 'Mastercard' ? 'mc' : 'visa',
        lastFour: cardData?.numberLastDigits,
        expiryMonth: String(cardData?.expirationMonth).padStart(2, '0'),
        expiryYear: String(cardData?.expirationYear),
        holderName: cardData?.holder,
        supportedShopperInteractions: ['Ecommerce', 'ContAuth'],
      };

export const paymentMethodsRoutes = routes()
  .get('/payment/saved-payments', (c) => c.json(paymentsOf(c)))
  .post('/payment/saved-payments', async (c) => {
    const details = await bodyOf(c, {
      cardType: text,
      numberLastDigits: text,
      expirationMonth: optional(number),
      expirationYear: optional(number),
      holder: optional(text),
    });
    const payment = savedCard(details);
    paymentsOf(c).push(payment);
    return c.json(payment);
  })
  .delete('/payment/saved-payments/:id', (c) => {
    const payments = paymentsOf(c);
    // findIn returns an element of this same array, so indexOf can't give -1. With -1, splice
    // would remove the last payment.
    payments.splice(payments.indexOf(findIn(payments, c.req.param('id'))), 1);
    return c.body(null, 204);
  })
  .post('/payment/saved-payments/:id/make-primary', (c) => {
    const payments = paymentsOf(c);
    const primary = findIn(payments, c.req.param('id'));
    // Visits every card, not just the chosen one, so that the former primary card loses its mark
    // and at most one keeps it. PayPal entries without card data are skipped.
    for (const payment of payments) {
      if (payment.cardData) payment.cardData.primaryCard = payment === primary;
    }
    return c.json(payments);
  })
  .get('/wallet/payment-methods/cvv-token', (c) => {
    // Called only for its 404 on an unknown id. The token itself is random, and isn't stored or
    // tied to the payment method here.
    findIn(paymentsOf(c), c.req.query('paymentMethodId') ?? '');
    return c.json(randomUUID());
  })
  .get('/payment/configuration', (c) =>
    c.json({
      paymentMethods: [
        { type: 'scheme', name: 'Credit Card', brands: ['visa', 'mc', 'amex', 'discover'] },
        { type: 'paypal', name: 'PayPal' },
        { type: 'googlepay', name: 'Google Pay' },
      ],
      storedPaymentMethods: paymentsOf(c)
        .filter(({ cardData }) => !cardData?.creditCardExpired)
        .map(storedMethod),
    }),
  );
