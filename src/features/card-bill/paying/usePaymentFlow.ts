import { useState } from 'react';
import { useParametricSelector } from '@/core/store/hooks';
import { useRead } from '@/core/store/useRead';
import { getCardAccountDetails } from '@/features/card/accounts/operations';
import { useRefreshWhenShown } from '@/ui/screens/useRefreshWhenShown';
import { selectPaymentIsInDoubt } from '../operations';
import { useScheduledPaymentReads } from '../scheduled/useScheduledPaymentReads';
import { selectAutomaticPaymentConfig } from '../selectors';
import type { PaymentFlowFormState } from './form';
import { ROUTES } from './steps';
import { useClearedErrors } from './useClearedErrors';

interface FlowOptions {
  cardId: string;
  route: keyof typeof ROUTES;
  firstStep?: number;
  /** The initial choices. */
  present?: PaymentFlowFormState;
}

/**
 * The state and actions that all steps of a flow share. The steps are rendered from the start, but
 * only one is shown.
 */
export function usePaymentFlow({ cardId, route, firstStep = 1, present = {} }: FlowOptions) {
  const [screenNumber, updateScreenNumber] = useState(firstStep);
  const [formState, setFormState] = useState(present);
  const [autoPay] = useState(useParametricSelector(selectAutomaticPaymentConfig, cardId));
  const [shouldReturn, setShouldReturn] = useState(false);
  const { steps, ...ways } = ROUTES[route];
  useClearedErrors();
  const scheduled = useScheduledPaymentReads(cardId);
  const isPaymentInDoubt = useParametricSelector(selectPaymentIsInDoubt, cardId);
  useRefreshWhenShown([useRead(getCardAccountDetails, cardId), ...scheduled]);
  return {
    ...ways,
    steps,
    cardId,
    /** The settings of AutoPay that the shopper has seen before. */
    autoPay,
    isAutoPay: route !== 'payment',
    /** What the shopper has submitted may still succeed. */
    isInDoubt: route === 'payment' ? isPaymentInDoubt : scheduled.some((read) => read.mayChange),
    isManageAutoPay: route === 'changedAutoPay',
    screenNumber,
    updateScreenNumber,
    /** A new object for each choice. Only the customer's own choices change it. */
    formState,
    choose: (choice: PaymentFlowFormState) => setFormState((latest) => ({ ...latest, ...choice })),
    /** Opens a step from the review. When it is done, it returns to the review. */
    editStep(step: number) {
      setShouldReturn(true);
      updateScreenNumber(step);
    },
    finishStep(next: number) {
      setShouldReturn(false);
      updateScreenNumber(shouldReturn ? steps.REVIEW_INFO : next);
    },
  };
}

export type PaymentFlow = ReturnType<typeof usePaymentFlow>;
