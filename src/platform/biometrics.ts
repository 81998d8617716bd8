import * as System from 'expo-local-authentication';
import { AppState } from './appState';

interface Outcome {
  success: boolean;
  /** Why the check failed. */
  error?: string;
}

/** The phone's fingerprint or face check. */
export const Biometrics = {
  /** Whether the phone has a sensor and the shopper has set it up. */
  isEnrolled: async (): Promise<boolean> =>
    (await System.hasHardwareAsync()) && (await System.isEnrolledAsync()),
  /** 1 for fingerprint, 2 for face, 3 for iris, in the phone's order. */
  kinds: (): Promise<number[]> => System.supportedAuthenticationTypesAsync(),
  /**
   * Starts the check as soon as the app is in front. Android wouldn't answer before that, and would
   * refuse all later checks. The shopper can enter the phone's PIN instead.
   */
  async authenticate(): Promise<Outcome> {
    await new Promise<void>(AppState.whenInFront);
    return System.authenticateAsync();
  },
  cancel: (): Promise<void> => System.cancelAuthenticate(),
};
