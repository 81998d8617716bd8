import { useRef } from 'react';

/**
 * For `onEndReached` of a list that reads on by itself: once for each length that the list has. Its
 * end is reached again whenever the footer changes its height, also after a page that failed.
 */
export function useEndReached(length: number, readOn: () => void): () => void {
  const endedAt = useRef(0);
  return () => {
    if (endedAt.current === length) return;
    endedAt.current = length;
    readOn();
  };
}
