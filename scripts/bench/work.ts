import { setTimeout as sleep } from 'node:timers/promises';
import type { CDPSession } from 'playwright-core';

/**
 * Returns a function that waits until the page's main thread is idle, and returns the CPU time that
 * the thread has used so far, in milliseconds. Time spent waiting doesn't count.
 */
export async function workMeter(devtools: CDPSession): Promise<() => Promise<number>> {
  await devtools.send('Performance.enable', { timeDomain: 'threadTicks' });
  return async function worked(last = 0): Promise<number> {
    const { metrics } = await devtools.send('Performance.getMetrics');
    const time = 1000 * (metrics.find(({ name }) => name === 'TaskDuration')?.value ?? 0);
    if (time - last < 5) return time;
    await sleep(200);
    return worked(time);
  };
}
