const LONGEST_WAIT = 2_000;

/** Runs once the page at hand is drawn to its end: what nobody waits for keeps out of the way. */
export function whenIdle(run: () => void): void {
  if ('requestIdleCallback' in globalThis) requestIdleCallback(run, { timeout: LONGEST_WAIT });
  else setTimeout(run);
}
