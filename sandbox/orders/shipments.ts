import { STORES } from '../catalogue/stores';
import type { World } from '../world';
import { clockOf, type Order, receivedAt } from './order';

type Line = Order['cart']['items'][number];

const MINUTE = 60_000;
const DAY = 24 * 60 * MINUTE;

/** How long a new order has no shipments, because the warehouse is still planning them. */
export const PLANNING = 2000;

/** The statuses of a shipment, each with the time from which it applies, in milliseconds. */
type Stages = [from: number, status: string][];

/** By kind of shipment. Times are counted from when the order was placed. */
const STAGES: Record<string, Stages> = {
  parcel: [
    [MINUTE, 'Processing'],
    [5 * MINUTE, 'Preparing to Ship'],
    [60 * MINUTE, 'Awaiting Carrier Pickup'],
    [DAY, 'Shipped'],
    [3 * DAY, 'In Transit'],
    [5 * DAY, 'Delivered'],
  ],
  store: [
    [MINUTE, 'Processing'],
    [3 * MINUTE, 'Ready for Pickup'],
  ],
  'same-day': [
    [MINUTE, 'Processing'],
    [30 * MINUTE, 'On Our Way'],
    [120 * MINUTE, 'Delivered'],
  ],
  email: [[MINUTE, 'Delivered']],
};

/** How long the bank reviews a payment that it holds. */
const HOLD = 10 * MINUTE;
/** The time from the customer's arrival until the order is picked up. */
const HANDOVER = 2 * MINUTE;

/**
 * Lines with the same key share a shipment. Each store has one, each department a parcel, and each
 * delivery date of gift cards an email.
 */
function wayOf({ pickUpFromStoreId, isSameDayDelivery, variationValues, ...line }: Line) {
  if (isSameDayDelivery) return 'same-day';
  if (pickUpFromStoreId) return `store ${pickUpFromStoreId}`;
  const values: Partial<Record<string, string>> = variationValues ?? {};
  const { 'Delivery Method': method, 'Email Delivery Date': emailDate } = values;
  if (method === 'Email') return `email ${emailDate?.slice(0, 10)}`;
  return `parcel ${line.variantAttributes.primaryCategory}`;
}

/** The statuses of a shipment, with times by the order's own clock. */
function courseOf(order: Order, way: string, delay: number): Stages {
  const { placedAt, isHeld, outcome, pickup } = order;
  const [kind = '', storeId] = way.split(' ');
  if (outcome && (!outcome.storeId || outcome.storeId === storeId)) return [[0, outcome.status]];
  const begin = placedAt.getTime() + delay + (isHeld ? HOLD : 0);
  const course = (STAGES[kind] ?? []).map(([age, status]): Stages[number] => [begin + age, status]);
  if (kind !== 'store' || pickup.arrivedAt === undefined) return course;
  return [...course, [pickup.arrivedAt + HANDOVER, 'Picked Up']];
}

/** Groups the lines of an order by shipment. */
function parts(order: Order) {
  const byWay = new Map<string, Line[]>();
  for (const line of order.cart.items) {
    const way = wayOf(line);
    byWay.set(way, [...(byWay.get(way) ?? []), line]);
  }
  const parcels = [...byWay.keys()].filter((way) => way.startsWith('parcel'));
  return [...byWay].map(([way, lines]) => {
    // Each further parcel is a day later than the one before. Gift cards wait for their delivery date.
    const [, emailDate = ''] = way.split('email ');
    const wait = (Date.parse(emailDate) || 0) - order.placedAt.getTime();
    const delay = Math.max(0, wait, parcels.indexOf(way) * DAY);
    return { way, lines, course: courseOf(order, way, delay) };
  });
}

const plannedAt = ({ placedAt }: Order) => placedAt.getTime() + PLANNING;

/** The shipments of an order, with their current status. */
export function shipmentsOf(world: World, order: Order) {
  const now = clockOf(world, order);
  if (now < plannedAt(order)) return [];
  return parts(order).map(({ way, lines, course }) => ({
    lines,
    store: STORES.find(({ id }) => way === `store ${id}`),
    isSameDay: way === 'same-day',
    isParcel: way.startsWith('parcel'),
    status: course.findLast(([from]) => now >= from)?.[1] ?? null,
  }));
}

export type Shipment = ReturnType<typeof shipmentsOf>[number];

/** Whether the shopper has received the shipment. */
export const hasArrived = ({ status }: Shipment): boolean =>
  status === 'Delivered' || status === 'Picked Up';

/** Advances an order's own clock to its next change. */
export function moveOn(world: World, order: Order): void {
  const now = clockOf(world, order);
  const stages = parts(order).flatMap(({ course }) => course.map(([from]) => from));
  const turns = [plannedAt(order), ...stages, ...order.returns.map(receivedAt)];
  const next = Math.min(...turns.filter((turn) => turn > now));
  if (Number.isFinite(next)) order.ahead += next - now;
}
