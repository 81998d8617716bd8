import { useEffect, useState } from 'react';

/** In milliseconds. */
const DELAY = 1_500;
const SHORTEST = 500;

/** Whether to show an indicator: only if loading takes long, and then not just for an instant. */
export function useLoadingIndicatorDelay(isLoading: boolean): boolean {
  const [isShown, setIsShown] = useState(false);
  const [isTimeUp, setIsTimeUp] = useState(false);

  useEffect(() => {
    if (!isLoading || isShown) return;
    const timer = setTimeout(() => setIsShown(true), DELAY);
    return () => clearTimeout(timer);
  }, [isLoading, isShown]);

  useEffect(() => {
    if (!isShown) return;
    const timer = setTimeout(() => setIsTimeUp(true), SHORTEST);
    return () => clearTimeout(timer);
  }, [isShown]);

  if (isShown && isTimeUp && !isLoading) {
    setIsShown(false);
    setIsTimeUp(false);
  }
  return isShown;
}
