import { useEffect } from 'react';
import { useStore } from 'react-redux';
import { useAppDispatch } from '@/core/store/hooks';
import type { RootState } from '@/core/store/state';
import { getCardAccountTransactions } from '../operations';
import { selectTransactionSearchDate } from '../selectors';

/** Removes the date filter when the page closes, because other pages need all transactions. */
export function useWholeHistoryAfterwards(cardId: string): void {
  const dispatch = useAppDispatch();
  const { getState } = useStore<RootState>();
  useEffect(
    () => () => {
      if (selectTransactionSearchDate(getState(), cardId)) {
        dispatch(getCardAccountTransactions({ cardId }));
      }
    },
    [cardId, dispatch, getState],
  );
}
