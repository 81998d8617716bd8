import { type AppStateStatus, AppState as System } from 'react-native';

export type { AppStateStatus };

let returnedAt = Number.NEGATIVE_INFINITY;

System.addEventListener('change', (state) => {
  if (state !== 'active') returnedAt = Number.POSITIVE_INFINITY;
  else if (returnedAt === Number.POSITIVE_INFINITY) returnedAt = performance.now();
});

/** Whether the app is in the foreground or, in a browser, whether its tab is visible. */
export const AppState = {
  current: (): AppStateStatus => System.currentState,
  onChange(listener: (state: AppStateStatus) => void): () => void {
    const subscription = System.addEventListener('change', listener);
    return () => subscription.remove();
  },
  /**
   * When the shopper last came back to the app, as a time of `performance.now()`. Infinity while they
   * are away, and negative infinity if they have never left.
   */
  returnedAt: () => returnedAt,
  /** Whether the shopper can't see the app. On Android, the payment sheet covers it, too. */
  isCovered: (): boolean => System.currentState === 'background',
  /** Calls back once, as soon as the shopper can see the app. Returns a function that cancels this. */
  whenInFront(callback: () => void): () => void {
    if (!AppState.isCovered()) {
      callback();
      return () => {};
    }
    const stopWatching = AppState.onChange((state) => {
      if (state !== 'active') return;
      stopWatching();
      callback();
    });
    return stopWatching;
  },
};

/** Like `sleep`, but ends at once when the shopper leaves the app, because Android then stops its timers. */
export function sleepInFront(milliseconds: number): Promise<void> {
  if (AppState.current() !== 'active') return Promise.resolve();
  return new Promise((resolve) => {
    const end = () => {
      clearTimeout(timer);
      stopWatching();
      resolve();
    };
    const timer = setTimeout(end, milliseconds);
    const stopWatching = AppState.onChange(end);
  });
}
