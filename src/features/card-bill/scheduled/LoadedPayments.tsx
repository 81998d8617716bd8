import type { ReactNode } from 'react';
import { useParametricSelector } from '@/core/store/hooks';
import { Loaded } from '@/ui/screens/Loaded';
import { selectHasScheduledPayments } from '../selectors';
import { useScheduledPaymentReads } from './useScheduledPaymentReads';

interface LoadedPaymentsProps {
  cardId: string;
  children: ReactNode;
}

/**
 * Shows its children once the scheduled payments and AutoPay have loaded, and hides them while a
 * change to them is in doubt.
 */
export function LoadedPayments({ cardId, children }: LoadedPaymentsProps) {
  const reads = useScheduledPaymentReads(cardId);
  const hasPayments = useParametricSelector(selectHasScheduledPayments, cardId);
  return (
    <Loaded
      failure="Your scheduled payments didn’t load."
      isHeld={hasPayments && !reads.some(({ isInDoubt }) => isInDoubt)}
      reads={reads}
    >
      {children}
    </Loaded>
  );
}
