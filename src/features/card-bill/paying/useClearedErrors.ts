import { useEffect, useRef } from 'react';
import { useAppDispatch } from '@/core/store/hooks';
import { clearBankPaymentErrors } from '../slice';

/** Clears old errors when the page opens. They may be about another card. */
export function useClearedErrors(): void {
  const dispatch = useAppDispatch();
  const hasBegun = useRef(false);
  useEffect(() => {
    // Effects run again when the wallet is unlocked. Keep errors that occurred while it was locked.
    if (!hasBegun.current) dispatch(clearBankPaymentErrors());
    hasBegun.current = true;
  }, [dispatch]);
}
