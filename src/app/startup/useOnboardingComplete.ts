import { useEffect, useState } from 'react';
import { AuthService } from '@/api/session/AuthService';
import { AsyncStorageKeys } from '@/core/config/storageKeys';
import { logNonFatal } from '@/core/reports/crashLogger';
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

/** Whether the shopper first sees the onboarding flow or the tabs. Read anew at every redraw. */
export function useOnboardingComplete(): {
  onboardingStatus: OnboardingStatus;
  authStatus?: AuthStatus;
} {
  const [isComplete, setIsComplete] = useState<boolean>();
  const [authStatus, setAuthStatus] = useState<AuthStatus>();

  useEffect(() => {
    setAuthStatus(AuthService.isAuthenticated ? 'authenticated' : 'unauthenticated');
    readOnboardingComplete().then(setIsComplete);
  });

  if (isComplete === undefined || !authStatus) return { onboardingStatus: 'unknown', authStatus };
  return { onboardingStatus: isComplete ? 'complete' : 'incomplete', authStatus };
}
