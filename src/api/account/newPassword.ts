import { AuthApi } from '@/api/auth/api';
import { change } from '@/api/http/change';
import { HttpStatusCodes } from '@/api/http/status';
import { Keychain } from '@/api/session/Keychain';
import {
  allInterrupted,
  findUnfinishedOfAnyone,
  finish,
  finishWhenSeen,
  interruptionMessage,
  noteUnfinished,
} from '@/api/session/unfinished';
import { LocalStore } from '@/core/config/storageKeys';
import { operation } from '@/core/store/operation';
import { SystemAlert } from '@/platform/alerts';
import { AccountApi, type PasswordForm, UPDATES_ACCOUNT } from './api';
import { selectAccountInfo } from './selectors';

const TASK = 'change password';

const DOUBT =
  'We lost the connection and can’t tell whether your password has changed. Please try again.';

/** Updates the password that is stored for biometric sign-in, if there is one. */
async function renewStoredPassword(email: string, password: string): Promise<void> {
  if (!(await Keychain.getItem(LocalStore.Credentials))) return;
  await Keychain.setItem(LocalStore.Credentials, JSON.stringify({ email, password }));
}

/**
 * If the app was closed or the customer has left while the password was being changed, the one that is
 * stored for biometric sign-in may be wrong. Deletes it, because too many attempts with a wrong one
 * lock the account.
 */
async function forgetOutdatedPassword(): Promise<void> {
  const note = findUnfinishedOfAnyone(TASK);
  if (!note) return;
  await Keychain.deleteItem(LocalStore.Credentials);
  await finish(note);
}

/**
 * Called when the app starts. If the phone has ended the app before the customer saw what became of a new
 * password, says so.
 */
export async function tellInterruptedPassword(): Promise<void> {
  if (allInterrupted(TASK).length > 0) {
    SystemAlert.show(
      'While you were away',
      interruptionMessage('new password', 'If it doesn’t work, use your old one.'),
    );
  }
  await forgetOutdatedPassword();
}

/**
 * Changes the password. If the response is lost, tries to sign in with the new password to find out
 * whether it was changed.
 */
export const accountNewPassword = operation(
  'accountNewPassword',
  async (form: PasswordForm, tools) => {
    const email = selectAccountInfo(tools.getState())?.email ?? '';
    const password = form.newPassword;
    const note = await noteUnfinished(TASK);
    const result = await change<unknown, { canSignIn: boolean }>(tools, {
      what: ['password', email, password],
      send: () => AccountApi.accountNewPassword(form),
      read: (options) => AuthApi.canSignIn({ email, password }, options),
      find: ({ canSignIn }) => canSignIn,
      looksRarely: true,
      doubt: DOUBT,
    });
    const { error } = result;
    if (error) {
      // After a timeout, or if the customer has left, the password may have changed.
      if (!error.hasTimedOut && !tools.hasLeft()) await finishWhenSeen(note);
      return { error };
    }
    if (tools.hasLeft()) await forgetOutdatedPassword();
    else await renewStoredPassword(email, password);
    const account = await AccountApi.getAccountInfo();
    await finishWhenSeen(note);
    // The password has changed, even if the account can't be reloaded.
    return account.data ? account : { status: HttpStatusCodes.NOT_MODIFIED };
  },
  UPDATES_ACCOUNT,
);
