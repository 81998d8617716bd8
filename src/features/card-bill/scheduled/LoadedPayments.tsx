import type { ReactNode } from 'react';
import { UIMessages } from '@/core/constants/messages';
import { useParametricSelector } from '@/core/store/hooks';
import { ErrorBox } from '@/ui/controls/ErrorBox';
import { Loaded } from '@/ui/screens/Loaded';
import { selectHasScheduledPayments } from '../selectors';
import { failureOf, useScheduledPaymentReads } from './useScheduledPaymentReads';

interface LoadedPaymentsProps {
  cardId: string;
  children: ReactNode;
}

/**
 * Shows its children once the scheduled payments and AutoPay have loaded. If a change to them is in
 * doubt, hides them until newer data arrives, and says so until the outcome is known.
 */
export function LoadedPayments({ cardId, children }: LoadedPaymentsProps) {
  const reads = useScheduledPaymentReads(cardId);
  const hasPayments = useParametricSelector(selectHasScheduledPayments, cardId);
  const isKnown = reads.every((read) => read.isKnown);
  const mayChange = reads.some((read) => read.mayChange);
  function tryAgain() {
    for (const { load } of reads) load();
  }
  return (
    <>
      <ErrorBox
        message={mayChange ? UIMessages.IN_DOUBT : undefined}
        onPress={isKnown ? undefined : tryAgain}
      />
      <Loaded
        failure={failureOf(reads)}
        isHeld={hasPayments && !reads.some(({ isInDoubt }) => isInDoubt)}
        reads={reads}
        renderFailure={mayChange ? () => null : undefined}
      >
        {children}
      </Loaded>
    </>
  );
}
