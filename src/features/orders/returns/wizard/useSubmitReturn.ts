/*
 * Connects the wizard's answers to the store operation that sends the return. The order number and
 * pieces come from the flow context, the email from the order's return items, and the pending and
 * error states from the store, for the page to show.
 */
import { useNavigation } from '@react-navigation/native';
import { ExchangesStackScreens } from '@/core/routes';
import { useAppDispatch, useAppSelector, useParametricSelector } from '@/core/store/hooks';
import { useWhileOpen } from '@/ui/screens/useWhileOpen';
import type { RefundMethod } from '../models';
import { submitReturns } from '../operations';
import { selectIsPendingReturnSubmit, selectReturnItems, selectReturnsError } from '../selectors';
import { useExchangesFlow } from './ExchangesFlowContext';
import { linesOf } from './flow';

/** `submit` sends the return, and then opens its confirmation. */
export function useSubmitReturn() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const whileOpen = useWhileOpen();
  const { flow, orderNumber } = useExchangesFlow();
  const email = useParametricSelector(selectReturnItems, orderNumber)?.billingEmail ?? '';
  const isPending = useAppSelector(selectIsPendingReturnSubmit);
  const error = useAppSelector(selectReturnsError);
  // Passed on as onSuccess instead of being called after dispatch, so a failed return doesn't lead
  // to the confirmation.
  const confirm = whileOpen(() =>
    navigation.navigate(ExchangesStackScreens.CONFIRMATION, { orderNumber }),
  );
  // The method is a parameter because a default gift card is never stored in the flow. linesOf
  // merges equal neighbours: two refunded pieces and one exchanged piece of an item are sent as
  // two lines, with quantities 2 and 1.
  const submit = (preferredRefundMethod: RefundMethod) =>
    dispatch(
      submitReturns({
        payload: { orderNumber, email, preferredRefundMethod, items: linesOf(flow) },
        onSuccess: confirm,
      }),
    );
  return { submit, isPending, error };
}
