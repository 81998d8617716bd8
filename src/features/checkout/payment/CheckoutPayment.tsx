import { createContext, type ReactNode, use, useRef } from 'react';
import { useIsGuest } from '@/api/auth/selectors';
import { PaymentTypeEnum } from '@/core/constants/enums';
import {
  selectHideCvcAdyenConfig,
  selectIsCvvValidationRequired,
} from '@/core/remote-config/selectors';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { addToast } from '@/core/toasts/slice';
import { selectCartAmountToApply } from '@/features/cart/payment/selectors';
import { clearCart } from '@/features/cart/slice';
import { PaymentHost, type PaymentSheet } from '@/platform/payments';
import { useCheckout } from '../page/CheckoutContext';
import { getAdyenConfiguration, selectPaymentMethodsConfig } from './dropIn';
import type { PaymentOutcome } from './outcome';
import { forgetPayPalPayment, handleAdditionalDetails } from './payPal';
import { placeOrder, processPayment } from './processPayment';

const CARD_MAY_BE_MISSING = ['PaymentMethodRequired', 'missing.payment'];

const GiftCardPayment = createContext(() => {});

/** Places an order that gift cards pay for. */
export const useGiftCardPayment = () => use(GiftCardPayment);

interface CheckoutPaymentProps {
  /** The order stands. */
  onPlaced: () => void;
  /** There is no order; why is told on the page. */
  onFailed: () => void;
  /** The shopper would pay for a cart that still lacks something. */
  onNotReady: () => void;
  children: ReactNode;
}

/** Takes the payment for the checkout page, whatever the page shows meanwhile. */
export function CheckoutPayment({
  onPlaced,
  onFailed,
  onNotReady,
  children,
}: CheckoutPaymentProps) {
  const dispatch = useAppDispatch();
  const isGuest = useIsGuest();
  const amountToApply = useAppSelector(selectCartAmountToApply);
  const hideCvc = useAppSelector(selectHideCvcAdyenConfig);
  const isCvvValidationRequired = useAppSelector(selectIsCvvValidationRequired);
  const paymentMethods = useAppSelector(selectPaymentMethodsConfig);
  const {
    employeePurchaseAgreement,
    showedProp65Warning,
    notReadyForCheckoutCauses,
    setIsPendingPlaceOrder,
  } = useCheckout();
  /** Two taps, or two returns, are one payment. */
  const isBusy = useRef(false);

  async function follow(step: () => Promise<PaymentOutcome>, sheet?: PaymentSheet) {
    if (isBusy.current) return;
    isBusy.current = true;
    setIsPendingPlaceOrder(true);
    const outcome = await step();
    isBusy.current = false;
    if (outcome.status === 'waiting') return;

    setIsPendingPlaceOrder(false);
    sheet?.hide(outcome.status === 'placed');
    if (outcome.status === 'placed') {
      dispatch(clearCart());
      onPlaced();
      return;
    }
    if (outcome.status === 'failed' && outcome.reason) {
      dispatch(addToast({ message: outcome.reason, icon: 'alert' }));
    }
    onFailed();
  }

  const agreements = { employeePurchaseAgreement, showedProp65Warning };
  const payWithGiftCards = () =>
    follow(() => dispatch(placeOrder({}, PaymentTypeEnum.GIFTCARD, agreements)));

  return (
    <PaymentHost
      config={getAdyenConfiguration({
        isGuest,
        amountToApply,
        hideCvc,
        hideCvcStoredCard: !isCvvValidationRequired,
      })}
      onAdditionalDetails={(details, sheet) =>
        follow(() => dispatch(handleAdditionalDetails(details, sheet)), sheet)
      }
      onError={(_, sheet) => {
        forgetPayPalPayment();
        setIsPendingPlaceOrder(false);
        sheet.hide(false);
      }}
      onSubmit={(paymentData, sheet) => {
        if (notReadyForCheckoutCauses.some((cause) => !CARD_MAY_BE_MISSING.includes(cause))) {
          sheet.hide(false);
          onNotReady();
          return;
        }
        follow(() => dispatch(processPayment(paymentData, sheet, agreements)), sheet);
      }}
      paymentMethods={paymentMethods}
    >
      <GiftCardPayment value={payWithGiftCards}>{children}</GiftCardPayment>
    </PaymentHost>
  );
}
