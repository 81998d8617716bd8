import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { failureToast } from '@/core/toasts/slice';
import { selectIsSendingPayment } from '../selectors';
import type { PaymentFlow } from './usePaymentFlow';

/** What both reviews do with what was chosen: lead back to it, or send it and go on. */
export function useReview({ editStep, updateScreenNumber, afterReview }: PaymentFlow) {
  const dispatch = useAppDispatch();
  const isPending = useAppSelector(selectIsSendingPayment);
  return {
    isPending,
    // What is being sent stays as it was reviewed.
    edit: (step: number) => () => {
      if (!isPending) editStep(step);
    },
    ends: {
      onSuccess: () => updateScreenNumber(afterReview),
      onError: () => dispatch(failureToast('Error submitting payment.')),
    },
  };
}
