import { useState } from 'react';
import { useAppSelector } from '@/core/store/hooks';

/** Whether a screen's sheet is open. A sheet closes when the customer who opened it signs out. */
export function useSheet(initiallyShown = false) {
  const customer = useAppSelector(({ auth }) => auth.forgottenCustomers);
  const [openedFor, setOpenedFor] = useState(initiallyShown ? customer : null);
  return {
    showSheet: openedFor === customer,
    openSheet: () => setOpenedFor(customer),
    closeSheet: () => setOpenedFor(null),
  };
}
