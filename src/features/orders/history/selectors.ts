/*
 * Derives what the order history shows from the orders slice. The slice keeps ids and entities
 * apart, so the selectors first join them into lists, and the in-progress, completed and row
 * selectors build on the joined online list. These lists are memoized, which keeps their identity
 * stable while the ids and entities don't change. Paging, pending and failure selectors read the
 * slice directly.
 */
import { createSelector } from '@reduxjs/toolkit';
import { own } from '@/core/records/own';
import type { RootState } from '@/core/store/state';
import { paymentErrorText } from '@/features/orders/placing/failureTexts';
import type { InstorePurchaseSummary } from '../instoreModels';
import type { OrderSummary, ShipmentSummary } from '../models';
import { hasFailed, OrderStatus } from '../status';

/**
 * The ids set the order of the result. An id without an entity is dropped, so the result can be
 * shorter than the ids.
 */
const ordersOf = <Order>(ids: string[], entities: Record<string, Order>): Order[] =>
  ids.map((id) => own(entities, id)).filter((order) => order !== undefined);

const selectOnlineOrders = createSelector(
  ({ orders }: RootState) => orders.onlineOrderIds,
  ({ orders }: RootState) => orders.onlineOrderEntities,
  (ids, entities) => ordersOf<OrderSummary>(ids, entities),
);

/** The newest order, as the service sends it. */
export const selectOrderHistoryPreviewOrder = (state: RootState): OrderSummary | null =>
  selectOnlineOrders(state)[0] ?? null;

/**
 * Typed as unknown so that `includes` accepts a shipment's status, which may be null.
 */
const IN_PROGRESS: unknown[] = [
  OrderStatus.PROCESSING,
  OrderStatus.READY_FOR_PICKUP,
  OrderStatus.ON_MY_WAY,
  OrderStatus.ON_OUR_WAY,
  OrderStatus.ORDERED,
];
/**
 * One shipment in progress is enough: an order with a delivered shipment and one on its way is in
 * progress as a whole.
 */
const isInProgress = ({ shipmentSummaries }: OrderSummary) =>
  shipmentSummaries.some(({ status }) => IN_PROGRESS.includes(status));

/** The numbers of all orders that didn't fail, either those in progress or the completed ones. */
const orderNumbers = (areInProgress: boolean) =>
  createSelector(selectOnlineOrders, (orders) =>
    orders
      .filter((order) => !hasFailed(order))
      .filter((order) => isInProgress(order) === areInProgress)
      .map(({ number }) => number),
  );
/**
 * Each call creates a selector with its own cache, so reading one list doesn't evict the other. An
 * order that didn't fail is in exactly one of them.
 */
export const selectInProgressOnlineOrderIds = orderNumbers(true);
export const selectCompletedOrderIds = orderNumbers(false);

/**
 * Asks the flag of the order as a whole, not the optional one of its shipments.
 */
export const selectHasOrderToReturn = (state: RootState): boolean =>
  selectOnlineOrders(state).some(({ canBeReturned }) => canBeReturned);

/** One shipment or pickup, with its order. */
export interface ShipmentRow {
  order: OrderSummary;
  /** Missing for a new order, which has no shipments yet. */
  shipment?: ShipmentSummary;
  /**
   * Unique within the list as long as order numbers are: two shipments of Q1 get "Q1 0" and "Q1
   * 1".
   */
  key: string;
}

export const selectOnlineOrderRows = createSelector(selectOnlineOrders, (orders): ShipmentRow[] =>
  orders.flatMap((order) => {
    const { number, shipmentSummaries } = order;
    // The placeholder gives an order without shipments one row. With an empty array, `flatMap`
    // would drop the order from the list.
    const shipments = shipmentSummaries.length > 0 ? shipmentSummaries : [undefined];
    return shipments.map((shipment, index) => ({ order, shipment, key: `${number} ${index}` }));
  }),
);

export const selectInstorePurchases = createSelector(
  ({ orders }: RootState) => orders.instoreOrderIds,
  ({ orders }: RootState) => orders.instoreOrderEntities,
  (ids, entities) => ordersOf<InstorePurchaseSummary>(ids, entities),
);

// Pages
export const selectHasMoreOnlineOrders = ({ orders }: RootState): boolean =>
  orders.onlinePage < orders.onlinePageCount;
/**
 * The page is the last one loaded: with 3 pages, page 2 has more and page 3 doesn't.
 */
export const selectHasMoreInstoreOrders = ({ orders }: RootState): boolean =>
  orders.instorePage < orders.instorePageCount;
export const selectIsPaginatingOnlineOrders = ({ orders }: RootState) =>
  orders.isPaginatingOnlineOrders;
export const selectIsPaginatingInstoreOrders = ({ orders }: RootState) =>
  orders.isPaginatingInstoreOrders;

// Pending requests
export const selectIsPendingGetOrders = ({ orders }: RootState): boolean =>
  orders.isPendingOnlineOrders || orders.isPendingInstoreOrders;
/** Whether this order or receipt is loading. */
export const selectIsPendingOrderId = ({ orders }: RootState, id: string): boolean =>
  orders.pendingOrderId === id;

// Failures
export const selectOrderErrorMessage = ({ orders }: RootState): string =>
  paymentErrorText(orders.error?.messageFromData ?? '');
/**
 * Looks up the failure by operation, such as "getOrder", apart from the single failure above.
 * Without one, the text is empty.
 */
export const selectOrderErrorsMessage = ({ orders }: RootState, type: string): string =>
  paymentErrorText(own(orders.errors, type)?.messageFromData ?? '');
