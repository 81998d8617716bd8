import type { OrderSummary } from './models';

/** Shipment statuses as the server sends them. */
export const OrderStatus = {
  ON_OUR_WAY: 'On Our Way',
  ON_MY_WAY: 'On My Way',
  ARRIVED: 'Arrived',
  RETURN: 'Return',
  ORDERED: 'Ordered',
  EVENT_CONFIRMATION_SENT: 'Event Confirmation Sent',
  PROCESSING: 'Processing',
  SHIPPED: 'Shipped',
  PREPARING_TO_SHIP: 'Preparing to Ship',
  AWAITING_CARRIER_PICKUP: 'Awaiting Carrier Pickup',
  IN_TRANSIT: 'In Transit',
  DELIVERED: 'Delivered',
  READY_FOR_PICKUP: 'Ready for Pickup',
  PICKED_UP: 'Picked Up',
  CANCELLED: 'Cancelled',
  CANCELED: 'Canceled',
  PURCHASED: 'Purchased',
} as const;

/** Whether an order in the list wasn't placed. */
export const hasFailed = ({ status }: OrderSummary): boolean => status.toLowerCase() === 'failed';

/** Shown for shipments of an order that has failed. The server only marks the order itself. */
export const FAILED = 'Failed';

/** Shipments have no status until the store or warehouse starts to prepare them. */
export function statusToShow(status: string | null | undefined, isFailed: boolean): string {
  if (status && status !== OrderStatus.ORDERED) return status;
  return isFailed ? FAILED : OrderStatus.ORDERED;
}
