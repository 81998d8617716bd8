import { applicationId } from 'expo-application';
import { exchangeCodeAsync, useAuthRequest } from 'expo-auth-session';
import { useEffect, useRef } from 'react';
import { Linking } from '../linking';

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
  const stopWaiting = useRef(() => {});
  useEffect(() => () => stopWaiting.current(), []);

  /**
   * Resolves to the link with which Google's page opens the app again. Never resolves if the shopper
   * tries again or closes the page before that.
   */
  const waitForLink = () =>
    new Promise<string>((resolve) => {
      stopWaiting.current = Linking.onLink((url) => {
        if (!url.startsWith(redirectUri)) return;
        stopWaiting.current();
        resolve(url);
      });
    });

  return {
    isReady: request !== null,
    async signIn() {
      if (!request) return null;
      stopWaiting.current();
      let answer = await prompt();
      // On Android, this only means that the app is in front again. Google's page may still be open,
      // for example while the shopper reads a code in another app.
      if (answer.type === 'dismiss') answer = request.parseReturnUrl(await waitForLink());
      if (answer.type !== 'success') return null;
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
