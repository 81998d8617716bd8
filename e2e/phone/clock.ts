// biome-ignore lint/suspicious/noExplicitAny: timers hand on whatever they are given
type Call = (...given: any[]) => unknown;

interface Timer {
  call: () => unknown;
  at: number;
  /** Set for one that is called again and again. */
  every?: number;
}

/** Milliseconds. */
const TICK = 5;

/**
 * The app's timers. As on Android, they stop while another activity is in front, unless a headless
 * task is running. Those that are due by then are called as soon as the app is in front again.
 *
 * Time is counted in ticks: on a busy machine the app's time goes slower, and nothing times out.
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
      // Another one may have stopped it.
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
