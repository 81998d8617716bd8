/*
 * Offers the Google sign-in through `ProviderButton`, and reads the shopper's name and email from
 * the ID token.
 */
import { AuthThirdPartyProviderEnum } from '@/api/auth/models';
import { GOOGLE_SIGN_IN } from '@/core/config/environment';
import { useGoogleSignIn } from '@/platform/services/googleSignIn';
import { parseJwt } from './identityToken';
import { ProviderButton, type ProviderButtonProps } from './ProviderButton';

export function GoogleAuthButton(props: ProviderButtonProps) {
  const { isReady, signIn } = useGoogleSignIn(GOOGLE_SIGN_IN);

  async function askGoogle() {
    const idToken = await signIn();
    // Null means a cancellation to `ProviderButton`, which then doesn't call `onSuccess`.
    if (!idToken) return null;
    // Claims that are missing, or a token that `parseJwt` can't read, give empty strings. The
    // token itself is still passed on.
    const { given_name = '', family_name = '', email = '' } = parseJwt(idToken) ?? {};
    return { idToken, firstName: given_name, lastName: family_name, email };
  }
  return (
    <ProviderButton
      {...props}
      ask={askGoogle}
      isReady={isReady}
      provider={AuthThirdPartyProviderEnum.GOOGLE}
    />
  );
}
