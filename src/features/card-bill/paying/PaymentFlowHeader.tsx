import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { Keyboard } from '@/platform/keyboard';
import { PageHeader } from '@/ui/headers/PageHeader';
import { useHeaderBack } from '@/ui/headers/useHeaderBack';
import { ask } from '@/ui/sheets/confirm';
import { Colors } from '@/ui/theme/colors';
import { selectIsSendingPayment } from '../selectors';
import { clearBankPaymentErrors } from '../slice';
import type { PaymentFlow } from './usePaymentFlow';
import { useWaysOut } from './useWaysOut';

interface PaymentFlowHeaderProps {
  flow: PaymentFlow;
  title: string;
  /** Asked before the shopper leaves the flow. */
  question: string;
  whatIsLost: string;
  /** Leaving at this step loses nothing, so no question is asked. Neither is one in doubt. */
  lastStep: number;
}

/** The back button leads from a side step to its main step, and from there out of the flow. */
export function PaymentFlowHeader({
  flow,
  title,
  question,
  whatIsLost,
  lastStep,
}: PaymentFlowHeaderProps) {
  const dispatch = useAppDispatch();
  // The review of AutoPay only loads texts, so the shopper can leave while that is pending.
  const isAsking = flow.isAutoPay && flow.screenNumber === flow.steps.REVIEW_INFO;
  const isSending = useAppSelector(selectIsSendingPayment) && !isAsking;
  const leave = useHeaderBack({ onGoBackFunction: () => dispatch(clearBankPaymentErrors()) });
  const mainStep = flow.cancelled[flow.screenNumber];

  function goBack() {
    if (mainStep) {
      Keyboard.dismiss();
      flow.updateScreenNumber(mainStep);
    } else if (isSending) {
      return;
    } else if (flow.screenNumber === lastStep || flow.isInDoubt) {
      leave();
    } else {
      ask(question, whatIsLost, [{ text: 'Exit', onPress: leave }, { text: 'Stay Here' }]);
    }
  }
  useWaysOut(isSending, goBack);
  return (
    <PageHeader
      backIconVariant="close"
      backLabel="go back to previous screen"
      backText={mainStep ? 'Cancel' : undefined}
      backgroundColor={Colors.WHITE}
      onGoBackFunction={goBack}
      overrideBackFunction
      title={title}
    />
  );
}
