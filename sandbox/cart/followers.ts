import { catalogue } from '../catalogue/catalogue';
import { availableAt } from '../catalogue/stock';
import type { World } from '../world';
import { type CartLine, cartOf } from './cart';
import { newLine } from './newLine';

/** The free gift that comes with a line's product, if enough of them are in stock. */
function giftWith(world: World, customerId: string, line: CartLine): CartLine[] {
  const { find, named } = catalogue(world);
  const { companion } = find(line.sku)?.product.traits ?? {};
  if (companion?.price !== 0 || line.giftOf) return [];
  const { pickUpFromStoreId, isSameDayDelivery: useSameDayDelivery, quantity, itemId } = line;
  const variant = named(companion.title).variants.find(
    (one) => availableAt(one, pickUpFromStoreId) >= quantity,
  );
  if (!variant) return [];
  const addition = { sku: variant.sku, quantity, pickUpFromStoreId, useSameDayDelivery };
  return [{ ...newLine(world, customerId, addition), giftOf: itemId }];
}

/**
 * Gives services and free gifts the quantity and delivery of their product, and removes those whose
 * product is gone. Adds free gifts that are missing.
 */
export function updateFollowers(world: World, customerId: string): void {
  const { items } = cartOf(world, customerId);
  const stay = items.filter((line) => {
    const leaderId = line.serviceParentId ?? line.giftOf;
    const leader = items.find(({ itemId }) => itemId === leaderId);
    if (leader) {
      const { quantity, pickUpFromStoreId, isSameDayDelivery } = leader;
      Object.assign(line, { quantity, pickUpFromStoreId, isSameDayDelivery });
    }
    return leader || !leaderId;
  });
  const gifts = stay
    .filter(({ itemId }) => !stay.some((line) => line.giftOf === itemId))
    .flatMap((line) => giftWith(world, customerId, line));
  items.splice(0, items.length, ...stay, ...gifts);
}
