import { type AppStateStatus, AppState as System } from 'react-native';

export type { AppStateStatus };

/** Whether the app is in the foreground or, in a browser, whether its tab is visible. */
export const AppState = {
  current: (): AppStateStatus => System.currentState,
  onChange(listener: (state: AppStateStatus) => void): () => void {
    const subscription = System.addEventListener('change', listener);
    return () => subscription.remove();
  },
};
