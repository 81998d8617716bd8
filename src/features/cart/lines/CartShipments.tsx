/** The cart's lines, grouped by the way in which they reach the shopper. */
export function CartShipments() {
  return null;
}
