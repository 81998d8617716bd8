/*
 * Shows the chosen amount, day and account, and sends the payment when the shopper submits it. The
 * form becomes a payment through `paymentOf`, `sendPayment` compares it with fresh account data
 * and may ask the shopper first, and then `makePayment` is dispatched. Errors come back through
 * the store, by card.
 */
import { useNavigation } from '@react-navigation/native';
import { getFormattedDate } from '@/core/dates/format';
import { successToast } from '@/core/messages/toasts';
import { useAppDispatch, useParametricSelector } from '@/core/store/hooks';
import { getCardAccountDetails } from '@/features/card/accounts/operations';
import { watchHands } from '@/ui/sheets/confirm';
import { makePayment } from '../operations';
import { selectMakeAPaymentError, selectPendingPaymentItems } from '../selectors';
import { billPaymentOf } from '../unseenOutcomes';
import { ChosenRow } from './ChosenRow';
import { amountText, paymentOf } from './form';
import { ALREADY_PAID, PAYMENT_IN_DOUBT } from './payOnce';
import { StepPage } from './StepPage';
import { sendPayment } from './sendPayment';
import { PaymentFlowScreens } from './steps';
import type { PaymentFlow } from './usePaymentFlow';
import { useReview } from './useReview';

export function PaymentReview({ flow }: { flow: PaymentFlow }) {
  const { cardId, formState } = flow;
  const dispatch = useAppDispatch();
  const { edit, callbacks, isPending } = useReview(flow);
  // Undefined while the amount, the day or the account is missing, which also disables Submit.
  const payment = paymentOf(cardId, formState);
  const navigation = useNavigation();
  const doubt = flow.isInDoubt ? PAYMENT_IN_DOUBT : undefined;
  // A stored error goes before the general doubt. ALREADY_PAID is shown below just when there is
  // neither.
  const error = useParametricSelector(selectMakeAPaymentError, cardId) ?? doubt;
  const hasPayment = useParametricSelector(selectPendingPaymentItems, cardId).length > 0;
  // Once this payment is made, the next step is open.
  const isPaidElsewhere = hasPayment && flow.screenNumber === PaymentFlowScreens.REVIEW_INFO;

  function submit() {
    if (!payment) return;
    // `unwrap` turns a failed load into a rejection, as `sendPayment` requires. Without it, old
    // data could pass as fresh.
    const load = () => dispatch(getCardAccountDetails(cardId)).unwrap();
    // `formIn` ignores the state because the choices live in the flow, not in the store.
    sendPayment(payment, { load, formIn: () => formState }, (request) => {
      // These can differ from the form. If $412.36 was chosen as the total balance and the balance
      // is now $120.50, the request holds 120.5. Storing it in the flow makes the later steps show
      // what is really sent.
      const { amount, effectiveDate } = request.payload;
      flow.choose({ amount, effectiveDate });
      // Taken before the payment is sent, so that it covers the whole wait for the answer.
      const mayBeSomeoneElse = watchHands();
      const onSuccess = () => {
        callbacks.onSuccess();
        if (navigation.isFocused() || mayBeSomeoneElse()) return;
        dispatch(successToast(`Your ${billPaymentOf(amount)} is scheduled.`));
      };
      // `onSuccess` has to come after the spread callbacks, or theirs would replace it. It calls
      // theirs first.
      dispatch(makePayment({ ...request, ...callbacks, onSuccess }));
    });
  }
  return (
    <StepPage
      buttonTitle="Submit"
      disabled={!payment || isPaidElsewhere}
      errorMessage={error ?? (isPaidElsewhere ? ALREADY_PAID : undefined)}
      isPending={isPending}
      onSubmit={submit}
      subtitle="Review and submit your payment."
      title="Review & Confirm"
    >
      <ChosenRow
        label="Amount:"
        onEdit={edit(PaymentFlowScreens.SELECT_AMOUNT)}
        value={amountText(formState)}
      />
      <ChosenRow
        label="Payment Date:"
        onEdit={edit(PaymentFlowScreens.SELECT_DATE)}
        value={getFormattedDate(formState.effectiveDate, 'MMMM DD')}
      />
      <ChosenRow
        label="Pay From:"
        onEdit={edit(PaymentFlowScreens.SELECT_PAYMENT_SOURCE)}
        value={formState.fundingAccount?.accountDescription}
      />
    </StepPage>
  );
}
