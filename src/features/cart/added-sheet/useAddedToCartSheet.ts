import { useState } from 'react';
import { getState } from '@/core/store/store';
import { useWhileOpen } from '@/ui/screens/useWhileOpen';
import { useSheet } from '@/ui/sheets/useSheet';
import { selectCartSubtotal } from '../selectors';

/** Opens `AddedToCartSheet`, but only for the first product that a page adds. */
export function useAddedToCartSheet() {
  const whileOpen = useWhileOpen();
  const { showSheet, openSheet, closeSheet } = useSheet();
  const [prevCartSubtotal, setPrevCartSubtotal] = useState<number | null>(null);
  const handleShowBottomSheet = whileOpen(() => {
    if (prevCartSubtotal !== null) return;
    // The store doesn't have the cart with the new product yet.
    setPrevCartSubtotal(selectCartSubtotal(getState()));
    openSheet();
  });
  return { showSheet, closeSheet, handleShowBottomSheet, prevCartSubtotal: prevCartSubtotal ?? 0 };
}
