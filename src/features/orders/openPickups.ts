import { createSelector } from '@reduxjs/toolkit';
import dayjs from 'dayjs';
import { own } from '@/core/records/own';
import type { RootState } from '@/core/store/state';
import type { OrderDetailsModel, OrderSummary } from './models';
import { OrderStatus } from './status';

const CLOSED: unknown[] = [OrderStatus.CANCELLED, OrderStatus.CANCELED, OrderStatus.PICKED_UP];

const isWaiting = ({ status }: { status?: string | null }) => !CLOSED.includes(status);

/**
 * Returns the pickups that the shopper still has to collect. If all were collected, returns all.
 */
export function stillToCollect<Pickup extends { status: string | null }>(
  pickups: Pickup[],
): Pickup[] {
  const waiting = pickups.filter(isWaiting);
  return waiting.length > 0 ? waiting : pickups;
}

/** A pickup that has no status after this many days won't be prepared any more. */
const MOST_DAYS_WITHOUT_STATUS = 7;

function hasOpenPickup({ dateOrdered, shipmentSummaries }: OrderSummary): boolean {
  const isForgotten = dayjs().diff(dateOrdered, 'day') > MOST_DAYS_WITHOUT_STATUS;
  return shipmentSummaries.some(
    (part) => part.isPickup && isWaiting(part) && !(part.status === null && isForgotten),
  );
}

/**
 * An order is often reloaded after the list was, so it may already be picked up while the list says
 * otherwise.
 */
function isClosed({ orderShipments }: OrderDetailsModel): boolean {
  const pickups = orderShipments.filter(({ isPickup }) => isPickup);
  return pickups.length > 0 && !pickups.some(isWaiting);
}

/** Orders that the shopper still has to pick up, in the order of the list. */
export const selectStickyInProgressOnlineOrders = createSelector(
  ({ orders }: RootState) => orders.onlineOrderIds,
  ({ orders }: RootState) => orders.onlineOrderEntities,
  ({ orders }: RootState) => orders.orderDetails,
  (ids, entities, details) =>
    ids
      .map((id) => own(entities, id))
      .filter((order) => order !== undefined)
      .filter((order) => {
        const known = own(details, order.number);
        return hasOpenPickup(order) && !(known && isClosed(known));
      }),
);

/** Summarizes the shipments in one status, or returns undefined if none has a suitable one. */
function statusOf({ shipmentSummaries }: OrderSummary): string | undefined {
  const { ORDERED, PROCESSING, READY_FOR_PICKUP } = OrderStatus;
  let headline: string | undefined;
  for (const { status } of shipmentSummaries) {
    if (status === null) headline = ORDERED;
    if (status === PROCESSING && headline !== READY_FOR_PICKUP) headline = PROCESSING;
    if (status === READY_FOR_PICKUP) headline = READY_FOR_PICKUP;
  }
  return headline;
}

/** The status of each open pickup, by order number. */
export const selectOrderStatuses = createSelector(
  selectStickyInProgressOnlineOrders,
  (orders): Record<string, string | undefined> =>
    Object.fromEntries(orders.map((order) => [order.number, statusOf(order)])),
);
