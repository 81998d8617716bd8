import { randomUUID } from 'node:crypto';
import type { CartRecord } from '../cart/cartRecord';
import { daysAfter } from '../days';
import type { OrderPayment } from '../payment/charge';
import type { World } from '../world';

interface SentReturn {
  referenceId: string;
  /** By the order's own clock, in milliseconds. */
  sentAt: number;
  items: { sku: string; quantity: number }[];
}

export interface Order {
  orderId: string;
  /** The order number that the shopper sees. */
  number: string;
  customerId: string;
  placedAt: Date;
  /** The cart as it was ordered. */
  cart: CartRecord;
  payments: OrderPayment[];
  /** Whether the bank is still reviewing the payment. */
  isHeld: boolean;
  /** How far the order's own clock is ahead, in milliseconds. `moveOn` advances it. */
  ahead: number;
  /**
   * A status that replaces the usual sequence, for the whole order or for the pickup at one store.
   */
  outcome?: { status: string; storeId?: string; isOutOfStock?: boolean };
  pickup: {
    /** 1: on the way, 2: arrived. */
    customerStatus: number | null;
    /** By the order's own clock, in milliseconds. */
    arrivedAt?: number;
    /** 1: in the store, 2: at the curb. */
    type: number | null;
    /** The parking spot. */
    location?: string;
    vehicle?: { type: string; color: string };
  };
  /** The returns that the customer has sent. */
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

/** The time by an order's own clock, in milliseconds. */
export const clockOf = (world: World, { ahead }: Order): number => world.now().getTime() + ahead;

const DAYS_IN_TRANSIT = 4;

/** When a return arrives at the warehouse, by the order's own clock. */
export const receivedAt = ({ sentAt }: SentReturn): number =>
  daysAfter(new Date(sentAt), DAYS_IN_TRANSIT).getTime();
