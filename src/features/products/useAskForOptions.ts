import { useEffect, useState } from 'react';
import { addToast, dismissToast } from '@/core/messages/toasts';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { selectMissingOptionsMessage } from './details/orderOptions';

/**
 * Returns a function that says which options are missing. The message is shown only once, and
 * disappears as soon as the options change.
 */
export function useAskForOptions(productId: string): () => void {
  const dispatch = useAppDispatch();
  const [hasAsked, setHasAsked] = useState(false);
  const asked = useAppSelector((state) =>
    hasAsked ? selectMissingOptionsMessage(state, productId) : null,
  );
  useEffect(() => () => void dispatch(dismissToast(asked)), [dispatch, asked]);

  return () => {
    setHasAsked(true);
    dispatch((_, getState) => {
      const message = selectMissingOptionsMessage(getState(), productId);
      dispatch(addToast({ id: message, icon: 'alert', message }));
    });
  };
}
