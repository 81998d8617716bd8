import { sumAmounts } from '@/core/format/money';
import type { World } from '../world';
import type { Cart } from './cart';
import { lineRecord } from './lineRecord';
import { protection } from './protection';
import { registryStatus } from './registryStatus';

/** A cart as the mobile API sends it. */
export function cartRecord(world: World, cart: Cart) {
  const items = cart.items.map((line) => lineRecord(world, cart.items, line));
  const protecting = protection(cart, items);
  const goods = sumAmounts(...items.map(({ price }) => price));
  const subtotal = sumAmounts(goods, ...protecting.customItems.map(({ price }) => price));
  return {
    cartId: cart.cartId,
    items,
    ...protecting,
    ...registryStatus(world, cart),
    orderSubTotal: subtotal,
    orderTotal: subtotal,
    amountToApplyToPaymentMethod: subtotal,
    prices: { totals: { subtotal: goods } },
    shippingPriceAdjustments: null,
    paymentMethod: null,
    cartRequirements: [],
  };
}
