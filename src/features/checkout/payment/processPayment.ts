import { HttpStatusCodes } from '@/api/http/status';
import { PaymentTypeEnum } from '@/core/constants/enums';
import { UIMessages } from '@/core/constants/messages';
import { watchShopper } from '@/core/store/session';
import type { AppDispatch, RootState } from '@/core/store/state';
import { clearAllToasts } from '@/core/toasts/slice';
import { selectEmailOptIn } from '@/features/cart/addresses/selectors';
import { getCart, getCartWithTaxes } from '@/features/cart/operations';
import { selectCartAmountToApply } from '@/features/cart/payment/selectors';
import { getCartId, selectCartCount } from '@/features/cart/selectors';
import { selectCartOrderTotalNumber } from '@/features/cart/totals/selectors';
import { submitOrder } from '@/features/orders/placing/operations';
import { selectOrderInDoubt, selectOrdersInDoubt } from '@/features/orders/placing/selectors';
import type { PaymentData } from '@/platform/payments';
import { failureOf, type PaymentOutcome } from './outcome';
import { initiatePayment } from './payPal';
import { signifydSessionId } from './signifydSessionId';

/** What the shopper has ticked or read on the way. */
interface Agreements {
  employeePurchaseAgreement: boolean;
  showedProp65Warning: boolean;
}

/** The order's total, and what of it gift cards leave: as one text, to be compared. */
export const selectPrice = (state: RootState): string =>
  `${selectCartOrderTotalNumber(state)}, ${selectCartAmountToApply(state)} left`;

/** The service charges what the cart costs now, which need not be what the shopper has seen. */
const TOTAL_HAS_CHANGED = 'The total of your order has changed. Please look at it once more.';

export const TOTAL_IS_UNKNOWN = 'We could not get the total of your order. Please try again.';

/**
 * Why the cart can't be paid for the price that was shown; nothing when it can. The text is empty for
 * an empty cart: the page leaves it, and says why.
 */
const checkPrice =
  (shownPrice: string) =>
  async (dispatch: AppDispatch, getState: () => RootState): Promise<string | undefined> => {
    const hasLeft = watchShopper();
    const read = await dispatch(getCartWithTaxes({}));
    if (hasLeft()) return UIMessages.GENERIC_ERROR;
    if (getCartWithTaxes.rejected.match(read)) {
      if (read.payload?.status !== HttpStatusCodes.NOT_FOUND) return UIMessages.GENERIC_ERROR;
      // The shopper's own last order may have taken the cart: placing it again tells.
      if (selectOrderInDoubt(getState())) return undefined;
      // Another device has ordered it, and the shopper has a new one.
      const loaded = await dispatch(getCart());
      if (hasLeft() || getCart.rejected.match(loaded)) return UIMessages.GENERIC_ERROR;
      return selectCartCount(getState()) ? TOTAL_HAS_CHANGED : '';
    }
    if (!selectCartCount(getState())) return '';
    if (selectCartAmountToApply(getState()) === undefined) return TOTAL_IS_UNKNOWN;
    return selectPrice(getState()) === shownPrice ? undefined : TOTAL_HAS_CHANGED;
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
    // The page tells the error.
    return submitOrder.rejected.match(order) ? failureOf(order.payload) : { status: 'placed' };
  };

export const isPayPalPayment = ({ paymentMethod }: PaymentData): boolean =>
  paymentMethod.type.toLowerCase() === 'paypal';

export interface Payment {
  /** What the shopper has confirmed in the sheet; nothing when gift cards pay for everything. */
  data?: PaymentData;
  /** What the shopper has seen. */
  shownPrice: string;
  agreements: Agreements;
}

/** Pays for the cart, and so orders it. PayPal first sends the shopper on. */
export const processPayment =
  ({ data, shownPrice, agreements }: Payment) =>
  async (dispatch: AppDispatch, getState: () => RootState): Promise<PaymentOutcome> => {
    // What came of the last try is no news any more.
    dispatch(clearAllToasts());
    const cartId = getCartId(getState());
    if (!cartId) return { status: 'failed' };
    const doubt = selectOrderInDoubt(getState());
    if (doubt && !doubt.ordersAgain) return { status: 'in doubt' };
    const reason = await dispatch(checkPrice(shownPrice));
    // The last order was found meanwhile, and the app opens its confirmation.
    if (doubt && !selectOrdersInDoubt(getState()).includes(doubt)) return { status: 'cancelled' };
    if (reason !== undefined) return { status: 'failed', reason };
    if (!data) return dispatch(placeOrder(cartId, {}, PaymentTypeEnum.GIFTCARD, agreements));
    return dispatch(
      isPayPalPayment(data)
        ? initiatePayment(cartId, data)
        : placeOrder(cartId, data, data.paymentMethod.type, agreements),
    );
  };
