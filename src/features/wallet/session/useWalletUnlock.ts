import { emailAuthCustomer } from '@/api/auth/operations';
import { UIMessages } from '@/core/constants/messages';
import { failureToast } from '@/core/messages/toasts';
import { logNonFatal } from '@/core/reports/crashLogger';
import { dispatch } from '@/core/store/store';
import { getCredentials } from '@/features/sign-in/biometric/credentials';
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

/** Errors that say nothing about the password. */
const NOT_ABOUT_PASSWORD: string[] = [UIMessages.GENERIC_ERROR, UIMessages.NO_CONNECTION];

const refusalOf = (message: string) =>
  NOT_ABOUT_PASSWORD.includes(message) ? message : UIMessages.LOGIN_ERROR;

/**
 * Signs in with the stored credentials after the shopper has confirmed with a fingerprint or face.
 * Resolves to whether that worked.
 */
async function attemptBioAuth(): Promise<boolean> {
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
        dispatch(failureToast(refusalOf(message)));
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

  return async () => {
    if (isInProgress) return;
    isInProgress = true;
    const isUnlocked = await attemptBioAuth().finally(() => {
      isInProgress = false;
    });
    if (!isUnlocked) whileOpen(signInWalletAuth)();
  };
}
