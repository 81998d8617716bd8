import { useState } from 'react';
import { useAppSelector } from '@/core/store/hooks';

/**
 * Whether a screen draws its sheet. Each opening draws a new one, and none outlives the customer who
 * has opened it.
 */
export function useSheet(initiallyShown = false) {
  const customer = useAppSelector(({ auth }) => auth.forgottenCustomers);
  const [openedFor, setOpenedFor] = useState(initiallyShown ? customer : null);
  return {
    showSheet: openedFor === customer,
    openSheet: () => setOpenedFor(customer),
    closeSheet: () => setOpenedFor(null),
  };
}
