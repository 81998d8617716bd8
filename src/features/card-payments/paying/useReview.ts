import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { failureToast } from '@/core/toasts/slice';
import { useWhileOpen } from '@/ui/screens/useWhileOpen';
import { selectIsSendingPayment } from '../selectors';
import type { PaymentFlow } from './usePaymentFlow';

/** What both reviews do with what was chosen: lead back to it, or send it and go on. */
export function useReview({ afterReview, editStep, isAutoPay, updateScreenNumber }: PaymentFlow) {
  const dispatch = useAppDispatch();
  const whileOpen = useWhileOpen();
  const isPending = useAppSelector(selectIsSendingPayment);
  const fail = () => dispatch(failureToast('Error submitting payment.'));
  return {
    isPending,
    // What is being sent stays as it was reviewed.
    edit: (step: number) => () => {
      if (!isPending) editStep(step);
    },
    ends: {
      onSuccess: () => updateScreenNumber(afterReview),
      // Whoever has left the review of AutoPay has submitted nothing.
      onError: isAutoPay ? whileOpen(fail) : fail,
    },
  };
}
