/*
 * Reports an added payment with the cart's items and total; an empty card type falls back to the
 * payment method's type.
 */
import { itemRecord, sendEvent } from '@/core/reports/events';
import type { CartModel } from '../models';

export function addPaymentEvent(cart?: CartModel | null): void {
  if (!cart) return;
  sendEvent('addPaymentEvent', () => ({
    event: 'add_payment_info',
    currency: 'USD',
    items: cart.items.map(itemRecord),
    value: cart.orderTotal,
    payment_type: cart.paymentMethod?.cardData?.cardType || cart.paymentMethod?.type,
  }));
}
