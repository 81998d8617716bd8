import { exchangeCodeAsync } from 'expo-auth-session';
import { discovery, useAuthRequest } from 'expo-auth-session/providers/google';

export type GoogleSignIn = {
  isReady: boolean;
  /** The identity token; null when the shopper turns back. */
  signIn(): Promise<string | null>;
};

export function useGoogleSignIn(clientId: string): GoogleSignIn {
  const [request, , prompt] = useAuthRequest({ clientId, shouldAutoExchangeCode: false });
  return {
    isReady: request !== null,
    async signIn() {
      const answer = await prompt();
      if (answer.type !== 'success' || !request) return null;
      // An app is given a code first, good for one exchange.
      const { idToken } = await exchangeCodeAsync(
        {
          clientId,
          redirectUri: request.redirectUri,
          code: answer.params.code ?? '',
          extraParams: { code_verifier: request.codeVerifier ?? '' },
        },
        discovery,
      );
      return idToken ?? null;
    },
  };
}
