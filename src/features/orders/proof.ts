import { own } from '@/core/records/own';
import type { RootState } from '@/core/store/state';
import type { OrderProof } from './api';

/**
 * The email and ZIP code of an order, from the order list. Empty if the list doesn't contain it.
 */
export function selectOrderEmailAndZip({ orders }: RootState, orderNumber: string): OrderProof {
  const { email = '', billingZip = '' } = own(orders.onlineOrderEntities, orderNumber) ?? {};
  return { email, zip: billingZip };
}
