import { randomUUID } from 'node:crypto';
import { catalogue } from '../catalogue/catalogue';
import { salesAttributes } from '../catalogue/details';
import { availableAt } from '../catalogue/stock';
import type { World } from '../world';
import type { Cart, CartLine } from './cart';

/** The gift that comes with a line's product, while there are enough of it. */
function giftOf(world: World, line: CartLine): CartLine[] {
  const { find, named } = catalogue(world);
  const { companion } = find(line.sku)?.product.traits ?? {};
  if (companion?.price !== 0 || line.giftOf) return [];
  const product = named(companion.title);
  const { pickUpFromStoreId, isSameDayDelivery, quantity } = line;
  const variant = product.variants.find((one) => availableAt(one, pickUpFromStoreId) >= quantity);
  if (!variant) return [];
  return [
    {
      itemId: randomUUID(),
      productId: product.id,
      name: product.title,
      sku: variant.sku,
      quantity,
      unitPrice: variant.prices.sale,
      pickUpFromStoreId,
      isSameDayDelivery,
      variantAttributes: salesAttributes(product),
      giftOf: line.itemId,
    },
  ];
}

/** Services and free gifts go where their product goes, as many as there are of it. */
export function letFollow(world: World, { items }: Cart): void {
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
    .flatMap((line) => giftOf(world, line));
  items.splice(0, items.length, ...stay, ...gifts);
}
