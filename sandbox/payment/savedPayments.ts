/*
 * Keeps a list of payment methods per customer, held separately for each world. The first lists
 * come from the accounts, and a customer without an entry gets an empty list on the first request.
 * Callers receive the stored array itself, so they add and remove payments by changing it in
 * place.
 */
import { randomUUID } from 'node:crypto';
import { accounts } from '../accounts';
import { perWorld, type World } from '../world';

export interface CardData {
  cardType: string;
  cardTypeImageUrl: string;
  /**
   * A stored flag that nothing here derives from the month and year, so whoever sets an expiry
   * must set this to match.
   */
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

/** Has either `cardData` or `payPalData`, depending on its type. The other one is null. */
export interface SavedPayment {
  id: string;
  type: 'CREDIT_CARD' | 'PayPal';
  creationDate: string;
  lastModified: string;
  cardData: CardData | null;
  payPalData: { paymentMethodToken: string; accountEmail: string } | null;
}

const SINCE = { creationDate: '2022-08-19T09:30:00Z', lastModified: '2022-08-19T09:30:00Z' };

/**
 * The details are spread last and so replace the defaults, while the masked number is built from
 * the last digits: 4417 gives twelve asterisks and then 4417. A detail passed explicitly as
 * undefined would also replace its default.
 */
export const savedCard = (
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

/** By customer id. Card holders start with two cards and a PayPal account. */
const savedPayments = perWorld((world) => {
  const saved = new Map<string, SavedPayment[]>();
  for (const { record } of accounts(world).values()) {
    if (!record.hasQuorvelVisa) continue;
    const holder = `${record.firstName} ${record.lastName}`;
    saved.set(record.customerId, [
      savedCard({ cardType: 'Visa', numberLastDigits: '4417', holder, primaryCard: true }),
      savedCard({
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

/** Returns the stored list itself, so changes to it are saved. */
export function savedPaymentsOf(world: World, customerId: string): SavedPayment[] {
  const payments = savedPayments(world).get(customerId) ?? [];
  // Storing the list again matters for a new customer: without it, a payment pushed to the fresh
  // empty array would be lost.
  savedPayments(world).set(customerId, payments);
  return payments;
}
