import { UIMessages } from '@/core/constants/messages';
import { watchShopper } from '@/core/store/session';
import type { AppDispatch, RootState } from '@/core/store/state';
import { selectEmailOptIn } from '@/features/cart/addresses/selectors';
import { getCartWithTaxes } from '@/features/cart/operations';
import { getCartId } from '@/features/cart/selectors';
import { selectCartOrderTotalNumber } from '@/features/cart/totals/selectors';
import { ORDER_IN_DOUBT } from '@/features/orders/placing/lostOrder';
import { submitOrder } from '@/features/orders/placing/operations';
import type { PaymentData } from '@/platform/payments';
import type { PaymentOutcome } from './outcome';
import { initiatePayment } from './payPal';
import { signifydSessionId } from './signifydSessionId';

/** What the shopper has ticked or read on the way. */
export interface Agreements {
  employeePurchaseAgreement: boolean;
  showedProp65Warning: boolean;
}

/** The service charges what the cart costs now, which need not be what the shopper has seen. */
const TOTAL_HAS_CHANGED = 'The total of your order has changed. Please look at it once more.';

/** Places the order, paid with what the sheet gives, or with gift cards alone. */
export const placeOrder =
  (paymentData: object, paymentType: string, agreements: Agreements) =>
  async (dispatch: AppDispatch, getState: () => RootState): Promise<PaymentOutcome> => {
    const state = getState();
    const cartId = getCartId(state);
    if (!cartId) return { status: 'failed' };
    const hasLeft = watchShopper();
    await dispatch(getCartWithTaxes({}));
    if (hasLeft()) return { status: 'failed', reason: UIMessages.GENERIC_ERROR };
    if (selectCartOrderTotalNumber(getState()) !== selectCartOrderTotalNumber(state)) {
      return { status: 'failed', reason: TOTAL_HAS_CHANGED };
    }
    const order = await dispatch(
      submitOrder({
        payload: {
          ...agreements,
          cartId,
          paymentData,
          paymentType,
          emailOptIn: selectEmailOptIn(state),
          sessionId: signifydSessionId(cartId),
        },
      }),
    );
    if (submitOrder.fulfilled.match(order)) return { status: 'placed' };
    // The page tells the error, but none that came under another session.
    const isUntold = submitOrder.rejected.match(order) && 'stale' in order.meta && order.meta.stale;
    return { status: 'failed', reason: isUntold ? ORDER_IN_DOUBT : undefined };
  };

export const isPayPalPayment = ({ paymentMethod }: PaymentData): boolean =>
  paymentMethod.type.toLowerCase() === 'paypal';

/** Goes on with what the shopper has confirmed in the sheet. */
export const processPayment =
  (paymentData: PaymentData, agreements: Agreements) =>
  (dispatch: AppDispatch, getState: () => RootState): Promise<PaymentOutcome> =>
    dispatch(
      isPayPalPayment(paymentData)
        ? initiatePayment(getCartId(getState()), paymentData)
        : placeOrder(paymentData, paymentData.paymentMethod.type, agreements),
    );
