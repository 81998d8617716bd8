import type { CartItemsModel, CartModel } from '../models';

/**
 * Returns the line that was added or whose quantity has increased. A product can have several
 * lines, for example one to ship and one for pickup.
 */
export function addedLine(
  { items }: CartModel,
  before: CartModel | null,
  sku: string,
): CartItemsModel | undefined {
  const quantities = new Map(before?.items.map(({ itemId, quantity }) => [itemId, quantity]));
  const ofProduct = items.filter((line) => line.sku === sku);
  const hasGrown = ({ itemId, quantity }: CartItemsModel) =>
    quantity > (quantities.get(itemId) ?? 0);
  return ofProduct.findLast(hasGrown) ?? ofProduct.at(-1) ?? items.findLast(hasGrown);
}
