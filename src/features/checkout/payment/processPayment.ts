import { clearAllToasts } from '@/core/messages/toasts';
import type { AppDispatch, RootState } from '@/core/store/state';
import { selectEmailOptIn } from '@/features/cart/addresses/selectors';
import { PaymentTypeEnum } from '@/features/cart/paymentTypes';
import { getCartId } from '@/features/cart/selectors';
import { submitOrder } from '@/features/orders/placing/operations';
import { selectOrderInDoubt } from '@/features/orders/placing/selectors';
import { noteOrder } from '@/features/orders/placing/unseenOrder';
import type { PaymentData } from '@/platform/services/payments';
import type { ShownOrder } from '../preview/shownOrder';
import { checkOrder } from './checkOrder';
import { failureOf, type PaymentOutcome } from './outcome';
import { initiatePayment } from './payPal';
import { signifydSessionId } from './signifydSessionId';

/** What the shopper has agreed to or read during checkout. */
interface Agreements {
  employeePurchaseAgreement: boolean;
  showedProp65Warning: boolean;
}

const placeOrder =
  (cartId: string, paymentData: object, paymentType: string, agreements: Agreements) =>
  async (dispatch: AppDispatch, getState: () => RootState): Promise<PaymentOutcome> => {
    const order = await dispatch(
      submitOrder({
        payload: {
          ...agreements,
          cartId,
          paymentData,
          paymentType,
          emailOptIn: selectEmailOptIn(getState()),
          sessionId: signifydSessionId(cartId),
        },
      }),
    );
    // The page shows the error.
    return submitOrder.rejected.match(order) ? failureOf(order.payload) : { status: 'placed' };
  };

export const isPayPalPayment = ({ paymentMethod }: PaymentData): boolean =>
  paymentMethod.type.toLowerCase() === 'paypal';

export interface Payment {
  /** The payment from the sheet; undefined if gift cards pay for everything. */
  data?: PaymentData;
  /** The order as it was on the screen when the shopper chose to pay. */
  shown: ShownOrder;
  agreements: Agreements;
}

/** Pays for the cart and places the order. For PayPal, the shopper is redirected first. */
export const processPayment =
  ({ data, shown, agreements }: Payment) =>
  async (dispatch: AppDispatch, getState: () => RootState): Promise<PaymentOutcome> => {
    // Remove the messages of the last attempt.
    dispatch(clearAllToasts());
    const cartId = getCartId(getState());
    if (!cartId) return { status: 'failed' };
    const doubt = selectOrderInDoubt(getState());
    if (doubt && !doubt.ordersAgain) return { status: 'in doubt' };
    const [refusal] = await Promise.all([dispatch(checkOrder(shown)), noteOrder()]);
    if (refusal) return refusal;
    if (!data) return dispatch(placeOrder(cartId, {}, PaymentTypeEnum.GIFTCARD, agreements));
    return dispatch(
      isPayPalPayment(data)
        ? initiatePayment(cartId, data, shown)
        : placeOrder(cartId, data, data.paymentMethod.type, agreements),
    );
  };
