import { randomUUID } from 'node:crypto';
import { refuse } from '../http/routes';
import { perWorld, type World } from '../world';

/** A payment that waits for the shopper's approval at PayPal. */
interface PayPalPayment {
  id: string;
  customerId: string;
  cartId: string;
  /** The amount that the shopper is asked to approve, in dollars. */
  amount: number;
}

const payments = perWorld(() => new Map<string, PayPalPayment>());

/** The results that PayPal can return, and the links with which the shopper chooses one. */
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

/** The action with which the app sends the shopper to PayPal. */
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
