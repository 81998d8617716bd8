import { useEffect, useEffectEvent } from 'react';
import { useIsSignedOut } from '@/api/auth/selectors';
import { isDev } from '@/core/config/buildEnvironment';
import { useRead } from '@/core/store/useRead';
import { useIsShown } from '@/ui/screens/useIsShown';
import { useRefreshWhenShown } from '@/ui/screens/useRefreshWhenShown';
import { getGiftCards } from '../gift-cards/operations';

const MAX_AGE = isDev() ? 10_000 : 30_000;

/** Loads a customer's gift cards when the wallet is shown. Guests have none. */
export function useGetGiftCards(): void {
  const isShown = useIsShown();
  const isSignedOut = useIsSignedOut();
  const cards = useRead(getGiftCards, undefined);
  const isFirstLoad = isShown && !isSignedOut && !cards.isSettled && !cards.isPending;
  const load = useEffectEvent(cards.load);
  useEffect(() => {
    if (isFirstLoad) load();
  }, [isFirstLoad]);
  useRefreshWhenShown(isSignedOut ? [] : [cards], MAX_AGE);
}
