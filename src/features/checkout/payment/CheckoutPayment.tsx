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
import { getAdyenConfiguration, selectPaymentMethodsConfig } from './dropIn';
import { handleAdditionalDetails } from './payPal';
import { isPayPalPayment, processPayment, selectPrice } from './processPayment';
import { type PaymentCallbacks, usePaymentSteps } from './usePaymentSteps';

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

interface CheckoutPaymentProps extends PaymentCallbacks {
  children: ReactNode;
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
    setSubmitOrderAttempts,
  } = useCheckout();

  /** The price when the payment sheet was opened. The sheet doesn't update it. */
  const priceInSheet = useRef(price);
  const { runStep, leaveSheet } = usePaymentSteps({ onPlaced, onFailed });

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
