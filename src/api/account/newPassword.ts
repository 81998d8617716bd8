import { AuthApi } from '@/api/auth/api';
import { uncertainChange } from '@/api/http/lostAnswer';
import { HttpStatusCodes } from '@/api/http/status';
import { Keychain } from '@/api/session/Keychain';
import { LocalStore } from '@/core/config/storageKeys';
import { operation } from '@/core/store/operation';
import { AccountApi, type PasswordForm, UPDATES_ACCOUNT } from './api';
import { selectAccountInfo } from './selectors';

const outcome = uncertainChange(
  'We lost the connection and can’t tell whether your password has changed. Please try again.',
);

/** Updates the password that is stored for biometric sign-in, if there is one. */
async function renewStoredPassword(email: string, password: string): Promise<void> {
  if (!(await Keychain.getItem(LocalStore.Credentials))) return;
  await Keychain.setItem(LocalStore.Credentials, JSON.stringify({ email, password }));
}

/**
 * Changes the password. If the response is lost, tries to sign in with the new password to find out
 * whether it was changed.
 */
export const accountNewPassword = operation(
  'accountNewPassword',
  async (form: PasswordForm, { getState, hasLeft }) => {
    const email = selectAccountInfo(getState())?.email ?? '';
    const password = form.newPassword;
    const { error } = await outcome(AccountApi.accountNewPassword(form), () =>
      AuthApi.canSignIn({ email, password }),
    );
    if (error) return { error };
    if (!hasLeft()) await renewStoredPassword(email, password);
    const account = await AccountApi.getAccountInfo();
    // The password has changed, even if the account can't be reloaded.
    return account.data ? account : { status: HttpStatusCodes.NOT_MODIFIED };
  },
  UPDATES_ACCOUNT,
);
