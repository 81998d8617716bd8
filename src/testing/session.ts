import { vi } from 'vitest';
import { AuthThirdPartyProviderEnum } from '@/api/auth/models';
import { authThirdPartyCustomer, emailAuthCustomer } from '@/api/auth/operations';
import { httpClient } from '@/api/http/client';
import { AuthService } from '@/api/session/AuthService';
import { Keychain } from '@/api/session/Keychain';
import { restoreUnfinished } from '@/api/session/unfinished';
import { LocalStore } from '@/core/config/storageKeys';
import { dispatch } from '@/core/store/store';
import { SecureStore } from '@/platform/secureStore';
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

export const storedItems = () =>
  Promise.all(
    Object.values(LocalStore).map(async (key) => [key, await Keychain.getItem(key)] as const),
  );

type StoredItems = Awaited<ReturnType<typeof storedItems>>;

/** What the phone has stored when the app sends its next request to `path`. */
export const storedWhenSending = (path: string) =>
  new Promise<StoredItems>((resolve) => {
    const { request } = httpClient.interceptors;
    const interceptor = request.use(async (config) => {
      if (config.url?.endsWith(path)) {
        request.eject(interceptor);
        resolve(await storedItems());
      }
      return config;
    });
  });

/** Returns what the phone has stored after each change to its secure storage during `run`. */
export async function storedAfterEachStep(run: () => Promise<unknown>) {
  const steps: StoredItems[] = [];
  const spies = (['setItem', 'deleteItem'] as const).map((name) => {
    const change = SecureStore[name] as (...args: unknown[]) => Promise<void>;
    return vi.spyOn(SecureStore, name).mockImplementation(async (...args: unknown[]) => {
      await change(...args);
      steps.push(
        await Promise.all(
          Object.values(LocalStore).map(
            async (key) => [key, await SecureStore.getItem(key)] as const,
          ),
        ),
      );
    });
  });
  await run();
  for (const spy of spies) spy.mockRestore();
  return steps;
}

export interface Restart {
  /** From `storedWhenSending`, if the phone ended the app at that time. */
  stored?: StoredItems | Promise<StoredItems>;
  /** Loads the stored data. By default, the session and the notes of unfinished tasks. */
  load?: () => unknown;
}

/** Simulates a restart of the app. The test must create the new store. */
export async function simulateRestart({
  stored = storedItems(),
  load = () => Promise.all([AuthService.init(), restoreUnfinished()]),
}: Restart = {}): Promise<void> {
  const items = await stored;
  await AuthService.deleteAuth();
  for (const [key, value] of items) {
    await (value ? Keychain.setItem(key, value) : Keychain.deleteItem(key));
  }
  await load();
}
