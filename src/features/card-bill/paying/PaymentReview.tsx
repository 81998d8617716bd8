import { getFormattedDate } from '@/core/dates/format';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import type { CardPayment } from '../api';
import { sendOnDay } from '../date/sendOnDay';
import { makePayment } from '../operations';
import { selectMakeAPaymentError } from '../selectors';
import { ChosenRow } from './ChosenRow';
import { amountText, paymentOf } from './form';
import { StepPage } from './StepPage';
import { PaymentFlowScreens } from './steps';
import type { PaymentFlow } from './usePaymentFlow';
import { useReview } from './useReview';

export function PaymentReview({ flow }: { flow: PaymentFlow }) {
  const { cardId, formState } = flow;
  const dispatch = useAppDispatch();
  const { edit, callbacks, isPending } = useReview(flow);
  const payment = paymentOf(cardId, formState);

  function submit(payload: CardPayment) {
    flow.choose({ effectiveDate: payload.effectiveDate });
    dispatch(makePayment({ payload, ...callbacks }));
  }
  return (
    <StepPage
      buttonTitle="Submit"
      disabled={!payment}
      errorMessage={useAppSelector(selectMakeAPaymentError)}
      isPending={isPending}
      onSubmit={() => payment && sendOnDay(payment, submit)}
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
