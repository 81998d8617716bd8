import * as Apple from 'expo-apple-authentication';

type AppleAccount = {
  /** The id of the account, which is the same at each sign-in. */
  person: string;
  identityToken: string | null;
  firstName: string | null;
  lastName: string | null;
  email: string | null;
};

/** Available on iOS only. */
export const AppleSignIn = {
  isAvailable: (): Promise<boolean> => Apple.isAvailableAsync(),
  /** Rejects if the shopper cancels. Apple gives the name and email only at the first sign-in. */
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
