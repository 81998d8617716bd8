import * as Apple from 'expo-apple-authentication';

type AppleAccount = {
  /** The same at each sign-in. */
  person: string;
  identityToken: string | null;
  firstName: string | null;
  lastName: string | null;
  email: string | null;
};

/** Only iPhones have it. */
export const AppleSignIn = {
  isAvailable: (): Promise<boolean> => Apple.isAvailableAsync(),
  /** Apple tells name and e-mail only at the first sign-in. Rejects when the shopper cancels. */
  async signIn(): Promise<AppleAccount> {
    const { FULL_NAME, EMAIL } = Apple.AppleAuthenticationScope;
    const account = await Apple.signInAsync({ requestedScopes: [FULL_NAME, EMAIL] });
    return {
      person: account.user,
      identityToken: account.identityToken,
      firstName: account.fullName?.givenName ?? null,
      lastName: account.fullName?.familyName ?? null,
      email: account.email,
    };
  },
};
