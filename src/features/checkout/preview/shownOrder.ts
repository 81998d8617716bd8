import { createSelector } from '@reduxjs/toolkit';
import { OrderContents } from '@/features/cart/orderContents';
import { selectCartAmountToApply } from '@/features/cart/payment/selectors';
import { selectCartDetails } from '@/features/cart/selectors';

/** The order as the shopper sees it. Both parts are texts to compare. */
export interface ShownOrder {
  contents: string;
  /** The total, and the amount that is left after gift cards. */
  price: string;
}

export const selectShownOrder = createSelector(
  selectCartDetails,
  selectCartAmountToApply,
  (cart, left): ShownOrder => ({
    contents: JSON.stringify(OrderContents(cart)),
    price: `${cart?.orderTotal}, ${left} left`,
  }),
);

const ORDER_HAS_CHANGED = 'Your order has changed. Please look at it once more.';
const TOTAL_HAS_CHANGED = 'The total of your order has changed. Please look at it once more.';

/** Says what has changed since the shopper saw the order; undefined if nothing has. */
export function changeSince(shown: ShownOrder, present: ShownOrder): string | undefined {
  if (shown.contents !== present.contents) return ORDER_HAS_CHANGED;
  return shown.price === present.price ? undefined : TOTAL_HAS_CHANGED;
}
