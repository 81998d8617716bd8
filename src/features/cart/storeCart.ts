import { type Draft, original } from '@reduxjs/toolkit';
import { reuseEqual } from '@/core/records/reuseEqual';
import { PaymentTypeEnum } from '@/features/cart/paymentTypes';
import { groupLines } from './groupLines';
import type { CartModel } from './models';
import { getCart } from './operations';
import type { CartState } from './state';

/** Updates the lines from the current cart. Lines that are being removed are hidden at once. */
export function showLines(state: Draft<CartState>): void {
  const lines = (state.cartDetails?.items ?? []).filter(
    ({ itemId }) => !state.pendingRemovalIds.includes(itemId),
  );
  const ids = { itemIds: lines.map(({ itemId }) => itemId), ...groupLines(lines) };
  // Keep an unchanged list, so that its components don't redraw.
  for (const list of Object.keys(ids) as (keyof typeof ids)[]) {
    if (!isSameList(state[list], ids[list])) state[list] = ids[list];
  }
}

const isSameList = (held: string[], next: string[]): boolean =>
  held.length === next.length && held.every((id, at) => id === next[at]);

export function storeCart(state: Draft<CartState>, cart: CartModel): void {
  const held = original(state)?.itemEntities;
  const items = cart.items.map((line) => reuseEqual(held, line.itemId, line));
  state.cartDetails = { ...cart, items };
  state.itemEntities = Object.fromEntries(items.map((line) => [line.itemId, line]));
  showLines(state);
  if (state.errorActionType === getCart.rejected.type) {
    state.error = null;
    state.errorActionType = null;
  }
  if (state.chosenPaymentMethod === PaymentTypeEnum.UNKNOWN) {
    state.chosenPaymentMethod = paymentOf(cart);
  }
}

export const paymentOf = ({ paymentMethod }: CartModel): PaymentTypeEnum =>
  paymentMethod?.type === 'CREDIT_CARD' ? PaymentTypeEnum.CREDIT_CARD : PaymentTypeEnum.UNKNOWN;
