import { useState } from 'react';
import { getState } from '@/core/store/store';
import { useWhileOpen } from '@/ui/screens/useWhileOpen';
import { useSheet } from '@/ui/sheets/useSheet';
import { selectCartSubtotal } from '../selectors';

/** For a page that shows `AddedToCartSheet`: once, for the first product that it adds. */
export function useAddedToCartSheet() {
  const whileOpen = useWhileOpen();
  const { showSheet, openSheet, closeSheet } = useSheet();
  const [prevCartSubtotal, setPrevCartSubtotal] = useState<number | null>(null);
  const handleShowBottomSheet = whileOpen(() => {
    if (prevCartSubtotal !== null) return;
    // The cart with the product arrives just after this.
    setPrevCartSubtotal(selectCartSubtotal(getState()));
    openSheet();
  });
  return { showSheet, closeSheet, handleShowBottomSheet, prevCartSubtotal: prevCartSubtotal ?? 0 };
}
