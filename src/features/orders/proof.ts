import { own } from '@/core/records/own';
import type { RootState } from '@/core/store/state';
import type { OrderProof } from './api';

/** What proves the shopper's right to an order, as far as the list tells. */
export function selectOrderEmailAndZip({ orders }: RootState, orderNumber: string): OrderProof {
  const { email = '', billingZip = '' } = own(orders.onlineOrderEntities, orderNumber) ?? {};
  return { email, zip: billingZip };
}
