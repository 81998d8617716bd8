import type { ShipmentSummary } from '../models';

/** How one shipment reaches the shopper. */
export function fulfillmentType({ isPickup, isSameDayDelivery }: ShipmentSummary): string {
  if (isPickup) return 'Store Pick Up';
  return isSameDayDelivery ? 'Same Day Delivery' : 'Shipping To You';
}

/** How the shipments of an order reach the shopper, such as "Ship + Pick Up". */
export function shipmentFulfillmentTypes(shipments: readonly ShipmentSummary[]): string {
  const pickups = shipments.filter(({ isPickup }) => isPickup).length;
  const sameDay = shipments.filter(({ isSameDayDelivery }) => isSameDayDelivery).length;
  return [
    shipments.length > pickups + sameDay && 'Ship',
    pickups > 0 && 'Pick Up',
    sameDay > 0 && 'Same Day Delivery',
  ]
    .filter(Boolean)
    .join(' + ');
}

/** What was bought, in one line: "Oakhollow Rocker Chair and 2 more". */
export function nameProducts(names: readonly string[]): string {
  const [first = '', ...others] = names.filter(Boolean);
  return others.length > 0 ? `${first} and ${others.length} more` : first;
}

const MOST_PICTURES = 3;

/** The first few pictures of what was bought, each with how often it occurs. */
export function picturesOf(products: readonly { imageUrl: string }[]) {
  const counts = new Map<string, number>();
  for (const { imageUrl } of products) {
    if (imageUrl) counts.set(imageUrl, (counts.get(imageUrl) ?? 0) + 1);
  }
  return [...counts].slice(0, MOST_PICTURES).map(([imageUrl, count]) => ({ imageUrl, count }));
}
