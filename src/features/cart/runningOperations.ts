import type { Draft } from '@reduxjs/toolkit';
import type { HttpErrorResponseModel } from '@/core/errors/requestError';
import type { CartOperationAction } from './cartOperation';
import type { CartModel } from './models';
import { getCart, refreshCart } from './operations';
import { addPaymentData } from './payment/operations';
import { deleteGiftMessage, updateRouteOnCart } from './shipping/operations';
import type { CartState } from './state';
import { showLines, storeCart } from './storeCart';

type State = Draft<CartState>;

/** The amounts stay visible while these run, and their errors aren't shown as the cart's. */
const QUIET_CHANGES = [updateRouteOnCart, deleteGiftMessage, addPaymentData].map(
  ({ typePrefix }) => typePrefix,
);
const isQuiet = (type: string) => QUIET_CHANGES.includes(type);

export function markStarted(state: State, type: string): void {
  // A reload that follows a change must not clear the error of another change.
  const followsChange = state.isPendingAction.some((running) => running !== getCart.typePrefix);
  state.isPendingAction.push(type);
  if (isQuiet(type)) return;
  state.isPending = true;
  if (type === getCart.typePrefix && followsChange) return;
  state.error = null;
  state.errorActionType = null;
}

export function markEnded(state: State, type: string): void {
  const at = state.isPendingAction.indexOf(type);
  if (at >= 0) state.isPendingAction.splice(at, 1);
  state.isPending = !state.isPendingAction.every(isQuiet);
}

export function keepFailure(state: State, type: string, error?: HttpErrorResponseModel): void {
  // Keep the error of the shopper's change rather than that of the reload that followed it.
  if (type === getCart.typePrefix && state.error) return;
  // Status 0 means that the connection failed, not the cart.
  if (error?.status !== 0) state.errorCount += 1;
  if (isQuiet(type)) return;
  state.error = error ?? null;
  state.errorActionType = `${type}/rejected`;
}

/** What the slice does for every operation made with `cartOperation`. */
export function reactToCartOperation(state: State, action: CartOperationAction): void {
  const { type, payload, meta } = action;
  const { stale, unchanged, wasInDoubt } = meta;
  const [operation = '', status] = type.split('/');
  const isInBackground = operation === refreshCart.typePrefix;
  if (status === 'pending') {
    if (!isInBackground) markStarted(state, operation);
    return;
  }
  if (!isInBackground && !wasInDoubt) markEnded(state, operation);
  const isAfterFailure = getCart.fulfilled.match(action) && action.meta.arg?.afterFailure;
  if (status === 'fulfilled' && !stale && !isAfterFailure) state.errorCount = 0;
  if (status === 'fulfilled' && !stale && !unchanged) {
    storeCart(state, payload as CartModel);
    return;
  }
  // A line that couldn't be removed, or perhaps wasn't, is shown again.
  showLines(state);
  if (status === 'rejected' && !stale && !isInBackground) {
    keepFailure(state, operation, payload as HttpErrorResponseModel | undefined);
  }
}
