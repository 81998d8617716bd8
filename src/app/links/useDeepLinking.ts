import { type OnboardingStatus, useOnboardingComplete } from '../startup/useOnboardingComplete';
import { ALL_LINKS, SIGN_IN_LINKS } from './linkConfig';

/** The links of the moment. Until the stored status is read again, the one from the start counts. */
export function useDeepLinking(statusAtStart: OnboardingStatus) {
  const { onboardingStatus } = useOnboardingComplete();
  const status = onboardingStatus === 'unknown' ? statusAtStart : onboardingStatus;
  return { linking: status === 'complete' ? ALL_LINKS : SIGN_IN_LINKS };
}
