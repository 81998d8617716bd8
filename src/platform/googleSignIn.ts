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
  /** The identity token; null when the shopper turns back. */
  signIn(): Promise<string | null>;
};

const SCOPES = ['openid', 'profile', 'email'];
/** A link that only this app opens. */
const redirectUri = `${applicationId}:/oauthredirect`;

export function useGoogleSignIn({ clientId, ...google }: GoogleSettings): GoogleSignIn {
  const [request, , prompt] = useAuthRequest({ clientId, redirectUri, scopes: SCOPES }, google);
  return {
    isReady: request !== null,
    async signIn() {
      const answer = await prompt();
      if (answer.type !== 'success' || !request) return null;
      // An app is given a code first, good for one exchange.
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
