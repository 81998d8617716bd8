/** In milliseconds. */
const LONGEST_WAIT = 2_000;

/** Runs something that can wait, once the current page has been drawn. */
export function whenIdle(run: () => void): void {
  if ('requestIdleCallback' in globalThis) requestIdleCallback(run, { timeout: LONGEST_WAIT });
  else setTimeout(run);
}
