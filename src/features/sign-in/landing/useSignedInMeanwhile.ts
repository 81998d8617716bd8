import { useEffect, useEffectEvent, useState } from 'react';
import { useIsCustomer } from '@/api/auth/selectors';

/**
 * Closes a sign-in page that is no longer needed, because an earlier sign-in has succeeded in the
 * meantime.
 */
export function useSignedInMeanwhile(leave: () => void): void {
  const isCustomer = useIsCustomer();
  const [wasCustomer] = useState(isCustomer);
  const leaveNow = useEffectEvent(leave);
  useEffect(() => {
    if (isCustomer && !wasCustomer) leaveNow();
  }, [isCustomer, wasCustomer]);
}
