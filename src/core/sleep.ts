/**
 * Resolves after the delay, and can't be cancelled once started.
 */
export const sleep = (milliseconds = 1000): Promise<void> =>
  new Promise((resolve) => setTimeout(resolve, milliseconds));
