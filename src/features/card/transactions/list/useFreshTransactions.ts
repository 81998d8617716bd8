import { useEffect, useEffectEvent } from 'react';
import { useAppDispatch, useParametricSelector } from '@/core/store/hooks';
import { getCardAccountTransactions } from '../operations';
import { selectIsPendingTransactions } from '../selectors';

/** Loads a card's transactions when the page opens, unless they are already loading. */
export function useFreshTransactions(cardId: string): void {
  const dispatch = useAppDispatch();
  const isPending = useParametricSelector(selectIsPendingTransactions, cardId);
  const read = useEffectEvent(() => {
    if (!isPending) dispatch(getCardAccountTransactions({ cardId }));
  });
  useEffect(() => {
    if (cardId) read();
  }, [cardId]);
}
