import { useEffect, useRef } from 'react';
import { useIsShown } from './useIsShown';

/** Runs `refresh` whenever the screen is seen and that is longer ago than `interval` milliseconds. */
export function useRefreshWhenShown(interval: number, refresh: () => void): void {
  const isShown = useIsShown();
  const lastAt = useRef(0);
  useEffect(() => {
    const now = Date.now();
    // Whichever way the clock was set meanwhile.
    if (!isShown || Math.abs(now - lastAt.current) <= interval) return;
    lastAt.current = now;
    refresh();
  });
}
