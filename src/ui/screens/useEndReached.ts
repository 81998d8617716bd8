import { useRef } from 'react';

/**
 * An `onEndReached` handler that loads more once for each value of `loaded`, such as the length of
 * the list. A list calls `onEndReached` again whenever its footer changes height, even after a page
 * has failed to load.
 */
export function useEndReached(loaded: unknown, loadMore: () => void): () => void {
  const endedAt = useRef<unknown>(0);
  return () => {
    if (endedAt.current === loaded) return;
    endedAt.current = loaded;
    loadMore();
  };
}
