import { AuthThirdPartyProviderEnum } from '@/api/auth/models';
import { authThirdPartyCustomer, emailAuthCustomer } from '@/api/auth/operations';
import { AuthService } from '@/api/session/AuthService';
import { Keychain } from '@/api/session/Keychain';
import { LocalStore } from '@/core/config/storageKeys';
import { dispatch } from '@/core/store/store';
import { PASSWORD } from '../../sandbox/accounts';
import { GOOGLE_ACCOUNTS, identityToken } from '../../sandbox/google';

/** The customers that every sandbox begins with; `sandbox/accounts.ts` says more of each. */
export const CUSTOMERS = {
  new: 'nora.newell@quorvel.example',
  cardHolder: 'casey.cardwell@quorvel.example',
  employee: 'emery.ellis@quorvel.example',
  locked: 'lane.lockhart@quorvel.example',
  unverified: 'uma.underhill@quorvel.example',
  passwordReset: 'reese.renfro@quorvel.example',
};

/** Signs a customer of the sandbox in, in the store that the test made last; else rejects. */
export const signIn = (email = CUSTOMERS.cardHolder, password = PASSWORD) =>
  dispatch(emailAuthCustomer({ payload: { email, password } })).unwrap();

/** Signs in with Google, which opens an account the first time. */
export const signInWithGoogle = () =>
  dispatch(
    authThirdPartyCustomer({
      payload: {
        idToken: identityToken(GOOGLE_ACCOUNTS.gale),
        provider: AuthThirdPartyProviderEnum.GOOGLE,
        email: GOOGLE_ACCOUNTS.gale.email,
      },
    }),
  ).unwrap();

/**
 * Leaves of the session what a restart of the app leaves, and reads it. The test makes the new store
 * itself.
 */
export async function forgetInMemory(read: () => unknown = AuthService.init): Promise<void> {
  const stored = await Promise.all(
    Object.values(LocalStore).map(async (key) => [key, await Keychain.getItem(key)] as const),
  );
  await AuthService.deleteAuth();
  for (const [key, value] of stored) if (value) await Keychain.setItem(key, value);
  await read();
}
