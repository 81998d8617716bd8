import type { CartItemsModel, CartModel } from '../models';

/**
 * The line that an addition has made or raised, wherever it stands. The same product may have more
 * than one: to be shipped, and to be picked up.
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
