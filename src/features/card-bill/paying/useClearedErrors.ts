import { useEffect } from 'react';
import { useAppDispatch } from '@/core/store/hooks';
import { clearBankPaymentErrors } from '../slice';

/** Clears the errors from before the page was opened. */
export function useClearedErrors(): void {
  const dispatch = useAppDispatch();
  useEffect(() => {
    dispatch(clearBankPaymentErrors());
  }, [dispatch]);
}
