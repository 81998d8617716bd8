import { list, type RecordOf, record } from '@/core/records/record';

export const OrderSummary = record({ number: '', email: '', billingZip: '' });
export type OrderSummary = RecordOf<typeof OrderSummary>;

export const OrdersResponseModel = record({
  orders: list(OrderSummary),
  page: 1,
  pageCount: 1,
  total: 0,
});
export type OrdersResponseModel = RecordOf<typeof OrdersResponseModel>;

/** What other features read of an order's details. */
export interface OrderDetailsModel {
  orderShipments?: {
    isPickup?: boolean;
    pickupStoreId?: string;
    destinationAddress?: {
      fullName?: string;
      address1?: string;
      city?: string;
      stateCode?: string;
      zip?: string;
    };
  }[];
  pickupInformation?: { vehicle?: { color?: string; type?: string } };
}
