import { AuthService } from '@/api/session/AuthService';
import { walletAuthSuccessEvent } from '../events';
import { useLeaveSignIn } from '../useLeaveSignIn';

/** What follows when the shopper has proved who they are: the wallet is theirs again. */
export function useWalletOpened(): () => void {
  const leave = useLeaveSignIn();
  return () => {
    walletAuthSuccessEvent(AuthService.authProvider ?? null);
    leave();
  };
}
