import { useRef } from 'react';

/**
 * For `onEndReached` of a list that reads on by itself: once for what it holds, which may be its
 * length or a record. Its end is reached again whenever the footer changes its height, also after a
 * page that failed.
 */
export function useEndReached(held: unknown, readOn: () => void): () => void {
  const endedAt = useRef<unknown>(0);
  return () => {
    if (endedAt.current === held) return;
    endedAt.current = held;
    readOn();
  };
}
