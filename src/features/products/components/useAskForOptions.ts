import { useEffect } from 'react';
import { useAppDispatch, useParametricSelector } from '@/core/store/hooks';
import { addToast, leaveToast } from '@/core/toasts/slice';
import { selectMissingOptionsMessage } from '../messages/orderOptions';

/** Tells what is still to choose: once, however often the shopper taps, and only until it is chosen. */
export function useAskForOptions(productId: string): () => void {
  const dispatch = useAppDispatch();
  const message = useParametricSelector(selectMissingOptionsMessage, productId);
  useEffect(() => () => void dispatch(leaveToast(message)), [dispatch, message]);
  return () => dispatch(addToast({ id: message, icon: 'alert', message }));
}
