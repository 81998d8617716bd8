/** What the server says of a shipment. */
export const OrderStatus = {
  ON_OUR_WAY: 'On Our Way',
  ON_MY_WAY: 'On My Way',
  ORDERED: 'Ordered',
  PROCESSING: 'Processing',
  READY_FOR_PICKUP: 'Ready for Pickup',
  PICKED_UP: 'Picked Up',
  CANCELLED: 'Cancelled',
  CANCELED: 'Canceled',
} as const;
