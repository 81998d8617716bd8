import { beforeAll, vi } from 'vitest';

/**
 * For tests with many requests. Timers of 50 milliseconds to 5 seconds run a hundred times as fast.
 * Longer ones, such as request timeouts, don't change.
 */
export function shortenWaits(): void {
  beforeAll(() => {
    const { setTimeout } = globalThis;
    const isShort = (delay: number) => delay >= 50 && delay < 5000;
    vi.stubGlobal('setTimeout', (run: () => void, delay = 0) =>
      setTimeout(run, isShort(delay) ? delay / 100 : delay),
    );
  });
}
