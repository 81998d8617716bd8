import { Alert, type AlertButton, type AlertOptions } from 'react-native';

export type { AlertButton, AlertOptions };

/** The phone's own alert. It has up to three buttons, or "OK" if none are given. */
export const SystemAlert = {
  show: (title: string, message?: string, buttons?: AlertButton[], options?: AlertOptions): void =>
    Alert.alert(title, message, buttons, options),
};
