import { useEffect, useEffectEvent, useState } from 'react';
import { isDev } from '@/core/config/buildEnvironment';
import { useAppDispatch, useAppSelector, useParametricSelector } from '@/core/store/hooks';
import {
  getCardAccountDetails,
  getCardAccountsForCustomer,
} from '@/features/card/accounts/operations';
import {
  selectIsPendingCardAccount,
  selectIsPendingCardAccountDetails,
} from '@/features/card/accounts/selectors';
import { getCardAccountRewards } from '@/features/card/rewards/operations';
import { useRefreshWhenShown } from '@/ui/screens/useRefreshWhenShown';
import { selectWalletShouldFetch } from '../selectors';

const INTERVAL = isDev() ? 60_000 : 300_000;

/** Loads the list of cards to select the first one, then the data of the selected card. */
export function useCardLoads(cardId: string, onFirstCard: (cardId: string) => void): void {
  const dispatch = useAppDispatch();
  const shouldFetch = useAppSelector(selectWalletShouldFetch);
  const isPending = useAppSelector(selectIsPendingCardAccount);
  const hasDetailsComing = useParametricSelector(selectIsPendingCardAccountDetails, cardId);
  const [isAsking, setIsAsking] = useState(false);
  const [refreshes, setRefreshes] = useState(0);
  useRefreshWhenShown(INTERVAL, () => setRefreshes((count) => count + 1));

  const load = useEffectEvent(async () => {
    if (cardId) {
      dispatch(getCardAccountRewards(cardId));
      if (!hasDetailsComing) dispatch(getCardAccountDetails(cardId));
    } else if (!isPending) {
      setIsAsking(true);
      await dispatch(getCardAccountsForCustomer(onFirstCard));
      setIsAsking(false);
    }
  });
  // If another page is loading the cards, its request doesn't select one. So load again when it has
  // finished.
  const isAskedElsewhere = isPending && !isAsking;
  // biome-ignore lint/correctness/useExhaustiveDependencies: each change must load the data again
  useEffect(() => {
    if (shouldFetch) load();
  }, [shouldFetch, cardId, refreshes, isAskedElsewhere]);
}
