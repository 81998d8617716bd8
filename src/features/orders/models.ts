import { list, optional, type RecordOf, record } from '@/core/records/record';

interface ShipmentSummary {
  isPickup?: boolean;
  /** One of `OrderStatus`; null while there is none yet. */
  status?: string | null;
}

export const CustomerStatus = { ON_THE_WAY: 1, ARRIVED: 2 } as const;
export const PickupType = { IN_STORE: 1, CURBSIDE: 2 } as const;

export const OrderSummary = record({
  number: '',
  dateOrdered: '',
  email: '',
  billingZip: '',
  pickupInformation: optional<{ customerStatus?: number | null; type?: number | null }>(),
  shipmentSummaries: list<ShipmentSummary>(),
});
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
