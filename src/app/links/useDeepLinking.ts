import { type OnboardingStatus, useOnboardingComplete } from '../startup/useOnboardingComplete';
import { linkingFor } from './linkConfig';

/** The link table of the moment. Until the stored status is read again, the one from the start counts. */
export function useDeepLinking(statusAtStart: OnboardingStatus) {
  const { onboardingStatus } = useOnboardingComplete();
  const status = onboardingStatus === 'unknown' ? statusAtStart : onboardingStatus;
  return { linking: linkingFor(status === 'complete') };
}
