import { useState } from 'react';
import type { PaymentFlowFormState } from './form';
import { ROUTES } from './steps';
import { useClearedErrors } from './useClearedErrors';

interface FlowOptions {
  cardId: string;
  route: keyof typeof ROUTES;
  firstStep?: number;
  /** What is set at the beginning. */
  present?: PaymentFlowFormState;
}

/** What the steps of a flow share. All of them are there from the beginning, and one is shown. */
export function usePaymentFlow({ cardId, route, firstStep = 1, present = {} }: FlowOptions) {
  const [screenNumber, updateScreenNumber] = useState(firstStep);
  const [formState, setFormState] = useState(present);
  const [shouldReturn, setShouldReturn] = useState(false);
  const { steps, ...ways } = ROUTES[route];
  useClearedErrors();
  return {
    ...ways,
    steps,
    cardId,
    isAutoPay: route !== 'payment',
    isManageAutoPay: route === 'changedAutoPay',
    screenNumber,
    updateScreenNumber,
    /** A new record with each choice. Nothing else changes it under the customer's eyes. */
    formState,
    choose: (choice: PaymentFlowFormState) => setFormState((latest) => ({ ...latest, ...choice })),
    /** Leads from the review to a step, which leads back there. */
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
