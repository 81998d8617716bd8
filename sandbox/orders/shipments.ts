import { STORES } from '../catalogue/stores';
import type { World } from '../world';
import type { Order } from './order';

type Line = Order['cart']['items'][number];

const MINUTE = 60_000;
const DAY = 24 * 60 * MINUTE;

/** What the server says of a shipment, and from which age of the order on. */
type Stages = [age: number, status: string][];

const SHIPPED: Stages = [
  [MINUTE, 'Processing'],
  [5 * MINUTE, 'Preparing to Ship'],
  [60 * MINUTE, 'Awaiting Carrier Pickup'],
  [DAY, 'Shipped'],
  [3 * DAY, 'In Transit'],
  [5 * DAY, 'Delivered'],
];
const PICKED_UP: Stages = [
  [MINUTE, 'Processing'],
  [3 * MINUTE, 'Ready for Pickup'],
];
const SAME_DAY: Stages = [
  [MINUTE, 'Processing'],
  [30 * MINUTE, 'On Our Way'],
  [120 * MINUTE, 'Delivered'],
];
const BY_EMAIL: Stages = [[MINUTE, 'Delivered']];

/** The bank takes its time with a payment that it holds. */
const HOLD = 10 * MINUTE;
/** Until who has arrived has everything in the car. */
const HANDOVER = 2 * MINUTE;

function wayOf({ pickUpFromStoreId, isSameDayDelivery, variationValues }: Line) {
  if (isSameDayDelivery) return 'same day';
  if (pickUpFromStoreId) return `store ${pickUpFromStoreId}`;
  const values: Partial<Record<string, string>> = variationValues ?? {};
  return values['Delivery Method'] === 'Email' ? 'email' : 'parcel';
}

const STAGES: Record<string, Stages> = { 'same day': SAME_DAY, email: BY_EMAIL, parcel: SHIPPED };

function statusOf(world: World, order: Order, way: string): string | null {
  const now = world.now().getTime();
  const { arrivedAt } = order.pickup;
  const isCollected = arrivedAt !== undefined && now - arrivedAt.getTime() >= HANDOVER;
  if (way.startsWith('store') && isCollected) return 'Picked Up';
  const age = now - order.placedAt.getTime() - (order.isHeld ? HOLD : 0);
  const stages = STAGES[way] ?? PICKED_UP;
  return stages.findLast(([from]) => age >= from)?.[1] ?? null;
}

/** What travels together, and how far it has come. */
export function shipmentsOf(world: World, order: Order) {
  const byWay = new Map<string, Line[]>();
  for (const line of order.cart.items) {
    const way = wayOf(line);
    byWay.set(way, [...(byWay.get(way) ?? []), line]);
  }
  return [...byWay].map(([way, lines]) => {
    const store = STORES.find(({ id }) => way === `store ${id}`);
    return { lines, store, isSameDay: way === 'same day', status: statusOf(world, order, way) };
  });
}

export type Shipment = ReturnType<typeof shipmentsOf>[number];

/** In the shopper's hands. */
export const hasArrived = ({ status }: Shipment): boolean =>
  status === 'Delivered' || status === 'Picked Up';
