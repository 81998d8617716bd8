import * as System from 'expo-local-authentication';

interface Outcome {
  success: boolean;
  /** Why the check was not passed. */
  error?: string;
}

/** The phone's fingerprint or face check. */
export const Biometrics = {
  /** The phone has a sensor, and the shopper has set it up. */
  isEnrolled: async (): Promise<boolean> =>
    (await System.hasHardwareAsync()) && (await System.isEnrolledAsync()),
  /** 1 fingerprint, 2 face, 3 iris; in the phone's order. */
  kinds: (): Promise<number[]> => System.supportedAuthenticationTypesAsync(),
  /** Asks for the check, or for the phone's PIN in its place. */
  authenticate: (): Promise<Outcome> => System.authenticateAsync(),
  cancel: (): Promise<void> => System.cancelAuthenticate(),
};
