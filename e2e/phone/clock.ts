// biome-ignore lint/suspicious/noExplicitAny: timers pass on any arguments
type Call = (...given: any[]) => unknown;

interface Timer {
  call: () => unknown;
  at: number;
  /** The interval of a repeating timer, in milliseconds. */
  every?: number;
}

/** In milliseconds. */
const TICK = 5;

/**
 * The app's timers. As on Android, they pause while another activity is in front, unless a headless
 * task is running. Timers that come due meanwhile fire when the app is in front again.
 *
 * Time is counted in ticks. On a busy machine it passes more slowly, so nothing times out early.
 */
export function startClock() {
  const timers = new Map<number, Timer>();
  const tasks = new Set<number>();
  let now = 0;
  let lastId = 0;
  let isAppInFront = true;

  function callTimers() {
    const due = [...timers].filter(([, { at }]) => at <= now).sort(([, a], [, b]) => a.at - b.at);
    for (const [id, { call, every }] of due) {
      // A timer that was called before may have cleared this one.
      if (!timers.delete(id)) continue;
      if (every !== undefined) timers.set(id, { call, every, at: now + every });
      call();
    }
  }

  const ticking = setInterval(() => {
    now += TICK;
    if (isAppInFront || tasks.size > 0) callTimers();
  }, TICK);

  function start(call: () => unknown, delay: number, every?: number): number {
    lastId += 1;
    timers.set(lastId, { call, at: now + delay, every });
    return lastId;
  }
  const stop = (id: number) => void timers.delete(id);

  return {
    functions: {
      setTimeout: (call: Call, delay = 0, ...given: unknown[]) =>
        start(() => call(...given), delay),
      setInterval: (call: Call, delay = 0, ...given: unknown[]) =>
        start(() => call(...given), delay, delay),
      requestAnimationFrame: (draw: Call) => start(() => draw(performance.now()), 0),
      clearTimeout: stop,
      clearInterval: stop,
      cancelAnimationFrame: stop,
      nativePerformanceNow: () => performance.now(),
    },
    setAppInFront(isInFront: boolean) {
      isAppInFront = isInFront;
    },
    beginTask: (id: number) => void tasks.add(id),
    endTask: (id: number) => void tasks.delete(id),
    stop: () => clearInterval(ticking),
  };
}

export type Clock = ReturnType<typeof startClock>;
