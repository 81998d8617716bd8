import { useEffect, useEffectEvent } from 'react';
import type { Read } from '@/core/store/useRead';
import { EventBus } from '@/platform/eventBus';
import { useIsShown } from './useIsShown';

const FIVE_MINUTES = 300_000;

/**
 * Keeps the data of a screen fresh: when the screen is shown, repeats each read in the background if
 * its data is older than `maxAge`, in milliseconds. A return to the app after five minutes counts as
 * well, but only for the screen in front. The others follow when the shopper goes back to them.
 */
export function useRefreshWhenShown(reads: Pick<Read, 'refresh'>[], maxAge = FIVE_MINUTES): void {
  const isShown = useIsShown();
  const refresh = useEffectEvent((since: number) => {
    for (const read of reads) read.refresh(since);
  });
  useEffect(() => {
    if (!isShown) return;
    refresh(Date.now() - maxAge);
    return EventBus.on('data:outdated', (since) => refresh(since));
  }, [isShown, maxAge]);
}
