import { type AppStateStatus, AppState as System } from 'react-native';

export type { AppStateStatus };

/** Whether the app is before the shopper's eyes; in a browser, whether its tab is. */
export const AppState = {
  current: (): AppStateStatus => System.currentState,
  onChange(listener: (state: AppStateStatus) => void): () => void {
    const subscription = System.addEventListener('change', listener);
    return () => subscription.remove();
  },
};
