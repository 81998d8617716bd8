import { refuse } from '../http/routes';
import type { Session } from '../http/sessions';
import type { World } from '../world';
import { type CardData, savedCard, savedPaymentsOf } from './savedPayments';

/** A payment for all or a part of an order. */
export interface OrderPayment {
  type: 'CREDIT_CARD' | 'GIFT_CERTIFICATE' | 'PAYPAL' | 'GOOGLEPAY' | 'APPLEPAY';
  amount: number;
  cardData?: Partial<CardData>;
}

export interface Charge {
  payment: OrderPayment;
  /** The bank reviews the payment first. The order is placed, but not processed yet. */
  isHeld?: boolean;
}

/** A payment as the payment sheet sends it. */
export interface PaymentData {
  paymentMethod?: {
    type?: string;
    encryptedCardNumber?: string;
    holderName?: string;
    storedPaymentMethodId?: string;
  };
  storePaymentMethod?: boolean;
}

/** The last digits of test cards that the bank refuses or reviews first. */
const REFUSED = '0002';
const HELD = '0077';

const WALLETS = { googlepay: 'GOOGLEPAY', applepay: 'APPLEPAY' } as const;

/** Charges a new card, a saved one or the phone's wallet. Refuses the request if that fails. */
export function charge(
  world: World,
  { customerId, userType }: Session,
  { paymentMethod = {}, storePaymentMethod }: PaymentData,
  amount: number,
): Charge {
  const { type = '', encryptedCardNumber = '', holderName, storedPaymentMethodId } = paymentMethod;
  const wallet = WALLETS[type as keyof typeof WALLETS];
  if (wallet) return { payment: { type: wallet, amount } };

  const saved = savedPaymentsOf(world, customerId);
  if (storedPaymentMethodId) {
    const { cardData } = saved.find(({ id }) => id === storedPaymentMethodId) ?? {};
    if (!cardData || cardData.creditCardExpired) {
      refuse(400, 'Payment Transaction failed: the saved card is not valid');
    }
    return { payment: { type: 'CREDIT_CARD', amount, cardData } };
  }

  const lastDigits = /^test_\d+(\d{4})$/.exec(encryptedCardNumber)?.[1];
  if (type !== 'scheme' || !lastDigits)
    refuse(400, 'Payment Transaction failed: no card was given');
  if (lastDigits === REFUSED) refuse(400, 'Processor Declined: 2000 Do Not Honor');
  const card = savedCard({ cardType: 'Visa', numberLastDigits: lastDigits, holder: holderName });
  if (storePaymentMethod && userType === 'Customer') saved.push(card);
  const cardData = card.cardData ?? undefined;
  return { payment: { type: 'CREDIT_CARD', amount, cardData }, isHeld: lastDigits === HELD };
}
