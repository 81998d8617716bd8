import { createSelector } from '@reduxjs/toolkit';
import { currentDay, timeSince } from '@/core/dates/today';
import { own } from '@/core/records/own';
import type { RootState } from '@/core/store/state';
import type { OrderDetailsModel, OrderShipment, OrderSummary } from './models';
import { FAILED, hasFailed, OrderStatus, statusToShow } from './status';

const CANCELED: unknown[] = [OrderStatus.CANCELLED, OrderStatus.CANCELED];
const CLOSED: unknown[] = [...CANCELED, OrderStatus.PICKED_UP, FAILED];

const isOpen = ({ status }: { status?: string | null }) => !CLOSED.includes(status);

/**
 * Returns the next pickup. Each preference narrows the choice, unless none of the remaining pickups meets
 * it.
 */
export function nextPickupOf(
  { orderShipments }: OrderDetailsModel,
  stores: RootState['stores']['entities'],
): OrderShipment | undefined {
  const preferences: ((pickup: OrderShipment) => boolean)[] = [
    ({ status }) => !CANCELED.includes(status),
    isOpen,
    ({ pickupStoreId }) => own(stores, pickupStoreId) !== undefined,
    ({ status }) => status === OrderStatus.READY_FOR_PICKUP,
    ({ isOutOfStock }) => !isOutOfStock,
  ];
  const [next] = preferences.reduce(
    (pickups, isBetter) => (pickups.some(isBetter) ? pickups.filter(isBetter) : pickups),
    orderShipments.filter(({ isPickup }) => isPickup),
  );
  return next;
}

/** A pickup that has no status after this many days won't be prepared any more. */
const MAX_DAYS_WITHOUT_STATUS = 7;

function hasOpenPickup(order: OrderSummary): boolean {
  const isFailed = hasFailed(order);
  const isTooOld = timeSince(order.dateOrdered, 'day') > MAX_DAYS_WITHOUT_STATUS;
  return order.shipmentSummaries.some(
    ({ isPickup, status }) =>
      isPickup &&
      isOpen({ status: statusToShow(status, isFailed) }) &&
      !(status === null && isTooOld),
  );
}

/**
 * Whether everything was picked up or canceled. Orders are often reloaded later than the list, so
 * they may know this first.
 */
function hasNoOpenPickup({ orderShipments }: OrderDetailsModel): boolean {
  const pickups = orderShipments.filter(({ isPickup }) => isPickup);
  return pickups.length > 0 && !pickups.some(isOpen);
}

/** Orders that the shopper still has to pick up, in the order of the list. */
export const selectStickyInProgressOnlineOrders = createSelector(
  ({ orders }: RootState) => orders.onlineOrderIds,
  ({ orders }: RootState) => orders.onlineOrderEntities,
  ({ orders }: RootState) => orders.orderDetails,
  currentDay,
  (ids, entities, details) =>
    ids
      .map((id) => own(entities, id))
      .filter((order) => order !== undefined)
      .filter((order) => {
        const known = own(details, order.number);
        return hasOpenPickup(order) && !(known && hasNoOpenPickup(known));
      }),
);

/** Summarizes the shipments in one status, or returns undefined if none has a suitable one. */
function statusOf({ shipmentSummaries }: OrderSummary): string | undefined {
  const { ORDERED, PROCESSING, READY_FOR_PICKUP } = OrderStatus;
  let headline: string | undefined;
  for (const { status } of shipmentSummaries) {
    if (status === READY_FOR_PICKUP) return status;
    if (status === PROCESSING) headline = PROCESSING;
    if (status === null) headline = ORDERED;
  }
  return headline;
}

/** The status of each open pickup, by order number. */
export const selectOrderStatuses = createSelector(
  selectStickyInProgressOnlineOrders,
  (orders): Record<string, string | undefined> =>
    Object.fromEntries(orders.map((order) => [order.number, statusOf(order)])),
);
