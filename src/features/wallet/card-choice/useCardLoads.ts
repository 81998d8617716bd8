import { useEffect, useEffectEvent, useState } from 'react';
import { isDev } from '@/core/config/buildEnvironment';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { useRead } from '@/core/store/useRead';
import {
  getCardAccountDetails,
  getCardAccountsForCustomer,
} from '@/features/card/accounts/operations';
import { getCardAccountRewards } from '@/features/card/rewards/operations';
import { useRefreshWhenShown } from '@/ui/screens/useRefreshWhenShown';
import { selectWalletShouldFetch } from '../selectors';

const MAX_AGE = isDev() ? 60_000 : 300_000;

/** Loads the list of cards to select the first one, then the data of the selected card. */
export function useCardLoads(cardId: string, onFirstCard: (cardId: string) => void): void {
  const dispatch = useAppDispatch();
  const shouldFetch = useAppSelector(selectWalletShouldFetch);
  const [isAsking, setIsAsking] = useState(false);
  const cards = useRead(getCardAccountsForCustomer, onFirstCard);
  const rewards = useRead(getCardAccountRewards, cardId);
  const details = useRead(getCardAccountDetails, cardId);
  useRefreshWhenShown(!shouldFetch ? [] : cardId ? [rewards, details] : [cards], MAX_AGE);

  const load = useEffectEvent(async () => {
    if (cardId) {
      rewards.load();
      if (!details.isPending) details.load();
    } else if (!cards.isPending) {
      setIsAsking(true);
      await dispatch(getCardAccountsForCustomer(onFirstCard));
      setIsAsking(false);
    }
  });
  // If another page is loading the cards, its request doesn't select one. So load again when it has
  // finished.
  const isAskedElsewhere = !cardId && cards.isPending && !isAsking;
  // biome-ignore lint/correctness/useExhaustiveDependencies: each change must load the data again
  useEffect(() => {
    if (shouldFetch) load();
  }, [shouldFetch, cardId, isAskedElsewhere]);
}
