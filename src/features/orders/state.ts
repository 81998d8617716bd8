/*
 * Describes the orders part of the store and its starting values. Each list is split into ids,
 * which hold the order on screen, and entities, which hold the data, and the two must be changed
 * together. Details are kept apart from the list entries, because they have a different shape.
 */
import type { HttpErrorResponseModel } from '@/core/errors/requestError';
import type { InstoreOrderDetailsModel, InstorePurchaseSummary } from './instoreModels';
import type { OrderDetailsModel, OrderSummary } from './models';
import type { OrderConfirmationModel } from './placing/confirmation';

export interface OrdersState {
  /** The last failure, and below it the last one of each operation, by type. */
  error: HttpErrorResponseModel | null;
  /**
   * The keys are the type prefixes of the operations. An entry is missing until the operation
   * first runs, and null while it runs.
   */
  errors: Record<string, HttpErrorResponseModel | null>;
  isPendingOnlineOrders: boolean;
  isPendingInstoreOrders: boolean;
  isPendingOrder: boolean;
  /** The order or receipt that was requested last. */
  pendingOrderId: string | null;
  isPendingOrderConfirmation: boolean;
  /**
   * Shared by changes of the pickup status and of the pickup type.
   */
  isPendingPickupStatus: boolean;
  isPendingCurbsideVehicle: boolean;
  isPaginatingOnlineOrders: boolean;
  isPaginatingInstoreOrders: boolean;
  onlineOrderIds: string[];
  instoreOrderIds: string[];
  onlineOrderEntities: Record<string, OrderSummary>;
  instoreOrderEntities: Record<string, InstorePurchaseSummary>;
  /**
   * Entries aren't removed when an order leaves the list above.
   */
  orderDetails: Record<string, OrderDetailsModel>;
  instoreOrderDetails: Record<string, InstoreOrderDetailsModel>;
  /** The last order that was placed. */
  orderConfirmation: OrderConfirmationModel | null;
  /** The car in which the shopper will pick up an order, by order number. */
  orderCurbsideVehicle: Record<string, { color: string; type: string }>;
  onlinePageCount: number;
  onlineTotal: number;
  /**
   * The last page that the list covers, not the one that was requested last.
   */
  onlinePage: number;
  instorePageCount: number;
  instoreTotal: number;
  instorePage: number;
}

/**
 * Page and page count both start at 1, so no further page seems to exist until a response says so.
 */
export const initialState: OrdersState = {
  error: null,
  errors: {},
  isPendingOnlineOrders: false,
  isPendingInstoreOrders: false,
  isPendingOrder: false,
  pendingOrderId: null,
  isPendingOrderConfirmation: false,
  isPendingPickupStatus: false,
  isPendingCurbsideVehicle: false,
  isPaginatingOnlineOrders: false,
  isPaginatingInstoreOrders: false,
  onlineOrderIds: [],
  instoreOrderIds: [],
  onlineOrderEntities: {},
  instoreOrderEntities: {},
  orderDetails: {},
  instoreOrderDetails: {},
  orderConfirmation: null,
  orderCurbsideVehicle: {},
  onlinePageCount: 1,
  onlineTotal: 0,
  onlinePage: 1,
  instorePageCount: 1,
  instoreTotal: 0,
  instorePage: 1,
};

/**
 * Adds the type of this part to the root state by declaration merging. It has no effect at
 * runtime.
 */
declare module '@/core/store/state' {
  interface RootState {
    orders: OrdersState;
  }
}
