import { AuthService } from '@/api/session/AuthService';
import { walletAuthSuccessEvent } from '../events';
import { useLeaveSignIn } from '../useLeaveSignIn';

/** Returns a function that reports the sign-in and returns to the wallet. */
export function useWalletOpened(): () => void {
  const leave = useLeaveSignIn();
  return () => {
    walletAuthSuccessEvent(AuthService.authProvider ?? null);
    leave();
  };
}
