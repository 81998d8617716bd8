import { usePreventRemove } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { UIMessages } from '@/core/constants/messages';
import { failureToast } from '@/core/messages/toasts';
import { logNonFatal } from '@/core/reports/crashLogger';
import { useAppDispatch } from '@/core/store/hooks';
import { watchShopper } from '@/core/store/shopperChange';
import { clearPlacingErrors, endCheckout } from '@/features/orders/placing/operations';
import { ownDoubts } from '@/features/orders/placing/ordersInDoubt';
import { endOrderNote } from '@/features/orders/placing/unseenOrder';
import { setPayPalOrderConfirmation } from '@/features/orders/slice';
import { SystemAlert } from '@/platform/alerts';
import type { PaymentSheet } from '@/platform/services/payments';
import { useCheckout } from '../page/CheckoutContext';
import { outcomeForNextShopper, type PaymentOutcome } from './outcome';
import { forgetPayPalPayment } from './payPal';

export interface PaymentCallbacks {
  /** Called when the order has been placed. */
  onPlaced: () => void;
  /** Called when no order was placed. The page shows the reason. */
  onFailed: () => void;
  /** Called when no order was placed because it has changed. `change` says so. */
  onChanged: (change: string) => void;
  /** Called when the shopper has closed the payment sheet without paying. */
  onLeft: () => void;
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

const tellUnpaid = () =>
  SystemAlert.show(
    'Payment not completed',
    'Your order wasn’t placed, and nothing was charged. You can order again from your cart.',
  );

/** Runs the steps of a payment, one at a time, and handles their outcomes. */
export function usePaymentSteps({ onPlaced, onFailed, onChanged, onLeft }: PaymentCallbacks) {
  const dispatch = useAppDispatch();
  const { setIsPendingPlaceOrder } = useCheckout();
  /** Prevents a second payment while one is in progress, for example after a double tap. */
  const running = useRef<{ isSheetClosed: boolean }>(null);
  const [isRunning, setIsRunning] = useState(false);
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
    endOrderNote();
    sheet?.hide(outcome.status === 'placed');
    if (outcome.status === 'placed') {
      if (outcome.order) dispatch(setPayPalOrderConfirmation(outcome.order));
      dispatch(endCheckout);
      onPlaced();
      return;
    }
    if (outcome.status === 'changed') {
      onChanged(outcome.change);
      return;
    }
    if (outcome.status === 'in doubt') dispatch(clearPlacingErrors);
    if (outcome.status === 'failed' && outcome.reason) {
      dispatch(failureToast(outcome.reason));
    }
    onFailed();
  }

  /** Called when the sheet closes without having paid. A payment in progress continues. */
  function leaveSheet(isCancelled: boolean) {
    if (running.current) {
      running.current.isSheetClosed = true;
      return;
    }
    if (forgetPayPalPayment()) {
      // The shopper may have approved the payment on PayPal's page, and expect an order. If another order
      // is in doubt, the app has its own message for that.
      if (!isCancelled && ownDoubts().length === 0) tellUnpaid();
      endOrderNote();
    }
    setIsPendingPlaceOrder(false);
    onLeft();
  }

  return { runStep, leaveSheet };
}
