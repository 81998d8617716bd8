import { randomUUID } from 'node:crypto';
import type { CartRecord } from '../cart/cartRecord';
import type { OrderPayment } from '../payment/charge';

export interface Order {
  orderId: string;
  /** What the shopper knows it by. */
  number: string;
  customerId: string;
  placedAt: Date;
  /** The cart as it was ordered. */
  cart: CartRecord;
  payments: OrderPayment[];
  /** The bank has not let go of the money yet. */
  isHeld: boolean;
  pickup: {
    /** 1 on the way, 2 arrived. */
    customerStatus: number | null;
    arrivedAt?: Date;
    /** 1 in the store, 2 at the curb. */
    type: number | null;
    /** The parking spot. */
    location?: string;
    vehicle?: { type: string; color: string };
  };
}

type Placed = Pick<Order, 'number' | 'customerId' | 'placedAt' | 'cart' | 'payments'>;

export const makeOrder = (order: Placed & Partial<Order>): Order => ({
  orderId: randomUUID(),
  isHeld: false,
  pickup: { customerStatus: null, type: null },
  ...order,
});
