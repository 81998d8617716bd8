import { useEffect, useEffectEvent } from 'react';
import { emailAuthCustomer } from '@/api/auth/operations';
import { Keychain } from '@/api/session/Keychain';
import { LocalStore } from '@/core/config/storageKeys';
import { logNonFatal } from '@/core/reports/crashLogger';
import { useAppDispatch } from '@/core/store/hooks';
import { Biometrics } from '@/platform/biometrics';
import { useSignInError } from '../form/useSignInError';
import { type BioAuthCredentials, useBioAuthCredentials } from './credentials';

/**
 * Checks the shopper's fingerprint or face. If the check fails with an error, deletes the stored
 * credentials.
 */
async function isConfirmed(): Promise<boolean> {
  try {
    const { success, error } = await Biometrics.authenticate();
    if (!success) logNonFatal(error, 'useLocalAuthentication.authenticateLocally1');
    return success;
  } catch (fault) {
    logNonFatal(fault, 'useLocalAuthentication.authenticateLocally2');
    Biometrics.cancel().catch(() => {});
    Keychain.deleteItem(LocalStore.Credentials);
    return false;
  }
}

/** If credentials are stored, asks for a fingerprint or face as soon as the component mounts. */
export function useLocalAuthentication(onSuccess: () => void): void {
  const dispatch = useAppDispatch();
  const credentials = useBioAuthCredentials();
  const onError = useSignInError();

  const enter = useEffectEvent(async (payload: BioAuthCredentials) => {
    if (await isConfirmed()) dispatch(emailAuthCustomer({ payload, onSuccess, onError }));
  });
  useEffect(() => {
    if (credentials) enter(credentials);
  }, [credentials]);
}
