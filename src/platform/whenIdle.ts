/** Runs in a moment in which nothing else is to do: for a head start that may as well not happen. */
export const whenIdle = (run: () => void): void => {
  globalThis.requestIdleCallback?.(run);
};
