/*
 * Shows the chosen amount and account together with the AutoPay terms, and asks the bank to verify
 * them once the customer accepts. Nothing is changed at the bank yet: the answer only brings the
 * texts for the next step. The request is built anew at each render from the flow's form and the
 * checkbox, and `useReview` provides the callbacks and the edit links.
 */
import { useState } from 'react';
import { useAppDispatch, useParametricSelector } from '@/core/store/hooks';
import { Checkbox } from '@/ui/inputs/Checkbox';
import { manageAutoPayVerify, setUpAutoPayVerify } from '../autoPayOperations';
import { ChosenRow } from '../paying/ChosenRow';
import { amountText, autoPayOf } from '../paying/form';
import { StepPage } from '../paying/StepPage';
import type { PaymentFlow } from '../paying/usePaymentFlow';
import { useReview } from '../paying/useReview';
import { selectAutoPaymentError } from '../selectors';
import { AutoPayTermsParagraph } from './AutoPayTermsParagraph';

export function AutoPayReview({ flow }: { flow: PaymentFlow }) {
  const { cardId, choose, formState, isManageAutoPay, steps } = flow;
  const dispatch = useAppDispatch();
  const { edit, callbacks, isPending } = useReview(flow);
  // Starts unticked whenever this component is mounted, whatever the form says.
  const [acceptedTerms, setAcceptedTerms] = useState(false);
  // The checkbox overrides the value in the form. If the form is incomplete there may be no
  // payload, and then Continue stays disabled.
  const payload = autoPayOf(cardId, { ...formState, acceptedTerms });

  function submit() {
    if (!payload) return;
    // Keeps the acceptance in the form for the later submission. The payload below doesn't depend
    // on this call, because it already contains the same value.
    choose({ acceptedTerms });
    // Setting up and changing AutoPay are separate operations, but they take the same payload and
    // callbacks.
    const verify = isManageAutoPay ? manageAutoPayVerify : setUpAutoPayVerify;
    dispatch(verify({ payload, ...callbacks }));
  }
  return (
    <StepPage
      aboveButton={
        <Checkbox
          label="I have read and accept the AutoPay Terms and Conditions"
          onChange={setAcceptedTerms}
          value={acceptedTerms}
        />
      }
      buttonTitle="Continue"
      disabled={!payload || !acceptedTerms}
      errorMessage={useParametricSelector(selectAutoPaymentError, cardId)}
      isPending={isPending}
      onSubmit={submit}
      subtitle={'Review your automatic payments. \nThis will apply on your next billing cycle.'}
      title={'Review &\nAccept Terms'}
    >
      <ChosenRow
        label="Payment Amount:"
        onEdit={edit(steps.SELECT_AMOUNT)}
        value={amountText(formState)}
      />
      <ChosenRow
        label="Pay From:"
        onEdit={edit(steps.SELECT_PAYMENT_SOURCE)}
        value={formState.fundingAccount?.accountDescription}
      />
      <AutoPayTermsParagraph />
    </StepPage>
  );
}
