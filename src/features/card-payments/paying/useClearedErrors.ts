import { useEffect } from 'react';
import { useAppDispatch } from '@/core/store/hooks';
import { clearBankPaymentErrors } from '../slice';

/** A page begins without what went wrong before, maybe with another card. */
export function useClearedErrors(): void {
  const dispatch = useAppDispatch();
  useEffect(() => {
    dispatch(clearBankPaymentErrors());
  }, [dispatch]);
}
