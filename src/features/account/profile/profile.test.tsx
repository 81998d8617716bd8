/*
 * Runs the profile pages against a sandbox server and checks what a customer reads, is asked and
 * is left with. The deletion tests sign in, open the profile from a landing screen, press through
 * the dialogs and then look at the store, the keychain and the server. The password tests draw the
 * form alone and expect an error message and a focused field. The tests share one document and one
 * keychain, which are emptied before each of them.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { Text } from 'react-native';
import { beforeEach, expect, test, vi } from 'vitest';
import type { AccountModel } from '@/api/account/models';
import { selectIsGuest } from '@/api/auth/selectors';
import { AuthService } from '@/api/session/AuthService';
import { Keychain } from '@/api/session/Keychain';
import { LocalStore } from '@/core/config/storageKeys';
import { AccountStackScreens, RootStackScreens } from '@/core/routes';
import { WalletContext } from '@/features/wallet/session/WalletContext';
import { testApp } from '@/testing/app';
import { drawFor } from '@/testing/customer';
import { testSandbox } from '@/testing/sandbox';
import { drawScreens, navigation } from '@/testing/screens';
import { CUSTOMERS, signIn } from '@/testing/session';
import { shortenWaits } from '@/testing/shortWaits';
import { removeCard } from '../../../../sandbox/wallet/savedCards';
import { AccountEditPasswordScreen } from './AccountEditPasswordScreen';
import { AccountProfileInformation } from './AccountProfileInformation';
import { AccountProfileScreen } from './AccountProfileScreen';

shortenWaits();
const sandbox = testSandbox();
const Landing = () => <Text>My account</Text>;
const SignIn = () => <Text>Password</Text>;
/**
 * Overrides the wallet context, so the profile believes the wallet is locked whatever the store
 * holds.
 */
const LockedProfile = () => (
  <WalletContext value={{ walletIsLocked: true, showPrompt: false, dismissPrompt: vi.fn() }}>
    <AccountProfileScreen />
  </WalletContext>
);

// Screens are found by the text of the whole document, so anything left by the test before could
// satisfy or break a query. A session or stored credentials left behind would change what the next
// profile shows.
beforeEach(async () => {
  await AuthService.deleteAuth();
  await Keychain.deleteItem(LocalStore.Credentials);
  document.body.replaceChildren();
});

/**
 * Signs in and stores credentials before the screens are drawn, so the profile finds both when it
 * opens. The landing screen lies beneath the profile: going back after a deletion shows "My
 * account", which the deletion test waits for.
 */
async function openProfile(email: string) {
  const app = testApp();
  await signIn(email);
  await Keychain.setItem(LocalStore.Credentials, 'of a finger');
  await app.rest();
  const { PROFILE } = AccountStackScreens;
  drawScreens(app.store, { Landing, [PROFILE]: AccountProfileScreen });
  act(() => navigation.navigate(PROFILE));
  await act(app.rest);
  return app;
}

/**
 * Throws unless exactly one button has this name, so a press also asserts that the button is
 * there.
 */
const press = (name: string) => fireEvent.click(screen.getByRole('button', { name }));

// A day of 0 counts as unanswered: month 3 with day 0 reads "March" and "(no answer)". The whole
// run of text is compared, so labels and answers must also stay in this order.
test.each([
  [{ birthdayMonth: 3, birthdayDay: 0 }, 'Birthday MonthMarchBirthday Day(no answer)'],
  [{ birthdayMonth: 12, birthdayDay: 31 }, 'Birthday MonthDecemberBirthday Day31'],
  [{}, 'Birthday Month(no answer)Birthday Day(no answer)'],
])('shows the known parts of a birthday: %j', async (customer: Partial<AccountModel>, text) => {
  await drawFor(customer, <AccountProfileInformation />);
  expect(document.body.textContent).toContain(text);
});

test('asks to unlock the wallet before deleting an account with a linked card', async () => {
  const app = testApp();
  await signIn(CUSTOMERS.new);
  drawScreens(app.store, { LockedProfile, [RootStackScreens.AUTHORIZE]: SignIn });
  await act(app.rest);
  press('Delete My Account');
  expect(screen.queryByRole('alertdialog')).toBeNull();
  await screen.findByText('Password');
});

const { cardHolder } = CUSTOMERS;
const GIFT_CARDS = ['6006490000000000025', '6006490000000000017'];

test.each([
  ['has no gift cards or rewards', CUSTOMERS.new, [], ''],
  ['has gift cards and rewards', cardHolder, [], 'Gift Card Balance'],
  ['has only rewards', cardHolder, GIFT_CARDS, 'Rewards Balance'],
])(
  'shows the right warnings before deleting the account of a customer who %s',
  async (_, email, spent, warning) => {
    // Cards have to go before the profile opens, because the balances are loaded then. Without the
    // two gift cards the same customer has only rewards left, which leads to the other warning.
    for (const number of spent) removeCard(sandbox().world, 'casey.cardwell', number);
    const { store, rest } = await openProfile(email);
    press('Delete My Account');
    if (warning) {
      // The name picks the dialog by its title, and the pattern wants a real amount with two
      // decimals, such as "$25.00 in".
      expect(screen.getByRole('alertdialog', { name: warning }).textContent).toMatch(
        /\$\d+\.\d\d in/,
      );
      press('Confirm');
    }
    screen.getByRole('alertdialog', { name: 'Delete your account' });
    // The customer with gift cards backs out at the last question, so this row covers the order of
    // the two dialogs but not the deletion.
    if (email === cardHolder && spent.length === 0) {
      press('Cancel');
      return;
    }

    press('Confirm');
    await screen.findByText('My account');
    await act(rest);
    // A deletion must show in three places: the app is a guest again, the stored credentials are
    // gone, and the server refuses the old sign-in with 401.
    expect(selectIsGuest(store.getState())).toBe(true);
    expect(await Keychain.getItem(LocalStore.Credentials)).toBeNull();
    await expect(signIn(email)).rejects.toMatchObject({ status: 401 });
  },
);

test.each([
  ['the account, because a linked card must be unlinked', '/v5/account'],
  ['the gift cards, because they would be lost', '/v5/wallet/giftCards'],
])('offers to delete the account only after loading %s', async (_, path) => {
  // The trouble lasts for up to 20 requests, so repeated attempts fail too, until it is cleared
  // below. The delete button must stay hidden meanwhile, as the warnings depend on this data.
  sandbox().trouble({ path, method: 'GET', status: 500, times: 20 });
  const { rest } = await openProfile('gwen.gifford@quorvel.example');
  expect(screen.queryByText('Delete My Account')).toBeNull();
  sandbox().clearTrouble();
  press('Try Again');
  await act(rest);
  press('Delete My Account');
  // The gift card warning proves that the balance was loaded by the second attempt, not taken as
  // zero.
  screen.getByRole('alertdialog', { name: 'Gift Card Balance' });
});

test('says that the credentials for biometric sign-in were deleted only if they were', async () => {
  await openProfile(CUSTOMERS.employee);
  const label = 'Delete Bio Auth Credentials';
  const forget = () => {
    press(label);
    press('Confirm');
  };
  await screen.findByText('Bio Auth');
  // Stands in for a storage that refuses to delete: removing throws, and reading still finds a
  // value.
  const removeItem = vi.fn(() => {
    throw new Error('The store is locked');
  });
  const getItem = (key: string) => `${key} is still there`;
  vi.stubGlobal('sessionStorage', { getItem, removeItem });
  forget();
  await waitFor(() => expect(removeItem).toHaveBeenCalled());
  // The real storage has to be back before the second attempt, or that would fail as well.
  vi.unstubAllGlobals();

  // Pressing the button again works only if the failed attempt left it on the page.
  forget();
  await waitFor(() => expect(screen.queryByText('Bio Auth')).toBeNull());
  expect(await Keychain.getItem(LocalStore.Credentials)).toBeNull();
});

/**
 * Meets the rules for a new password, so a row that uses it fails for another reason.
 */
const STRONG = 'Gipfel-7!';

// Each row breaks one rule: no current password, seven characters, no uppercase letter, no
// repetition, and a repetition that differs in the case of one letter. The last column names the
// field that must get the focus.
test.each([
  ['', STRONG, STRONG, 'Password is required', 'Current'],
  ['x', 'Gipf-7!', 'Gipf-7!', 'Must be at least 8 characters', 'New'],
  ['x', 'gipfelstur', 'gipfelstur', /^Must contain at least one uppercase/, 'New'],
  ['x', STRONG, '', 'Please confirm new password', 'Confirm New'],
  ['x', STRONG, 'GipfeL-7!', 'Confirmed password does not match new password', 'Confirm New'],
])(
  'shows an error when changing the password from "%s" to "%s", repeated as "%s": %s',
  async (current, next, again, message, field) => {
    const { asked } = await drawFor({}, <AccountEditPasswordScreen />);
    const entry = (name: string) => screen.getByLabelText(`${name} Password input`);
    // The form focuses its first field by itself. Waiting for that keeps a late focus from
    // disturbing the check after the press.
    await waitFor(() => expect(document.activeElement).toBe(entry('Current')));
    fireEvent.change(entry('Current'), { target: { value: current } });
    fireEvent.change(entry('New'), { target: { value: next } });
    fireEvent.change(entry('Confirm New'), { target: { value: again } });
    press('Update');
    await screen.findByText(message);
    await waitFor(() => expect(document.activeElement).toBe(entry(field)));
    // A form with an error must not send anything.
    expect(asked()).toEqual([]);
  },
);
