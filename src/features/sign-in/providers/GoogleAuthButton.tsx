import type { ThirdPartyIdentity } from '@/api/auth/api';
import { authButtonPressEvent } from '@/api/auth/events';
import { AuthThirdPartyProviderEnum } from '@/api/auth/models';
import { createSelectIsPendingThirdPartyAuth } from '@/api/auth/selectors';
import { GOOGLE_CLIENT_ID } from '@/core/config/environment';
import { useSelectorFactory } from '@/core/store/hooks';
import { useGoogleSignIn } from '@/platform/googleSignIn';
import { guarded } from '@/platform/optionalModule';
import { useWhileOpen } from '@/ui/screens/useWhileOpen';
import { AuthButton } from './AuthButton';
import { parseJwt } from './identityToken';
import { useAuthMessage } from './useAuthMessage';

const { GOOGLE } = AuthThirdPartyProviderEnum;

export interface ProviderButtonProps {
  /** Another sign-in is under way. */
  isPending?: boolean;
  onSuccess: (identity: ThirdPartyIdentity) => void;
}

export function GoogleAuthButton({ isPending = false, onSuccess }: ProviderButtonProps) {
  const { isReady, signIn } = useGoogleSignIn(GOOGLE_CLIENT_ID);
  const { preventAuth, showAuthMessage } = useAuthMessage(GOOGLE);
  const isSigningIn = useSelectorFactory(createSelectIsPendingThirdPartyAuth, GOOGLE);
  const whileOpen = useWhileOpen();

  async function press() {
    if (preventAuth) return showAuthMessage();
    authButtonPressEvent(GOOGLE);
    const idToken = await guarded('Google sign-in', signIn);
    if (!idToken) return;
    const { given_name, family_name, email } = parseJwt(idToken) ?? {};
    whileOpen(onSuccess)({
      idToken,
      provider: GOOGLE,
      firstName: given_name ?? '',
      lastName: family_name ?? '',
      email: email ?? '',
    });
  }
  return (
    <AuthButton
      disabled={!isReady || isPending || isSigningIn}
      isPending={isSigningIn}
      onPress={press}
      provider="google"
    />
  );
}
