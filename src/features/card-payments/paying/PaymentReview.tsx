import { getFormattedDate } from '@/core/format/dates';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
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
  const { edit, ends, isPending } = useReview(flow);
  const payload = paymentOf(cardId, formState);
  return (
    <StepPage
      buttonTitle="Submit"
      disabled={!payload}
      errorMessage={useAppSelector(selectMakeAPaymentError)}
      isPending={isPending}
      onSubmit={() => payload && dispatch(makePayment({ payload, ...ends }))}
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
