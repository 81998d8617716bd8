import { useEffect, useState } from 'react';
import { AuthService } from '@/api/session/AuthService';
import { AsyncStorageKeys } from '@/core/config/storageKeys';
import { logNonFatal } from '@/core/reports/crashLogger';
import { EventBus } from '@/platform/eventBus';
import { KeyValueStore } from '@/platform/keyValueStore';

export type OnboardingStatus = 'incomplete' | 'complete';
export type AuthStatus = 'authenticated' | 'unauthenticated';

/** Onboarding is complete only if "true" is stored. */
async function readOnboardingComplete(): Promise<boolean> {
  try {
    return (await KeyValueStore.getItem(AsyncStorageKeys.ONBOARDING_COMPLETE)) === 'true';
  } catch (error) {
    logNonFatal(error, 'useOnboardingComplete');
    return false;
  }
}

/**
 * Whether the shopper has completed the onboarding flow. After that, the flow doesn't return while
 * the app runs, even if the phone couldn't store it.
 */
export function useOnboardingComplete(): {
  /** "unknown" until the stored status has been read. */
  onboardingStatus: OnboardingStatus | 'unknown';
  authStatus: AuthStatus;
} {
  const [isComplete, setIsComplete] = useState<boolean>();
  // Only customers count as authenticated. Every new phone gets a guest session, but guests may
  // still want to sign in.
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
