import { catalogue } from '../catalogue/catalogue';
import type { World } from '../world';
import { type Cart, cartOf } from './cart';
import { findSame } from './changes';
import { updateFollowers } from './followers';
import { priceFor } from './newLine';

/** Moves the lines of a former cart into the customer's cart, at the customer's prices. */
export function takeOver(world: World, customerId: string, former: Cart): void {
  const cart = cartOf(world, customerId);
  if (former === cart) return;
  /** For lines that were merged into an equal one: the old `itemId`, and that of the equal line. */
  const mergedInto = new Map<string, string>();
  for (const line of former.items.splice(0)) {
    const { serviceParentId = '' } = line;
    line.serviceParentId = mergedInto.get(serviceParentId) ?? line.serviceParentId;
    const variant = catalogue(world).find(line.sku)?.variant;
    if (variant && !line.giftCardInfo && !line.hasQuantityLock) {
      line.unitPrice = priceFor(world, customerId, variant);
    }
    const same = findSame(cart.items, line);
    if (same) {
      same.quantity += line.quantity;
      mergedInto.set(line.itemId, same.itemId);
    } else if (!line.giftOf || !mergedInto.has(line.giftOf)) {
      cart.items.push(line);
    }
  }
  cart.isProtected ||= former.isProtected;
  cart.coupons = [...new Set([...cart.coupons, ...former.coupons])];
  updateFollowers(world, customerId);
}
