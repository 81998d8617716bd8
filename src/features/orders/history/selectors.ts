import { createSelector } from '@reduxjs/toolkit';
import { own } from '@/core/records/own';
import type { RootState } from '@/core/store/state';
import type { InstorePurchaseSummary } from '../instoreModels';
import type { OrderSummary, ShipmentSummary } from '../models';

const ordersOf = <Order>(ids: string[], entities: Record<string, Order>): Order[] =>
  ids.map((id) => own(entities, id)).filter((order) => order !== undefined);

const selectOnlineOrders = createSelector(
  ({ orders }: RootState) => orders.onlineOrderIds,
  ({ orders }: RootState) => orders.onlineOrderEntities,
  (ids, entities) => ordersOf<OrderSummary>(ids, entities),
);

/** The first order of the list, as the service sends it. */
export const selectOrderHistoryPreviewOrder = (state: RootState): OrderSummary | null =>
  selectOnlineOrders(state)[0] ?? null;

export const selectHasOrderToReturn = (state: RootState): boolean =>
  selectOnlineOrders(state).some(({ canBeReturned }) => canBeReturned);

/** What was sent or is collected together. */
export interface ShipmentRow {
  order: OrderSummary;
  shipment: ShipmentSummary;
  key: string;
}

export const selectOnlineOrderRows = createSelector(selectOnlineOrders, (orders): ShipmentRow[] =>
  orders.flatMap((order) =>
    order.shipmentSummaries.map((shipment, index) => ({
      order,
      shipment,
      key: `${order.number} ${index}`,
    })),
  ),
);

export const selectInstorePurchases = createSelector(
  ({ orders }: RootState) => orders.instoreOrderIds,
  ({ orders }: RootState) => orders.instoreOrderEntities,
  (ids, entities) => ordersOf<InstorePurchaseSummary>(ids, entities),
);

// Pages
export const selectHasMoreOnlineOrders = ({ orders }: RootState): boolean =>
  orders.onlinePage < orders.onlinePageCount;
export const selectHasMoreInstoreOrders = ({ orders }: RootState): boolean =>
  orders.instorePage < orders.instorePageCount;
export const selectIsPaginatingOnlineOrders = ({ orders }: RootState) =>
  orders.isPaginatingOnlineOrders;
export const selectIsPaginatingInstoreOrders = ({ orders }: RootState) =>
  orders.isPaginatingInstoreOrders;

// What is on its way
export const selectIsPendingGetOrders = ({ orders }: RootState): boolean =>
  orders.isPendingOnlineOrders || orders.isPendingInstoreOrders;
/** Whether an order or a receipt is being read. */
export const selectIsPendingOrderId = ({ orders }: RootState, id: string): boolean =>
  orders.pendingOrderId === id;
