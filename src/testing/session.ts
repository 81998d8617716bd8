import { AuthThirdPartyProviderEnum } from '@/api/auth/models';
import { authThirdPartyCustomer, emailAuthCustomer } from '@/api/auth/operations';
import { httpClient } from '@/api/http/client';
import { AuthService } from '@/api/session/AuthService';
import { Keychain } from '@/api/session/Keychain';
import { LocalStore } from '@/core/config/storageKeys';
import { dispatch } from '@/core/store/store';
import { PASSWORD } from '../../sandbox/accounts';
import { GOOGLE_ACCOUNTS, identityToken } from '../../sandbox/google';

/** Customers that exist in every new sandbox. `sandbox/accounts.ts` describes them. */
export const CUSTOMERS = {
  new: 'nora.newell@quorvel.example',
  cardHolder: 'casey.cardwell@quorvel.example',
  employee: 'emery.ellis@quorvel.example',
  locked: 'lane.lockhart@quorvel.example',
  unverified: 'uma.underhill@quorvel.example',
  passwordReset: 'reese.renfro@quorvel.example',
};

/** Signs a customer in, in the store that the test created last. Rejects if that fails. */
export const signIn = (email = CUSTOMERS.cardHolder, password = PASSWORD) =>
  dispatch(emailAuthCustomer({ payload: { email, password } })).unwrap();

/** Signs in with Google. The first time, this creates an account. */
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

const storedItems = () =>
  Promise.all(
    Object.values(LocalStore).map(async (key) => [key, await Keychain.getItem(key)] as const),
  );

/** What the phone has stored when the app sends its next request to `path`. */
export const storedWhenSending = (path: string) =>
  new Promise<Awaited<ReturnType<typeof storedItems>>>((resolve) => {
    const { request } = httpClient.interceptors;
    const interceptor = request.use(async (config) => {
      if (config.url?.endsWith(path)) {
        request.eject(interceptor);
        resolve(await storedItems());
      }
      return config;
    });
  });

/**
 * Simulates a restart: clears the session in memory, then loads the stored one. The test must
 * create the new store. With the items of `storedWhenSending`, the phone ended the app at that time.
 */
export async function simulateRestart(
  load: () => unknown = AuthService.init,
  items = storedItems(),
): Promise<void> {
  const stored = await items;
  await AuthService.deleteAuth();
  for (const [key, value] of stored) {
    await (value ? Keychain.setItem(key, value) : Keychain.deleteItem(key));
  }
  await load();
}
