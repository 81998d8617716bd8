import { HttpStatusCodes } from '@/api/http/status';
import { UIMessages } from '@/core/constants/messages';
import { clearAllToasts } from '@/core/messages/toasts';
import { watchShopper } from '@/core/store/shopperChange';
import type { AppDispatch, RootState } from '@/core/store/state';
import { selectEmailOptIn } from '@/features/cart/addresses/selectors';
import { getCart, getCartWithTaxes } from '@/features/cart/operations';
import { selectCartAmountToApply } from '@/features/cart/payment/selectors';
import { PaymentTypeEnum } from '@/features/cart/paymentTypes';
import { getCartId, selectCartCount } from '@/features/cart/selectors';
import { selectCartOrderTotalNumber } from '@/features/cart/totals/selectors';
import { submitOrder } from '@/features/orders/placing/operations';
import { selectOrderInDoubt, selectOrdersInDoubt } from '@/features/orders/placing/selectors';
import type { PaymentData } from '@/platform/services/payments';
import { failureOf, type PaymentOutcome } from './outcome';
import { initiatePayment } from './payPal';
import { signifydSessionId } from './signifydSessionId';

/** What the shopper has agreed to or read during checkout. */
interface Agreements {
  employeePurchaseAgreement: boolean;
  showedProp65Warning: boolean;
}

/** The order's total and the amount left after gift cards, as a string to compare. */
export const selectPrice = (state: RootState): string =>
  `${selectCartOrderTotalNumber(state)}, ${selectCartAmountToApply(state)} left`;

/** The server charges the current total, which can differ from the one that was shown. */
const TOTAL_HAS_CHANGED = 'The total of your order has changed. Please look at it once more.';

export const TOTAL_IS_UNKNOWN = 'We could not get the total of your order. Please try again.';

const failed = (reason: string): PaymentOutcome => ({ status: 'failed', reason });

/** Without a message, because the page closes and says that the cart is empty. */
const CART_IS_EMPTY = failed('');

/** Returns the outcome if the cart can't be paid for at the price that was shown. */
const checkPrice =
  (shownPrice: string) =>
  async (dispatch: AppDispatch, getState: () => RootState): Promise<PaymentOutcome | undefined> => {
    const hasLeft = watchShopper();
    const read = await dispatch(getCartWithTaxes({}));
    if (hasLeft()) return failed(UIMessages.GENERIC_ERROR);
    if (getCartWithTaxes.rejected.match(read)) {
      const isGone = read.payload?.status === HttpStatusCodes.NOT_FOUND;
      if (!isGone) return failed(UIMessages.GENERIC_ERROR);
      // The shopper's own last order may have used this cart. The server detects that when the
      // order is placed again.
      if (selectOrderInDoubt(getState())) return undefined;
      // The cart was ordered on another device, and the shopper has a new one.
      const loaded = await dispatch(getCart());
      if (hasLeft() || getCart.rejected.match(loaded)) return failed(UIMessages.GENERIC_ERROR);
      return selectCartCount(getState()) ? failed(TOTAL_HAS_CHANGED) : CART_IS_EMPTY;
    }
    if (!selectCartCount(getState())) return CART_IS_EMPTY;
    if (selectCartAmountToApply(getState()) === undefined) return failed(TOTAL_IS_UNKNOWN);
    return selectPrice(getState()) === shownPrice ? undefined : failed(TOTAL_HAS_CHANGED);
  };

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
  /** The price that was shown, as returned by `selectPrice`. */
  shownPrice: string;
  agreements: Agreements;
}

/** Pays for the cart and places the order. For PayPal, the shopper is redirected first. */
export const processPayment =
  ({ data, shownPrice, agreements }: Payment) =>
  async (dispatch: AppDispatch, getState: () => RootState): Promise<PaymentOutcome> => {
    // Remove the messages of the last attempt.
    dispatch(clearAllToasts());
    const cartId = getCartId(getState());
    if (!cartId) return { status: 'failed' };
    const doubt = selectOrderInDoubt(getState());
    if (doubt && !doubt.ordersAgain) return { status: 'in doubt' };
    const refusal = await dispatch(checkPrice(shownPrice));
    // The last order was found in the meantime, and the app opens its confirmation.
    if (doubt && !selectOrdersInDoubt(getState()).includes(doubt)) return { status: 'cancelled' };
    if (refusal) return refusal;
    if (!data) return dispatch(placeOrder(cartId, {}, PaymentTypeEnum.GIFTCARD, agreements));
    return dispatch(
      isPayPalPayment(data)
        ? initiatePayment(cartId, data)
        : placeOrder(cartId, data, data.paymentMethod.type, agreements),
    );
  };
