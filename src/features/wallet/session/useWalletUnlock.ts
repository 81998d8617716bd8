import { emailAuthCustomer } from '@/api/auth/operations';
import { logNonFatal } from '@/core/reports/crashLogger';
import { dispatch } from '@/core/store/store';
import { getCredentials } from '@/features/sign-in/biometric/credentials';
import { useSignInError } from '@/features/sign-in/form/useSignInError';
import { useNavigateAuth } from '@/features/sign-in/useNavigateAuth';
import { Biometrics } from '@/platform/biometrics';
import { useWhileOpen } from '@/ui/screens/useWhileOpen';
import { walletBioAuthAttemptEvent } from './events';

async function isConfirmed(): Promise<boolean> {
  try {
    return (await Biometrics.authenticate()).success;
  } catch (fault) {
    logNonFatal(fault, 'WalletVisaStatusItemBlock.attemptBioAuth');
    return false;
  }
}

/**
 * Signs in with the stored credentials after the shopper has confirmed with a fingerprint or face.
 * Resolves to whether that worked.
 */
async function attemptBioAuth(showError: (message: string) => void): Promise<boolean> {
  const credentials = await getCredentials('WalletVisaStatusItemBlock.getCredentials');
  if (!credentials) return false;
  walletBioAuthAttemptEvent();
  if (!(await isConfirmed())) return false;

  let isRefused = false;
  await dispatch(
    emailAuthCustomer({
      payload: { ...credentials, useBioAuth: true },
      onError(message) {
        isRefused = true;
        showError(message);
      },
    }),
  );
  return !isRefused;
}

let isInProgress = false;

/**
 * Returns a function that unlocks the wallet with a fingerprint or face, or else asks for the
 * password. Calls are ignored while an attempt is in progress.
 */
export function useWalletUnlock(): () => Promise<void> {
  const { signInWalletAuth } = useNavigateAuth();
  const whileOpen = useWhileOpen();
  const showError = useSignInError();

  return async () => {
    if (isInProgress) return;
    isInProgress = true;
    const isUnlocked = await attemptBioAuth(showError).finally(() => {
      isInProgress = false;
    });
    if (!isUnlocked) whileOpen(signInWalletAuth)();
  };
}
