import { Alert, type AlertButton, type AlertOptions } from 'react-native';

export type { AlertButton, AlertOptions };

/** The phone's own message box: at most three buttons, "OK" when none is given. */
export const SystemAlert = {
  show: (title: string, message?: string, buttons?: AlertButton[], options?: AlertOptions): void =>
    Alert.alert(title, message, buttons, options),
};
