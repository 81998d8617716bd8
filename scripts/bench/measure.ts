/**
 * Reduces the times of repeated runs to a median, which one slow run hardly shifts, and prints
 * results next to their goals. The median comes from a sorted copy: the upper middle value for an
 * even count, 0 for none.
 */
export const median = (values: number[]): number => {
  const sorted = [...values].sort((first, second) => first - second);
  return sorted[Math.floor(sorted.length / 2)] ?? 0;
};

/** The median time of several runs in milliseconds, after a warm-up run. */
export function timeOf(run: () => unknown, runs = 15): number {
  run();
  const times = Array.from({ length: runs }, () => {
    const start = performance.now();
    run();
    return performance.now() - start;
  });
  return median(times);
}

export function report(name: string, value: number, goal: number, unit = 'times'): void {
  // Compares the unrounded value: with a goal of 3, 3.004 prints as 3.00 but is above it.
  const verdict = value <= goal ? 'ok' : 'ABOVE THE GOAL';
  console.log(`${name}: ${value.toFixed(2)} ${unit} (goal: at most ${goal}) ${verdict}`);
}
