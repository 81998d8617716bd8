/*
 * Repeats the sign-in with Apple or Google for the wallet. The provider's button hands its
 * identity to signIn, which sends it to the service, and three outcomes follow: success enters the
 * wallet, an error is shown, and a secondary error opens the merge page.
 */
import type { ThirdPartyIdentity } from '@/api/auth/api';
import { AuthThirdPartyProviderEnum } from '@/api/auth/models';
import { authThirdPartyCustomer } from '@/api/auth/operations';
import { selectAuthProvider, selectIsSigningIn } from '@/api/auth/selectors';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { AppleAuthButton } from '../providers/AppleAuthButton';
import { GoogleAuthButton } from '../providers/GoogleAuthButton';
import { useMergeScreen } from '../providers/useMergeScreen';
import { useProviderError } from '../providers/useProviderError';
import { useWalletOpened } from './useWalletOpened';

/** Asks the shopper to sign in with the provider again. */
export function AuthWalletThirdPartyOption() {
  const dispatch = useAppDispatch();
  const isPending = useAppSelector(selectIsSigningIn);
  // Only Apple is tested for, so Google is the fallback. That includes an unknown provider, the
  // case in which AuthWalletOptions shows this control below the email form.
  const isApple = useAppSelector(selectAuthProvider) === AuthThirdPartyProviderEnum.APPLE;
  const enterWallet = useWalletOpened();
  const openMerge = useMergeScreen(enterWallet);
  const showError = useProviderError();

  const signIn = (payload: ThirdPartyIdentity) =>
    dispatch(
      authThirdPartyCustomer({
        payload,
        onSuccess: enterWallet,
        onError: showError,
        // The merge page gets the same identity that the service has just turned down, and
        // enterWallet was given to useMergeScreen above.
        onSecondaryError: () => openMerge(payload),
      }),
    );
  const Button = isApple ? AppleAuthButton : GoogleAuthButton;
  return <Button isPending={isPending} onSuccess={signIn} />;
}
