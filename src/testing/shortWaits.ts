import { beforeAll, vi } from 'vitest';

/**
 * For tests of many answers: where the app waits for a moment, a hundredth of it passes. What ends a
 * request without an answer takes as long as ever.
 */
export function shortenWaits(): void {
  beforeAll(() => {
    const { setTimeout } = globalThis;
    const isMoment = (delay: number) => delay >= 50 && delay < 5000;
    vi.stubGlobal('setTimeout', (run: () => void, delay = 0) =>
      setTimeout(run, isMoment(delay) ? delay / 100 : delay),
    );
  });
}
