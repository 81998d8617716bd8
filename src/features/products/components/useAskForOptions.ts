import { useEffect } from 'react';
import { useAppDispatch } from '@/core/store/hooks';
import { addToast, leaveToast } from '@/core/toasts/slice';
import { useProductIdSelector } from '@/features/products/components/ProductIdContext';
import { selectMissingOptionsMessage } from '@/features/products/messages/orderOptions';

/** Tells what is still to choose: once, however often the shopper taps, and only until it is chosen. */
export function useAskForOptions(): () => void {
  const dispatch = useAppDispatch();
  const message = useProductIdSelector(selectMissingOptionsMessage);
  useEffect(() => () => void dispatch(leaveToast(message)), [dispatch, message]);
  return () => dispatch(addToast({ id: message, icon: 'alert', message }));
}
