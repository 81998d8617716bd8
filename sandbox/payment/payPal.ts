import { randomUUID } from 'node:crypto';
import { refuse } from '../http/routes';
import { part, type World } from '../world';

/** A payment that waits for the shopper, who is at PayPal. */
interface PayPalPayment {
  id: string;
  customerId: string;
  cartId: string;
  /** What the shopper is asked to approve. */
  amount: number;
}

const payments = part(() => new Map<string, PayPalPayment>());

/** What the shopper may do at PayPal, and how the return says so. */
export const CHOICES = {
  approved: 'Pay now',
  pending: 'Pay from my bank, which takes days',
  refused: 'Pay from my empty account',
  unconfirmed: 'Pay after one more question',
  cancelled: 'Cancel and return',
};
export type Choice = keyof typeof CHOICES;

export const isChoice = (text: unknown): text is Choice => Object.hasOwn(CHOICES, String(text));

export const findPayPalPayment = (world: World, id: string): PayPalPayment =>
  payments(world).get(id) ?? refuse(404, 'This PayPal payment has ended.');

/** What sends the shopper to PayPal. */
export const redirectTo = ({ origin }: World, { id }: PayPalPayment) => ({
  type: 'redirect',
  url: `${origin}/paypal/${id}`,
  method: 'GET',
  paymentMethodType: 'paypal',
});

export function beginPayPalPayment(world: World, begun: Omit<PayPalPayment, 'id'>): PayPalPayment {
  const payment = { ...begun, id: randomUUID() };
  payments(world).set(payment.id, payment);
  return payment;
}

export const endPayPalPayment = (world: World, { id }: PayPalPayment) => payments(world).delete(id);
