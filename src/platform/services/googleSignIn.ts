import { applicationId } from 'expo-application';
import { exchangeCodeAsync, useAuthRequest } from 'expo-auth-session';

export type GoogleSettings = {
  clientId: string;
  /** The page where the shopper signs in. */
  authorizationEndpoint: string;
  tokenEndpoint: string;
};

export type GoogleSignIn = {
  isReady: boolean;
  /** Returns the identity token, or null if the shopper cancels. */
  signIn(): Promise<string | null>;
};

const SCOPES = ['openid', 'profile', 'email'];
/** A link that opens only this app. */
const redirectUri = `${applicationId}:/oauthredirect`;

export function useGoogleSignIn({ clientId, ...google }: GoogleSettings): GoogleSignIn {
  const [request, , prompt] = useAuthRequest({ clientId, redirectUri, scopes: SCOPES }, google);
  return {
    isReady: request !== null,
    async signIn() {
      const answer = await prompt();
      if (answer.type !== 'success' || !request) return null;
      // Apps receive a code first, which can be exchanged once.
      const { idToken } = await exchangeCodeAsync(
        {
          clientId,
          redirectUri,
          code: answer.params.code ?? '',
          extraParams: { code_verifier: request.codeVerifier ?? '' },
        },
        google,
      );
      return idToken ?? null;
    },
  };
}
