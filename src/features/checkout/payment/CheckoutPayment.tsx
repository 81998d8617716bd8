import { usePreventRemove } from '@react-navigation/native';
import { createContext, type ReactNode, use, useRef, useState } from 'react';
import { selectIsCvvValidationRequired } from '@/api/account/selectors';
import { useIsGuest } from '@/api/auth/selectors';
import { UIMessages } from '@/core/constants/messages';
import { failureToast } from '@/core/messages/toasts';
import { selectHideCvcAdyenConfig } from '@/core/remote-config/selectors';
import { logNonFatal } from '@/core/reports/crashLogger';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { watchShopper } from '@/core/store/shopperChange';
import { getState } from '@/core/store/store';
import { selectCartAmountToApply } from '@/features/cart/payment/selectors';
import { clearPlacingErrors, endCheckout } from '@/features/orders/placing/operations';
import { setPayPalOrderConfirmation } from '@/features/orders/slice';
import {
  type PaymentData,
  PaymentHost,
  type PaymentSheet,
  type PaymentSheetKind,
  usePaymentSheet,
} from '@/platform/services/payments';
import { useCheckout } from '../page/CheckoutContext';
import { selectMissingMessage } from '../page/missingMessage';
import { getAdyenConfiguration, selectPaymentMethodsConfig } from './dropIn';
import { outcomeForNextShopper, type PaymentOutcome } from './outcome';
import { forgetPayPalPayment, handleAdditionalDetails } from './payPal';
import { isPayPalPayment, processPayment, selectPrice } from './processPayment';

const CARD_MAY_BE_MISSING = ['PaymentMethodRequired', 'missing.payment'];

const CheckoutPaymentContext = createContext({ payWithGiftCards() {}, notePrice() {} });

/** Returns functions to pay with only the gift cards on the cart, or to open the payment sheet. */
export function useCheckoutPayment() {
  const { payWithGiftCards, notePrice } = use(CheckoutPaymentContext);
  const { start } = usePaymentSheet();
  /** Remembers the price on the page. If it changes, the payment is refused. */
  const openPaymentSheet = (kind: PaymentSheetKind) => {
    notePrice();
    start(kind);
  };
  return { payWithGiftCards, openPaymentSheet };
}

interface CheckoutPaymentProps {
  /** Called when the order has been placed. */
  onPlaced: () => void;
  /** Called when no order was placed. The page shows the reason. */
  onFailed: () => void;
  children: ReactNode;
}

type Step = () => Promise<PaymentOutcome>;

/** An unexpected exception must not leave the page busy forever. */
async function outcomeOf(step: Step): Promise<PaymentOutcome> {
  try {
    return await step();
  } catch (fault) {
    logNonFatal(fault, 'CheckoutPayment');
    return { status: 'failed', reason: UIMessages.GENERIC_ERROR };
  }
}

/**
 * Handles payments for the checkout page. A payment continues even if the page's contents change.
 */
export function CheckoutPayment({ onPlaced, onFailed, children }: CheckoutPaymentProps) {
  const dispatch = useAppDispatch();
  const isGuest = useIsGuest();
  const amountToApply = useAppSelector(selectCartAmountToApply) ?? 0;
  const price = useAppSelector(selectPrice);
  const hideCvc = useAppSelector(selectHideCvcAdyenConfig);
  const isCvvValidationRequired = useAppSelector(selectIsCvvValidationRequired);
  const paymentMethods = useAppSelector(selectPaymentMethodsConfig);
  const {
    employeePurchaseAgreement,
    showedProp65Warning,
    notReadyForCheckoutCauses,
    setIsPendingPlaceOrder,
    setSubmitOrderAttempts,
  } = useCheckout();

  /** Prevents a second payment while one is in progress, for example after a double tap. */
  const running = useRef<{ isSheetClosed: boolean }>(null);
  const [isRunning, setIsRunning] = useState(false);
  /** The price when the payment sheet was opened. The sheet doesn't update it. */
  const priceInSheet = useRef(price);
  // The shopper can't leave before the outcome of the order is known.
  usePreventRemove(isRunning, () => {});

  async function runStep(step: Step, sheet?: PaymentSheet) {
    if (running.current) return;
    const run = { isSheetClosed: false };
    running.current = run;
    setIsRunning(true);
    setIsPendingPlaceOrder(true);
    const hasLeft = watchShopper();
    const known = await outcomeOf(step);
    const outcome = hasLeft() ? outcomeForNextShopper(known) : known;
    running.current = null;
    setIsRunning(false);

    if (outcome.status === 'redirected' && !run.isSheetClosed) {
      sheet?.handle(outcome.action);
      return;
    }
    forgetPayPalPayment();
    setIsPendingPlaceOrder(false);
    sheet?.hide(outcome.status === 'placed');
    if (outcome.status === 'placed') {
      if (outcome.order) dispatch(setPayPalOrderConfirmation(outcome.order));
      dispatch(endCheckout);
      onPlaced();
      return;
    }
    if (outcome.status === 'in doubt') dispatch(clearPlacingErrors);
    if (outcome.status === 'failed' && outcome.reason) {
      dispatch(failureToast(outcome.reason));
    }
    onFailed();
  }

  const agreements = { employeePurchaseAgreement, showedProp65Warning };
  const payWithGiftCards = () =>
    runStep(() => dispatch(processPayment({ shownPrice: price, agreements })));
  const notePrice = () => {
    priceInSheet.current = price;
  };

  function pay(data: PaymentData, sheet: PaymentSheet) {
    const missing = notReadyForCheckoutCauses.filter(
      (cause) => !CARD_MAY_BE_MISSING.includes(cause),
    );
    if (missing.length > 0) {
      sheet.hide(false);
      setSubmitOrderAttempts(1);
      dispatch(failureToast(selectMissingMessage(getState(), missing)));
      onFailed();
      return;
    }
    if (!isPayPalPayment(data)) sheet.hide(true);
    const payment = { data, shownPrice: priceInSheet.current, agreements };
    runStep(() => dispatch(processPayment(payment)), sheet);
  }

  /** Called when the shopper closes the sheet or it fails. A payment in progress continues. */
  function leaveSheet(sheet: Pick<PaymentSheet, 'hide'>) {
    sheet.hide(false);
    if (running.current) {
      running.current.isSheetClosed = true;
      return;
    }
    forgetPayPalPayment();
    setIsPendingPlaceOrder(false);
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
      onError={(_, sheet) => leaveSheet(sheet)}
      onSubmit={pay}
      paymentMethods={paymentMethods}
    >
      <CheckoutPaymentContext value={{ payWithGiftCards, notePrice }}>
        {children}
      </CheckoutPaymentContext>
    </PaymentHost>
  );
}
