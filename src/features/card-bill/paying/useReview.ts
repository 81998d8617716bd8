import { doubtIn } from '@/core/errors/reason';
import type { HttpErrorResponseModel } from '@/core/errors/requestError';
import { failureToast } from '@/core/messages/toasts';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { useWhileOpen } from '@/ui/screens/useWhileOpen';
import { selectIsSendingPayment } from '../selectors';
import type { PaymentFlow } from './usePaymentFlow';

/** The shared logic of both reviews: editing a choice, and what happens after sending. */
export function useReview({ afterReview, editStep, isAutoPay, updateScreenNumber }: PaymentFlow) {
  const dispatch = useAppDispatch();
  const whileOpen = useWhileOpen();
  const isPending = useAppSelector(selectIsSendingPayment);
  const fail = (error?: HttpErrorResponseModel) =>
    dispatch(failureToast(doubtIn(error) || 'Error submitting payment.'));
  return {
    isPending,
    // Choices can't be edited while they are being sent.
    edit: (step: number) => () => {
      if (!isPending) editStep(step);
    },
    callbacks: {
      onSuccess: () => updateScreenNumber(afterReview),
      // In the review of AutoPay nothing has been submitted yet, so there is no need to report an
      // error after the shopper has left.
      onError: isAutoPay ? whileOpen(fail) : fail,
    },
  };
}
