import { FAILED, OrderStatus } from '../status';

/** The sentence that explains each status. */
export const OrderStatusMessages: Record<string, string> = {
  [OrderStatus.PREPARING_TO_SHIP]: 'Your package is being prepared to ship',
  [OrderStatus.ORDERED]: 'Your order has been placed',
  [OrderStatus.AWAITING_CARRIER_PICKUP]: 'Your order is awaiting carrier pickup',
  [OrderStatus.PICKED_UP]: 'Store Pickup Complete',
  [OrderStatus.READY_FOR_PICKUP]: 'Your order is ready for pickup',
  [OrderStatus.PROCESSING]: 'Your order is being processed',
  [OrderStatus.DELIVERED]: 'Your order has been delivered',
  [OrderStatus.CANCELLED]: 'This order has been cancelled',
  [OrderStatus.CANCELED]: 'This order has been canceled',
  [FAILED]: 'This order could not be completed',
  [OrderStatus.IN_TRANSIT]: 'Your order is on the way',
  [OrderStatus.SHIPPED]: 'Your order has been shipped',
  [OrderStatus.RETURN]: 'Your order has been returned',
  [OrderStatus.EVENT_CONFIRMATION_SENT]: 'Your event confirmation has been sent',
};
