import { useEffect, useRef } from 'react';
import { useAppDispatch } from '@/core/store/hooks';
import { clearBankPaymentErrors } from '../slice';

/** A page begins without what went wrong before, maybe with another card. */
export function useClearedErrors(): void {
  const dispatch = useAppDispatch();
  const hasBegun = useRef(false);
  useEffect(() => {
    // Effects also run when the wallet is unlocked. A payment may have failed meanwhile.
    if (!hasBegun.current) dispatch(clearBankPaymentErrors());
    hasBegun.current = true;
  }, [dispatch]);
}
