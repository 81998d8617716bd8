import { randomUUID } from 'node:crypto';
import { accounts } from '../accounts';
import { bodyOf, number, optional, text } from '../http/body';
import { type RequestContext, refuse, routes } from '../http/routes';
import { sessionOf } from '../http/sessions';
import { part } from '../world';

interface CardData {
  cardType: string;
  cardTypeImageUrl: string;
  creditCardExpired: boolean;
  expirationMonth: number;
  expirationYear: number;
  holder: string | null;
  lastVerified: string;
  maskedNumber: string;
  numberLastDigits: string;
  paymentMethodToken: string;
  primaryCard: boolean;
}

/** Of the two kinds of details, the other one is null. */
interface SavedPayment {
  id: string;
  type: 'CREDIT_CARD' | 'PayPal';
  creationDate: string;
  lastModified: string;
  cardData: CardData | null;
  payPalData: { paymentMethodToken: string; accountEmail: string } | null;
}

const SINCE = { creationDate: '2022-08-19T09:30:00Z', lastModified: '2022-08-19T09:30:00Z' };

const card = (
  details: Partial<CardData> & Pick<CardData, 'cardType' | 'numberLastDigits'>,
): SavedPayment => ({
  id: randomUUID(),
  type: 'CREDIT_CARD',
  ...SINCE,
  cardData: {
    cardTypeImageUrl: '',
    creditCardExpired: false,
    expirationMonth: 11,
    expirationYear: 2031,
    holder: null,
    lastVerified: SINCE.creationDate,
    maskedNumber: `************${details.numberLastDigits}`,
    paymentMethodToken: `token-${randomUUID().slice(0, 8)}`,
    primaryCard: false,
    ...details,
  },
  payPalData: null,
});

/** Saved payments by customer id. Card holders begin with two cards and a PayPal account. */
const savedPayments = part((world) => {
  const saved = new Map<string, SavedPayment[]>();
  for (const { record } of accounts(world).values()) {
    if (!record.hasQuorvelVisa) continue;
    const holder = `${record.firstName} ${record.lastName}`;
    saved.set(record.customerId, [
      card({ cardType: 'Visa', numberLastDigits: '4417', holder, primaryCard: true }),
      card({
        cardType: 'Mastercard',
        numberLastDigits: '0925',
        holder,
        expirationMonth: 2,
        expirationYear: 2024,
        creditCardExpired: true,
      }),
      {
        id: randomUUID(),
        type: 'PayPal',
        ...SINCE,
        cardData: null,
        payPalData: {
          paymentMethodToken: `token-${randomUUID().slice(0, 8)}`,
          accountEmail: record.email,
        },
      },
    ]);
  }
  return saved;
});

function paymentsOf(c: RequestContext): SavedPayment[] {
  const { customerId } = sessionOf(c);
  const saved = savedPayments(c.var.world);
  const payments = saved.get(customerId) ?? [];
  saved.set(customerId, payments);
  return payments;
}

const findIn = (payments: SavedPayment[], id: string): SavedPayment =>
  payments.find((payment) => payment.id === id) ?? refuse(404, 'There is no such payment method');

/** As the payment drop-in reads it. */
const storedMethod = ({ id, cardData }: SavedPayment) => ({
  id,
  type: 'scheme',
  name: cardData?.cardType,
  brand: cardData?.cardType === 'Mastercard' ? 'mc' : 'visa',
  lastFour: cardData?.numberLastDigits,
  expiryMonth: String(cardData?.expirationMonth).padStart(2, '0'),
  expiryYear: String(cardData?.expirationYear),
  holderName: cardData?.holder,
  supportedShopperInteractions: ['Ecommerce', 'ContAuth'],
});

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
    const payment = card(details);
    paymentsOf(c).push(payment);
    return c.json(payment);
  })
  .delete('/payment/saved-payments/:id', (c) => {
    const payments = paymentsOf(c);
    payments.splice(payments.indexOf(findIn(payments, c.req.param('id'))), 1);
    return c.body(null, 204);
  })
  .post('/payment/saved-payments/:id/make-primary', (c) => {
    const payments = paymentsOf(c);
    const primary = findIn(payments, c.req.param('id'));
    for (const payment of payments) {
      if (payment.cardData) payment.cardData.primaryCard = payment === primary;
    }
    return c.json(payments);
  })
  .get('/wallet/payment-methods/cvv-token', (c) => {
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
        .filter(({ cardData }) => cardData && !cardData.creditCardExpired)
        .map(storedMethod),
    }),
  );
