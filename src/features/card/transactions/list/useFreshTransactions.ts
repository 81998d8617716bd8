import { useEffect, useEffectEvent } from 'react';
import { useAppDispatch, useParametricSelector } from '@/core/store/hooks';
import { getCardAccountTransactions } from '../operations';
import { selectIsPendingTransactions } from '../selectors';

/** Reads a card's transactions when its page opens, unless they are on their way already. */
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
