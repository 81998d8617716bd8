import { useEffect, useEffectEvent, useRef } from 'react';
import { useAppSelector } from './hooks';
import { selectDoubtCount } from './reads';

/**
 * Calls back when the outcome of a change turns out to be in doubt (see `tellDoubt`). For pages that
 * wait for a change themselves, so that the shopper can try again.
 */
export function useWhenInDoubt(callback: () => void): void {
  const count = useAppSelector(selectDoubtCount);
  const lastCount = useRef(count);
  const onDoubt = useEffectEvent(callback);
  useEffect(() => {
    if (count > lastCount.current) onDoubt();
    lastCount.current = count;
  }, [count]);
}
