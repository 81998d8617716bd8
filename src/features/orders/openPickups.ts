import { createSelector } from '@reduxjs/toolkit';
import dayjs from 'dayjs';
import { own } from '@/core/records/own';
import type { RootState } from '@/core/store/state';
import type { OrderDetailsModel, OrderSummary } from './models';
import { OrderStatus } from './status';

const CLOSED: unknown[] = [OrderStatus.CANCELLED, OrderStatus.CANCELED, OrderStatus.PICKED_UP];

const isWaiting = ({ status }: { status?: string | null }) => !CLOSED.includes(status);

/** What the shopper still has to collect, or all of it once nothing waits any more. */
export function stillToCollect<Pickup extends { status: string | null }>(
  pickups: Pickup[],
): Pickup[] {
  const waiting = pickups.filter(isWaiting);
  return waiting.length > 0 ? waiting : pickups;
}

/** A pick-up that nobody has begun to prepare by then is not coming any more. */
const MOST_DAYS_WITHOUT_STATUS = 7;

function hasOpenPickup({ dateOrdered, shipmentSummaries }: OrderSummary): boolean {
  const isForgotten = dayjs().diff(dateOrdered, 'day') > MOST_DAYS_WITHOUT_STATUS;
  return shipmentSummaries.some(
    (part) => part.isPickup && isWaiting(part) && !(part.status === null && isForgotten),
  );
}

/** An order is often read again after the list: nothing waits that was handed over since. */
function isClosed({ orderShipments }: OrderDetailsModel): boolean {
  const pickups = orderShipments.filter(({ isPickup }) => isPickup);
  return pickups.length > 0 && !pickups.some(isWaiting);
}

/** The orders that the shopper still has to collect, in the order of the list. */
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

/** How far an order has come, in one word; nothing where no shipment tells. */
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

/** Of each order that is still to be collected, by its number. */
export const selectOrderStatuses = createSelector(
  selectStickyInProgressOnlineOrders,
  (orders): Record<string, string | undefined> =>
    Object.fromEntries(orders.map((order) => [order.number, statusOf(order)])),
);
