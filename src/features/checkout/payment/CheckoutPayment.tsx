import { createContext, type ReactNode, use, useRef } from 'react';
import { selectIsCvvValidationRequired } from '@/api/account/selectors';
import { useIsGuest } from '@/api/auth/selectors';
import { failureToast } from '@/core/messages/toasts';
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
import { selectShownOrder } from '../preview/shownOrder';
import { getAdyenConfiguration, selectPaymentMethodsConfig } from './dropIn';
import { handleAdditionalDetails } from './payPal';
import { isPayPalPayment, processPayment } from './processPayment';
import { type PaymentCallbacks, usePaymentSteps } from './usePaymentSteps';

const CARD_MAY_BE_MISSING = ['PaymentMethodRequired', 'missing.payment'];

const CheckoutPaymentContext = createContext({ payWithGiftCards() {}, noteOrder() {} });

/** Returns functions to pay with only the gift cards on the cart, or to open the payment sheet. */
export function useCheckoutPayment() {
  const { payWithGiftCards, noteOrder } = use(CheckoutPaymentContext);
  const { start } = usePaymentSheet();
  /** Remembers the order on the page. If it changes, the payment is refused. */
  const openPaymentSheet = (kind: PaymentSheetKind) => {
    noteOrder();
    start(kind);
  };
  return { payWithGiftCards, openPaymentSheet };
}

interface CheckoutPaymentProps extends Omit<PaymentCallbacks, 'onChanged'> {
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

  /** The order when the payment sheet was opened. It may change behind the sheet. */
  const orderBehindSheet = useRef(order);
  const { runStep, leaveSheet } = usePaymentSteps({ onPlaced, onFailed, onChanged: showChange });

  const agreements = { employeePurchaseAgreement, showedProp65Warning };
  const payWithGiftCards = () =>
    runStep(() => dispatch(processPayment({ shown: order, agreements })));
  const noteOrder = () => {
    orderBehindSheet.current = order;
  };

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
  function showChange(change: string) {
    const missing = findMissing();
    if (missing.length > 0) {
      tellMissing(missing);
      return;
    }
    dispatch(failureToast(change));
    onChanged();
  }

  function pay(data: PaymentData, sheet: PaymentSheet) {
    const missing = findMissing();
    if (missing.length > 0) {
      sheet.hide(false);
      tellMissing(missing);
      return;
    }
    if (!isPayPalPayment(data)) sheet.hide(true);
    const payment = { data, shown: orderBehindSheet.current, agreements };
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
      onError={(_, sheet) => leaveSheet(sheet)}
      onSubmit={pay}
      paymentMethods={paymentMethods}
    >
      <CheckoutPaymentContext value={{ payWithGiftCards, noteOrder }}>
        {children}
      </CheckoutPaymentContext>
    </PaymentHost>
  );
}
