import { useAuthRequest } from 'expo-auth-session/providers/google';
import { maybeCompleteAuthSession } from 'expo-web-browser';

maybeCompleteAuthSession();

export type GoogleSignIn = {
  isReady: boolean;
  /** The identity token; null when the shopper turns back. */
  signIn(): Promise<string | null>;
};

export function useGoogleSignIn(clientId: string): GoogleSignIn {
  const [request, , prompt] = useAuthRequest({ clientId });
  return {
    isReady: request !== null,
    async signIn() {
      const answer = await prompt();
      if (answer.type !== 'success') return null;
      return answer.authentication?.idToken ?? answer.params.id_token ?? null;
    },
  };
}
