import { sumAmounts } from '@/core/format/money';
import { giftCards } from '../wallet/giftCards';
import type { World } from '../world';
import type { Cart } from './cart';

/** Splits a total: how much each gift card pays, and how much is left for another payment. */
export function payWithGiftCards(world: World, cart: Cart, total: number) {
  let left = total;
  const paid = cart.giftCards.map(({ id, number }) => {
    const amount = Math.min(left, giftCards(world).get(number)?.balance ?? 0);
    left = sumAmounts(left, -amount);
    return { id, number, amount };
  });
  return {
    giftCards: paid,
    appliedGiftCardTotal: sumAmounts(total, -left),
    amountToApplyToPaymentMethod: left,
  };
}
