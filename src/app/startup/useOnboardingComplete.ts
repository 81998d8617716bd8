import { useEffect, useState } from 'react';
import { AuthService } from '@/api/session/AuthService';
import { AsyncStorageKeys } from '@/core/config/storageKeys';
import { logNonFatal } from '@/core/reports/crashLogger';
import { EventBus } from '@/platform/eventBus';
import { KeyValueStore } from '@/platform/keyValueStore';

export type OnboardingStatus = 'unknown' | 'incomplete' | 'complete';
export type AuthStatus = 'authenticated' | 'unauthenticated';

/** Anything but a stored "true" means that onboarding is still to come. */
async function readOnboardingComplete(): Promise<boolean> {
  try {
    return (await KeyValueStore.getItem(AsyncStorageKeys.ONBOARDING_COMPLETE)) === 'true';
  } catch (error) {
    logNonFatal(error, 'useOnboardingComplete');
    return false;
  }
}

/**
 * Whether the shopper first sees the onboarding flow or the tabs. A flow that has ended stays so,
 * even where the phone could not store it.
 */
export function useOnboardingComplete(): {
  onboardingStatus: OnboardingStatus;
  authStatus: AuthStatus;
} {
  const [isComplete, setIsComplete] = useState<boolean>();
  // A guest session comes by itself: who has one may still want to sign in.
  const [authStatus] = useState<AuthStatus>(() =>
    AuthService.isCustomer ? 'authenticated' : 'unauthenticated',
  );

  useEffect(() => {
    readOnboardingComplete().then((isStored) => setIsComplete((hasEnded) => hasEnded || isStored));
    return EventBus.on('onboarding:complete', () => setIsComplete(true));
  }, []);

  if (isComplete === undefined) return { onboardingStatus: 'unknown', authStatus };
  return { onboardingStatus: isComplete ? 'complete' : 'incomplete', authStatus };
}
