import { useEffect, useRef } from 'react';
import { useIsShown } from './useIsShown';

/** Calls `refresh` when the screen is shown, at most once every `interval` milliseconds. */
export function useRefreshWhenShown(interval: number, refresh: () => void): void {
  const isShown = useIsShown();
  const lastAt = useRef(0);
  useEffect(() => {
    const now = Date.now();
    // `abs`, because the phone's clock may have been set back.
    if (!isShown || Math.abs(now - lastAt.current) <= interval) return;
    lastAt.current = now;
    refresh();
  });
}
