import { useEffect, useEffectEvent, useState } from 'react';
import { useIsCustomer } from '@/api/auth/selectors';

/**
 * Leaves a sign-in page that nobody needs any more: what the shopper asked for before it was opened
 * may end only now.
 */
export function useSignedInMeanwhile(leave: () => void): void {
  const isCustomer = useIsCustomer();
  const [wasCustomer] = useState(isCustomer);
  const leaveNow = useEffectEvent(leave);
  useEffect(() => {
    if (isCustomer && !wasCustomer) leaveNow();
  }, [isCustomer, wasCustomer]);
}
