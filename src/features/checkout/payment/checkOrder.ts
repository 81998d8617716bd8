import { HttpStatusCodes } from '@/api/http/status';
import { UIMessages } from '@/core/constants/messages';
import { watchShopper } from '@/core/store/shopperChange';
import type { AppDispatch, RootState } from '@/core/store/state';
import { watchTap } from '@/core/watchTap';
import { getCart, getCartWithTaxes } from '@/features/cart/operations';
import { selectCartAmountToApply } from '@/features/cart/payment/selectors';
import { selectCartCount } from '@/features/cart/selectors';
import { selectOrderInDoubt, selectOrdersInDoubt } from '@/features/orders/placing/selectors';
import { changeSince, type ShownOrder, selectShownOrder } from '../preview/shownOrder';
import { type PaymentOutcome, SESSION_ENDED } from './outcome';

export const TOTAL_IS_UNKNOWN = 'We could not get the total of your order. Please try again.';
const TOOK_TOO_LONG =
  'Your order wasn’t placed, because it took too long to check it. Please try again.';

const failed = (reason: string): PaymentOutcome => ({ status: 'failed', reason });

/** Without a message, because the page closes and says that the cart is empty. */
const CART_IS_EMPTY = failed('');

type Read = Awaited<ReturnType<ReturnType<typeof getCartWithTaxes>>>;

const isGone = (read: Read): boolean =>
  getCartWithTaxes.rejected.match(read) && read.payload?.status === HttpStatusCodes.NOT_FOUND;

/**
 * Loads the order with its final total. Loads the new cart if the old one was ordered on another
 * device, or if the session has ended in the meantime.
 */
export async function readOrder(dispatch: AppDispatch): Promise<Read> {
  const hasLeft = watchShopper();
  const read = await dispatch(getCartWithTaxes({}));
  if (!isGone(read) && !hasLeft()) return read;
  await dispatch(getCart());
  return dispatch(getCartWithTaxes({}));
}

const compareWith =
  (shown: ShownOrder) =>
  async (dispatch: AppDispatch, getState: () => RootState): Promise<PaymentOutcome | undefined> => {
    const hasLeft = watchShopper();
    const isInDoubt = selectOrderInDoubt(getState()) !== null;
    const read = await dispatch(isInDoubt ? getCartWithTaxes({}) : readOrder);
    // The shopper's own last order may have used this cart. The server detects that when the order
    // is placed again.
    if (isInDoubt && isGone(read)) return undefined;
    if (hasLeft()) return failed(SESSION_ENDED);
    if (getCartWithTaxes.rejected.match(read)) return failed(UIMessages.GENERIC_ERROR);
    if (!selectCartCount(getState())) return CART_IS_EMPTY;
    if (selectCartAmountToApply(getState()) === undefined) return failed(TOTAL_IS_UNKNOWN);
    const change = changeSince(shown, selectShownOrder(getState()));
    return change ? { status: 'changed', change } : undefined;
  };

/**
 * Reads the order again before it is paid, because the server places it as it is now. Returns the
 * outcome of the payment if the order isn't the one that was shown.
 */
export const checkOrder =
  (shown: ShownOrder) =>
  async (dispatch: AppDispatch, getState: () => RootState): Promise<PaymentOutcome | undefined> => {
    const doubt = selectOrderInDoubt(getState());
    const isTooLate = watchTap();
    const hasLeft = watchShopper();
    const refusal = await dispatch(compareWith(shown));
    // The session has ended, but the last order may still have been placed.
    if (doubt && hasLeft()) return { status: 'in doubt' };
    // The last order was found in the meantime, and the app opens its confirmation.
    const isFound = doubt && !selectOrdersInDoubt(getState()).includes(doubt);
    if (isFound) return { status: 'cancelled' };
    return refusal ?? (isTooLate() ? failed(TOOK_TOO_LONG) : undefined);
  };
