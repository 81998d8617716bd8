/** Runs once the screen shows what is drawn now: what the shopper doesn't wait for keeps out of the way. */
export const afterNextFrame = (run: () => void): void => {
  requestAnimationFrame(() => setTimeout(run));
};
