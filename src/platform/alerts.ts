import { Alert, type AlertButton, type AlertOptions } from 'react-native';
import { AppState } from './appState';

export type { AlertButton, AlertOptions };

/** The phone's own alert. It has up to three buttons, or "OK" if none are given. */
export const SystemAlert = {
  /** Waits until the shopper can see the app. Until then, React Native loses alerts on Android. */
  show(title: string, message?: string, buttons?: AlertButton[], options?: AlertOptions): void {
    AppState.whenInFront(() => Alert.alert(title, message, buttons, options));
  },
};
