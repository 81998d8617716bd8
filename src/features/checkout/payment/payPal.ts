import { PAYMENT_REDIRECT_ORIGINS } from '@/core/config/environment';
import { watchShopper } from '@/core/store/session';
import type { AppDispatch } from '@/core/store/state';
import { clearAllToasts } from '@/core/toasts/slice';
import { getCart } from '@/features/cart/operations';
import { PayPalResultModel } from '@/features/orders/placing/api';
import { finalizePayPalPayment, initiatePayPalPayment } from '@/features/orders/placing/operations';
import { setPayPalOrderConfirmation } from '@/features/orders/slice';
import type { PaymentData, PaymentDetails, PaymentSheet } from '@/platform/payments';
import type { PaymentOutcome } from './outcome';

const CART_VERSION = 1;
const AUTHORISED = ['Authorised', 'Authorized'];
const ON_ITS_WAY = ['Pending', 'Received'];

/** The payment that waits for the shopper's return. It outlives the page, which may be built anew. */
interface PaymentSession {
  cartId: string;
  version: number;
  paymentData: string;
  originalConfig: object;
  hasLeft: () => boolean;
}

let session: PaymentSession | undefined;

export function forgetPayPalPayment(): void {
  session = undefined;
}

/** Only the payment services may be handed a payment: host, scheme and port must be theirs. */
export const isValidRedirectOrigin = (url: string): boolean =>
  URL.canParse(url) && PAYMENT_REDIRECT_ORIGINS.includes(new URL(url).origin);

interface RedirectAction {
  url?: string;
  method?: string;
  paymentMethodType?: string;
  paymentData?: string;
}

/** What the service answers to the start of a payment. */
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

const actionOf = ({ redirect, action }: Initiation): RedirectAction | undefined =>
  redirect?.action?.actualInstance ?? redirect?.action ?? action;

/** Has the sheet send the shopper on. */
function follow({ url = '', method, paymentMethodType }: RedirectAction, sheet: PaymentSheet) {
  sheet.handle({
    type: 'redirect',
    url,
    method: method || 'GET',
    paymentMethodType: paymentMethodType || 'paypal',
  });
}

const BAD_REDIRECT = 'Invalid PayPal redirect URL';

/** Begins a payment, which usually goes on at PayPal. */
export const initiatePayment =
  (cartId: string, paymentMethodData: PaymentData, sheet: PaymentSheet) =>
  async (dispatch: AppDispatch): Promise<PaymentOutcome> => {
    forgetPayPalPayment();
    dispatch(clearAllToasts());
    dispatch(setPayPalOrderConfirmation(null));
    const started = await dispatch(initiatePayPalPayment({ cartId, paymentMethodData }));
    const answer = (initiatePayPalPayment.fulfilled.match(started) ? started.payload : {}) as
      | Initiation
      | undefined;
    const action = actionOf(answer ?? {});

    if (!action?.url) {
      const code = answer?.resultCode ?? '';
      if (!AUTHORISED.includes(code)) {
        return { status: 'failed', reason: `Unexpected payment response: ${code || 'none'}` };
      }
      dispatch(setPayPalOrderConfirmation(PayPalResultModel(answer)));
      dispatch(getCart());
      return { status: 'placed' };
    }
    if (!isValidRedirectOrigin(action.url)) return { status: 'failed', reason: BAD_REDIRECT };

    session = {
      cartId,
      version: answer?.version ?? CART_VERSION,
      paymentData:
        action.paymentData ||
        answer?.paymentData ||
        answer?.redirect?.paymentResponse?.paymentData ||
        '',
      originalConfig: paymentMethodData,
      hasLeft: watchShopper(),
    };
    follow(action, sheet);
    return { status: 'waiting' };
  };

/** The shopper is back: the service says whether the order stands. */
export const handleAdditionalDetails =
  ({ details }: PaymentDetails, sheet: PaymentSheet) =>
  async (dispatch: AppDispatch): Promise<PaymentOutcome> => {
    const waiting = session;
    // A return that is told twice counts once.
    forgetPayPalPayment();
    if (!waiting || waiting.hasLeft()) {
      return { status: 'failed', reason: 'Payment session expired. Please try again.' };
    }
    const { cartId, version, paymentData, originalConfig } = waiting;
    const finished = await dispatch(
      finalizePayPalPayment({
        cartId,
        details: { details, paymentData },
        originalPaymentConfiguration: originalConfig,
        version,
      }),
    );
    if (!finalizePayPalPayment.fulfilled.match(finished)) return { status: 'failed' };

    const { payload: result } = finished;
    const { number, resultCode, action } = result;
    if (number || [...AUTHORISED, ...ON_ITS_WAY].includes(resultCode)) {
      dispatch(setPayPalOrderConfirmation(result));
      return { status: 'placed' };
    }
    if (resultCode === 'Cancelled') return { status: 'cancelled' };
    if (resultCode === 'Refused') {
      const reason = 'Payment was refused. Please try a different payment method.';
      return { status: 'failed', reason };
    }
    if (!action) {
      const reason = `Payment finalization failed: ${resultCode || 'Unknown error'}`;
      return { status: 'failed', reason };
    }
    const next = action as RedirectAction;
    if (next.url && !isValidRedirectOrigin(next.url)) {
      return { status: 'failed', reason: BAD_REDIRECT };
    }
    session = waiting;
    sheet.handle(action as Parameters<PaymentSheet['handle']>[0]);
    return { status: 'waiting' };
  };
