import { useState } from 'react';
import { getFormattedDate } from '@/core/format/dates';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { failureToast } from '@/core/toasts/slice';
import { Checkbox } from '@/ui/inputs/Checkbox';
import { AutoPayTermsParagraph } from '../auto-pay/AutoPayTermsParagraph';
import { manageAutoPayVerify, setUpAutoPayVerify } from '../autoPayOperations';
import { makePayment } from '../operations';
import {
  selectAutoPaymentError,
  selectIsSendingPayment,
  selectMakeAPaymentError,
} from '../selectors';
import { ChosenRow } from './ChosenRow';
import { amountText, autoPayOf, paymentOf } from './form';
import { StepPage } from './StepPage';
import { PaymentFlowScreens } from './steps';
import type { PaymentFlow } from './usePaymentFlow';

/** Shows once more what was chosen, and sends it. */
export function ReviewPaymentInfoCarouselView({ flow }: { flow: PaymentFlow }) {
  const { cardId, formState, isAutoPay, isManageAutoPay, steps } = flow;
  const dispatch = useAppDispatch();
  const isPending = useAppSelector(selectIsSendingPayment);
  const errorMessage = useAppSelector(isAutoPay ? selectAutoPaymentError : selectMakeAPaymentError);
  const [acceptedTerms, setAcceptedTerms] = useState(false);
  const payment = paymentOf(cardId, formState);
  const autoPay = autoPayOf(cardId, { ...formState, acceptedTerms });
  const onError = () => dispatch(failureToast('Error submitting payment.'));

  const onSuccess = () => flow.updateScreenNumber(flow.afterReview);

  function pay() {
    if (!payment) return;
    dispatch(makePayment({ payload: payment, onSuccess, onError }));
  }
  function verify() {
    if (!autoPay) return;
    flow.choose({ acceptedTerms });
    const operation = isManageAutoPay ? manageAutoPayVerify : setUpAutoPayVerify;
    dispatch(operation({ payload: autoPay, onSuccess, onError }));
  }

  const rows = (
    <>
      <ChosenRow
        label={isAutoPay ? 'Payment Amount:' : 'Amount:'}
        onEdit={() => flow.editStep(steps.SELECT_AMOUNT)}
        value={amountText(formState)}
      />
      {!isAutoPay && (
        <ChosenRow
          label="Payment Date:"
          onEdit={() => flow.editStep(PaymentFlowScreens.SELECT_DATE)}
          value={getFormattedDate(formState.effectiveDate, 'MMMM DD')}
        />
      )}
      <ChosenRow
        label="Pay From:"
        onEdit={() => flow.editStep(steps.SELECT_PAYMENT_SOURCE)}
        value={formState.fundingAccount?.accountDescription}
      />
    </>
  );
  if (!isAutoPay) {
    return (
      <StepPage
        buttonTitle="Submit"
        disabled={!payment}
        errorMessage={errorMessage}
        isPending={isPending}
        onSubmit={pay}
        subtitle="Review and submit your payment."
        title="Review & Confirm"
      >
        {rows}
      </StepPage>
    );
  }
  return (
    <StepPage
      buttonTitle="Continue"
      disabled={!autoPay || !acceptedTerms}
      errorMessage={errorMessage}
      aboveButton={
        <Checkbox
          label="I have read and accept the AutoPay Terms and Conditions"
          onChange={setAcceptedTerms}
          value={acceptedTerms}
        />
      }
      isPending={isPending}
      onSubmit={verify}
      subtitle={'Review your automatic payments. \nThis will apply on your next billing cycle.'}
      title={'Review &\nAccept Terms'}
    >
      {rows}
      <AutoPayTermsParagraph />
    </StepPage>
  );
}
