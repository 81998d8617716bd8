import { PAYMENT_REDIRECT_ORIGINS } from '@/core/config/environment';
import { watchShopper } from '@/core/store/shopperChange';
import type { AppDispatch, RootState } from '@/core/store/state';
import {
  finalizePayPalPayment,
  initiatePayPalPayment,
  reloadAfterOrder,
} from '@/features/orders/placing/operations';
import {
  isAuthorised,
  isPaid,
  isPending,
  PaymentResult,
} from '@/features/orders/placing/paymentResult';
import { setPayPalOrderConfirmation } from '@/features/orders/slice';
import type { PaymentAction, PaymentData, PaymentDetails } from '@/platform/services/payments';
import type { ShownOrder } from '../preview/shownOrder';
import { checkOrder } from './checkOrder';
import { failureOf, type PaymentOutcome } from './outcome';

const CART_VERSION = 1;

/**
 * The payment in progress at PayPal. It isn't part of the page's state, because the page may be
 * recreated before the shopper returns.
 */
interface PaymentSession {
  cartId: string;
  version: number;
  paymentData: string;
  originalConfig: object;
  /** The order as the shopper saw it. */
  shown: ShownOrder;
  hasLeft: () => boolean;
}

let session: PaymentSession | undefined;

/** Returns whether a payment was in progress. PayPal charges nothing until the app finalizes it. */
export function forgetPayPalPayment(): boolean {
  const wasPaying = session !== undefined;
  session = undefined;
  return wasPaying;
}

/**
 * Payments may only be passed on to the known payment services. Scheme, host and port must match.
 */
export const isValidRedirectOrigin = (url: string): boolean =>
  URL.canParse(url) && PAYMENT_REDIRECT_ORIGINS.includes(new URL(url).origin);

const failed = (reason?: string): PaymentOutcome => ({ status: 'failed', reason });

const EXPIRED = failed('Payment session expired. Please try again.');

/** Opens the address if it belongs to a payment service. */
function redirect(action: PaymentAction): PaymentOutcome {
  if (!action.url || isValidRedirectOrigin(action.url)) return { status: 'redirected', action };
  forgetPayPalPayment();
  return failed('Invalid PayPal redirect URL');
}

type RedirectAction = Partial<PaymentAction> & { paymentData?: string };

/** The response to the start of a payment. */
interface Initiation {
  resultCode?: string;
  paymentData?: string;
  version?: number;
  action?: RedirectAction;
  redirect?: {
    action?: RedirectAction & { actualInstance?: RedirectAction };
    paymentResponse?: { paymentData?: string };
  };
}

/** Starts a payment, which usually continues on PayPal's page. */
export const initiatePayment =
  (cartId: string, paymentMethodData: PaymentData, shown: ShownOrder) =>
  async (dispatch: AppDispatch, getState: () => RootState): Promise<PaymentOutcome> => {
    forgetPayPalPayment();
    dispatch(setPayPalOrderConfirmation(null));
    const { cartDetails: ordered } = getState().cart;
    const hasLeft = watchShopper();
    const started = await dispatch(initiatePayPalPayment({ cartId, paymentMethodData }));
    if (initiatePayPalPayment.rejected.match(started)) {
      const { payload: error } = started;
      return failureOf(error, error?.messageFromData || 'Unexpected payment response: Error');
    }
    const answer = started.payload as Initiation;
    const action =
      answer.redirect?.action?.actualInstance ?? answer.redirect?.action ?? answer.action;

    if (!action?.url) {
      if (!isAuthorised(answer.resultCode)) {
        return failed(`Unexpected payment response: ${answer.resultCode}`);
      }
      dispatch(reloadAfterOrder(ordered));
      return { status: 'placed', order: PaymentResult(answer) };
    }
    session = {
      cartId,
      version: answer.version ?? CART_VERSION,
      paymentData:
        action.paymentData ||
        answer.paymentData ||
        answer.redirect?.paymentResponse?.paymentData ||
        '',
      originalConfig: paymentMethodData,
      shown,
      hasLeft,
    };
    return redirect({
      type: 'redirect',
      url: action.url,
      method: action.method || 'GET',
      paymentMethodType: action.paymentMethodType || 'paypal',
    });
  };

/** Called when the shopper returns from PayPal. Asks the server whether the order was placed. */
export const handleAdditionalDetails =
  ({ details }: PaymentDetails) =>
  async (dispatch: AppDispatch): Promise<PaymentOutcome> => {
    const waiting = session;
    // Ignore a repeated return.
    session = undefined;
    if (!waiting) return EXPIRED;

    // The order may have been changed elsewhere while the shopper was at PayPal.
    const refusal = waiting.hasLeft() ? EXPIRED : await dispatch(checkOrder(waiting.shown));
    if (refusal) return refusal;

    const { cartId, version, paymentData, originalConfig } = waiting;
    const finished = await dispatch(
      finalizePayPalPayment({
        cartId,
        details: { details, paymentData },
        originalPaymentConfiguration: originalConfig,
        version,
      }),
    );
    if (finalizePayPalPayment.rejected.match(finished)) return failureOf(finished.payload);

    const { payload: result } = finished;
    if (isPaid(result)) return { status: 'placed', order: result };
    if (isPending(result)) return { status: 'placed' };
    if (result.resultCode === 'Cancelled') return { status: 'cancelled' };
    if (result.resultCode === 'Refused') {
      return failed('Payment was refused. Please try a different payment method.');
    }
    if (!result.action) {
      return failed(`Payment finalization failed: ${result.resultCode || 'Unknown error'}`);
    }
    session = waiting;
    return redirect(result.action as PaymentAction);
  };
