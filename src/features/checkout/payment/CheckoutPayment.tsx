import { createContext, type ReactNode, use, useRef } from 'react';
import { selectIsCvvValidationRequired } from '@/api/account/selectors';
import { useIsGuest } from '@/api/auth/selectors';
import { clearAllToasts, failureToast } from '@/core/messages/toasts';
import { selectHideCvcAdyenConfig } from '@/core/remote-config/selectors';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { getState } from '@/core/store/store';
import { selectCartAmountToApply } from '@/features/cart/payment/selectors';
import {
  type PaymentData,
  PaymentHost,
  type PaymentSheet,
  type PaymentSheetKind,
  usePaymentSheet,
} from '@/platform/services/payments';
import { useCheckout } from '../page/CheckoutContext';
import { selectMissingMessage } from '../page/missingMessage';
import { selectNotReadyForCheckoutCauses } from '../page/notReadyCauses';
import { changeSince, selectShownOrder } from '../preview/shownOrder';
import { getAdyenConfiguration, selectPaymentMethodsConfig } from './dropIn';
import { handleAdditionalDetails } from './payPal';
import { isPayPalPayment, processPayment } from './processPayment';
import { type PaymentCallbacks, usePaymentSteps } from './usePaymentSteps';

const CARD_MAY_BE_MISSING = ['PaymentMethodRequired', 'missing.payment'];

/** In milliseconds. A shopper who taps sooner can't have seen what has changed. */
const TIME_TO_SEE = 2_000;

const CheckoutPaymentContext = createContext({
  payWithGiftCards() {},
  openPaymentSheet(_start: () => void) {},
  tellChange(_change: string) {},
});

/**
 * Returns functions to pay with only the gift cards on the cart, to open the payment sheet, and to tell
 * the shopper what has changed in the order.
 */
export function useCheckoutPayment() {
  const { openPaymentSheet, ...others } = use(CheckoutPaymentContext);
  const { start } = usePaymentSheet();
  return {
    ...others,
    openPaymentSheet: (kind: PaymentSheetKind) => openPaymentSheet(() => start(kind)),
  };
}

interface CheckoutPaymentProps extends Pick<PaymentCallbacks, 'onPlaced' | 'onFailed'> {
  /** Called when the order isn't paid because it has changed. Opens the preview once more. */
  onChanged: () => void;
  children: ReactNode;
}

/**
 * Handles payments for the checkout page. A payment continues even if the page's contents change.
 */
export function CheckoutPayment({ onPlaced, onFailed, onChanged, children }: CheckoutPaymentProps) {
  const dispatch = useAppDispatch();
  const isGuest = useIsGuest();
  const amountToApply = useAppSelector(selectCartAmountToApply) ?? 0;
  const order = useAppSelector(selectShownOrder);
  const hideCvc = useAppSelector(selectHideCvcAdyenConfig);
  const isCvvValidationRequired = useAppSelector(selectIsCvvValidationRequired);
  const paymentMethods = useAppSelector(selectPaymentMethodsConfig);
  const { employeePurchaseAgreement, showedProp65Warning, setSubmitOrderAttempts } = useCheckout();

  /** The order as it was when the payment sheet opened. It may change behind the sheet. */
  const orderBeforeSheet = useRef(order);
  /** The last change that appeared in the preview, and when it first did. */
  const lastChange = useRef({ change: '', since: 0 });
  const { runStep, leaveSheet } = usePaymentSteps({
    onPlaced,
    onFailed,
    onChanged: showChange,
    onLeft: showChangeBehindSheet,
  });

  /** Call this when a change appears in the preview. It counts as seen after two seconds. */
  function tellChange(change: string, since = Date.now()) {
    lastChange.current = { change, since };
    dispatch(failureToast(change));
  }
  /** Calls `pay`. If the shopper can't have seen the last change yet, shows the order once more. */
  function payIfSeen(pay: () => void) {
    const { change, since } = lastChange.current;
    if (Date.now() - since < TIME_TO_SEE) showChange(change, since);
    else pay();
  }

  const agreements = { employeePurchaseAgreement, showedProp65Warning };
  const payWithGiftCards = () =>
    payIfSeen(() => {
      runStep(() => dispatch(processPayment({ shown: order, agreements })));
    });
  const openPaymentSheet = (start: () => void) =>
    payIfSeen(() => {
      orderBeforeSheet.current = order;
      start();
    });

  const findMissing = () =>
    selectNotReadyForCheckoutCauses(getState(), employeePurchaseAgreement).filter(
      (cause) => !CARD_MAY_BE_MISSING.includes(cause),
    );
  function tellMissing(causes: string[]) {
    setSubmitOrderAttempts(1);
    dispatch(failureToast(selectMissingMessage(getState(), causes)));
    onFailed();
  }

  /** After a change, the order may be incomplete, such as a shipment that has no address yet. */
  function showChange(change: string, since?: number) {
    // The new preview would cover the toast on the screen, and the notice would wait behind it.
    dispatch(clearAllToasts());
    const missing = findMissing();
    if (missing.length > 0) {
      tellMissing(missing);
      return;
    }
    tellChange(change, since);
    onChanged();
  }
  /** The payment sheet may have covered a change and its notice. */
  function showChangeBehindSheet() {
    const change = changeSince(orderBeforeSheet.current, selectShownOrder(getState()));
    if (change) showChange(change);
  }

  function pay(data: PaymentData, sheet: PaymentSheet) {
    const missing = findMissing();
    if (missing.length > 0) {
      sheet.hide(false);
      tellMissing(missing);
      return;
    }
    if (!isPayPalPayment(data)) sheet.hide(true);
    const payment = { data, shown: orderBeforeSheet.current, agreements };
    runStep(() => dispatch(processPayment(payment)), sheet);
  }

  return (
    <PaymentHost
      config={getAdyenConfiguration({
        isGuest,
        amountToApply,
        hideCvc,
        hideCvcStoredCard: !isCvvValidationRequired,
      })}
      onAdditionalDetails={(details, sheet) =>
        runStep(() => dispatch(handleAdditionalDetails(details)), sheet)
      }
      onClosed={leaveSheet}
      onSubmit={pay}
      paymentMethods={paymentMethods}
    >
      <CheckoutPaymentContext value={{ payWithGiftCards, openPaymentSheet, tellChange }}>
        {children}
      </CheckoutPaymentContext>
    </PaymentHost>
  );
}
