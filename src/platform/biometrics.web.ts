import { SystemAlert } from './alerts';

const FINGERPRINT = 1;

/** Simulates a phone with a fingerprint sensor, which is a button in an alert. */
export const Biometrics: typeof import('./biometrics').Biometrics = {
  isEnrolled: async () => true,
  kinds: async () => [FINGERPRINT],
  authenticate: () =>
    new Promise((resolve) =>
      SystemAlert.show('Confirm your fingerprint', undefined, [
        { text: 'Cancel', onPress: () => resolve({ success: false, error: 'user_cancel' }) },
        { text: 'Touch the sensor', onPress: () => resolve({ success: true }) },
      ]),
    ),
  cancel: async () => {},
};
