import type { ShipmentSummary } from '../models';

/** The delivery method of one shipment. */
export function fulfillmentType({ isPickup, isSameDayDelivery }: ShipmentSummary): string {
  if (isPickup) return 'Store Pick Up';
  return isSameDayDelivery ? 'Same Day Delivery' : 'Shipping To You';
}

/** The delivery methods of all shipments of an order, such as "Ship + Pick Up". */
export function shipmentFulfillmentTypes(shipments: readonly ShipmentSummary[]): string {
  const pickups = shipments.filter(({ isPickup }) => isPickup).length;
  const sameDay = shipments.filter(({ isSameDayDelivery }) => isSameDayDelivery).length;
  const types = [
    shipments.length > pickups + sameDay && 'Ship',
    pickups > 0 && 'Pick Up',
    sameDay > 0 && 'Same Day Delivery',
  ];
  return types.filter(Boolean).join(' + ');
}

/** Summarizes product names: "Oakhollow Rocker Chair and 2 more". */
export function nameProducts(names: readonly string[]): string {
  const [first = '', ...others] = names.filter(Boolean);
  return others.length > 0 ? `${first} and ${others.length} more` : first;
}

const MAX_PICTURES = 3;

/** The first few different pictures, each with its number of occurrences. */
export function picturesOf(products: readonly { imageUrl: string }[]) {
  const counts = new Map<string, number>();
  for (const { imageUrl } of products) {
    if (imageUrl) counts.set(imageUrl, (counts.get(imageUrl) ?? 0) + 1);
  }
  return [...counts].slice(0, MAX_PICTURES).map(([imageUrl, count]) => ({ imageUrl, count }));
}
