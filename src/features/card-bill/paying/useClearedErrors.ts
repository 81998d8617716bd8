import { useEffect } from 'react';
import { useAppDispatch } from '@/core/store/hooks';
import { clearBankPaymentErrors } from '../slice';

/** Clears old errors when the page opens. They may be about another card. */
export function useClearedErrors(): void {
  const dispatch = useAppDispatch();
  useEffect(() => {
    dispatch(clearBankPaymentErrors());
  }, [dispatch]);
}
