import type { Activities } from './activities';

const outcome = (error?: string) => ({ success: error === undefined, error });

/** The phone's fingerprint check, which covers the app. */
export function makeFingerprint(activities: Activities) {
  let isBusy = false;
  let end = (_error?: string) => {};

  const fingerprint = {
    /** How often the phone has asked for a fingerprint. */
    questions: 0,
    confirm: () => end(),
    cancel: () => end('user_cancel'),
  };
  const ExpoLocalAuthentication = {
    hasHardwareAsync: async () => true,
    isEnrolledAsync: async () => true,
    supportedAuthenticationTypesAsync: async () => [1],
    authenticateAsync: async () => {
      if (isBusy) return outcome('app_cancel');
      isBusy = true;
      // Android doesn't ask while another activity is in front, and never reports that.
      if (!activities.isInFront()) return new Promise(() => {});
      fingerprint.questions += 1;
      return new Promise((resolve) => {
        end = (error) => {
          isBusy = false;
          resolve(outcome(error));
        };
      });
    },
  };
  return { fingerprint, modules: { ExpoLocalAuthentication } };
}
