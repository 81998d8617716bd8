import { randomUUID } from 'node:crypto';
import type { CartRecord } from '../cart/cartRecord';
import { daysAfter } from '../days';
import type { OrderPayment } from '../payment/charge';
import type { World } from '../world';

interface SentReturn {
  referenceId: string;
  /** On the order's own clock. */
  sentAt: number;
  items: { sku: string; quantity: number }[];
}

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
  /** How far its own clock is ahead, in milliseconds: it may be asked to get on. */
  ahead: number;
  /** What has become of it, or only of what waits in one store, against the usual course. */
  outcome?: { status: string; storeId?: string; isOutOfStock?: boolean };
  pickup: {
    /** 1 on the way, 2 arrived. */
    customerStatus: number | null;
    /** On the order's own clock. */
    arrivedAt?: number;
    /** 1 in the store, 2 at the curb. */
    type: number | null;
    /** The parking spot. */
    location?: string;
    vehicle?: { type: string; color: string };
  };
  /** What has been sent back. */
  returns: SentReturn[];
}

type Placed = Pick<Order, 'number' | 'customerId' | 'placedAt' | 'cart' | 'payments'>;

export const makeOrder = (order: Placed & Partial<Order>): Order => ({
  orderId: randomUUID(),
  isHeld: false,
  ahead: 0,
  pickup: { customerStatus: null, type: null },
  returns: [],
  ...order,
});

/** What an order's own clock shows. */
export const clockOf = (world: World, { ahead }: Order): number => world.now().getTime() + ahead;

const DAYS_UNDER_WAY = 4;

/** When a return is back in the warehouse, on the order's own clock. */
export const receivedAt = ({ sentAt }: SentReturn): number =>
  daysAfter(new Date(sentAt), DAYS_UNDER_WAY).getTime();
