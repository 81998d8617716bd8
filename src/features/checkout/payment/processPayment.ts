import type { AppDispatch, RootState } from '@/core/store/state';
import { selectEmailOptIn } from '@/features/cart/addresses/selectors';
import { getCartId } from '@/features/cart/selectors';
import { submitOrder } from '@/features/orders/placing/operations';
import type { PaymentData, PaymentSheet } from '@/platform/payments';
import type { PaymentOutcome } from './outcome';
import { initiatePayment } from './payPal';
import { signifydSessionId } from './signifydSessionId';

/** What the shopper has ticked or read on the way. */
export interface Agreements {
  employeePurchaseAgreement: boolean;
  showedProp65Warning: boolean;
}

/** Places the order, paid with what the sheet gives, or with gift cards alone. */
export const placeOrder =
  (paymentData: object, paymentType: string, agreements: Agreements) =>
  async (dispatch: AppDispatch, getState: () => RootState): Promise<PaymentOutcome> => {
    const state = getState();
    const cartId = getCartId(state);
    if (!cartId) return { status: 'failed' };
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
    return { status: submitOrder.fulfilled.match(order) ? 'placed' : 'failed' };
  };

export const isPayPalPayment = ({ paymentMethod }: PaymentData): boolean =>
  paymentMethod.type.toLowerCase() === 'paypal';

/** Goes on with what the shopper has confirmed in the sheet. */
export const processPayment =
  (paymentData: PaymentData, sheet: PaymentSheet, agreements: Agreements) =>
  async (dispatch: AppDispatch, getState: () => RootState): Promise<PaymentOutcome> => {
    if (isPayPalPayment(paymentData)) {
      return dispatch(initiatePayment(getCartId(getState()), paymentData, sheet));
    }
    sheet.hide(true);
    return dispatch(placeOrder(paymentData, paymentData.paymentMethod.type, agreements));
  };
