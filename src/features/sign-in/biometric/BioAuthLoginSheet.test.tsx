/*
 * Runs the sign-in sheet against a sandbox, from the stored credentials through the simulated
 * fingerprint prompt to the resulting session or message. Each test puts its own credentials in
 * the keychain before it renders, because the button reads them only when it mounts.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { Provider } from 'react-redux';
import { beforeEach, expect, test } from 'vitest';
import { selectIsCustomer, selectIsSigningIn } from '@/api/auth/selectors';
import { AuthService } from '@/api/session/AuthService';
import { Keychain } from '@/api/session/Keychain';
import { LocalStore } from '@/core/config/storageKeys';
import { UIMessages } from '@/core/constants/messages';
import { selectToast } from '@/core/messages/toasts';
import { showBioAuthScreen } from '@/core/screen/slices';
import { testApp } from '@/testing/app';
import { watchLogs } from '@/testing/logs';
import { testSandbox } from '@/testing/sandbox';
import { CUSTOMERS } from '@/testing/session';
import { PASSWORD } from '../../../../sandbox/accounts';
import { BioAuthLoginSheet } from './BioAuthLoginSheet';
import { useLocalAuthentication } from './useLocalAuthentication';

testSandbox();
// A session left by one test would make the next one start signed in.
beforeEach(() => AuthService.deleteAuth());

/**
 * The sheet's flag is set by hand, so that a test can see whether it is cleared again. A different
 * element can be passed to try the same flow without the sheet.
 */
function showSheet(sheet = <BioAuthLoginSheet />) {
  const { store, started, rest } = testApp();
  store.dispatch(showBioAuthScreen(true));
  render(<Provider store={store}>{sheet}</Provider>);
  return { started, rest, state: store.getState };
}

test('signs a customer in again with a fingerprint, and keeps the credentials', async () => {
  const kept = JSON.stringify({ email: CUSTOMERS.new, password: PASSWORD });
  await Keychain.setItem(LocalStore.Credentials, kept);
  const { rest, state } = showSheet();
  await screen.findByText(/with your Fingerprint recognition for/);
  fireEvent.click(await screen.findByLabelText('Biometric sign in'));
  // Pressing the button only opens the prompt. Sign-in must not begin until the sensor is touched.
  expect(selectIsSigningIn(state())).toBe(false);
  fireEvent.click(await screen.findByText('Touch the sensor'));
  await waitFor(() => expect(selectIsCustomer(state())).toBe(true));
  await waitFor(() => expect(state().screen.showBioAuthScreen).toBe(false));
  expect(await Keychain.getItem(LocalStore.Credentials)).toBe(kept);
  await rest();
});

test('doesn’t sign in when the shopper cancels the fingerprint check', async () => {
  const kept = JSON.stringify({ email: CUSTOMERS.new, password: PASSWORD });
  await Keychain.setItem(LocalStore.Credentials, kept);
  const { started } = showSheet();
  fireEvent.click(await screen.findByLabelText('Biometric sign in'));
  await userEvent.click(await screen.findByText('Cancel'));
  expect(started).toEqual([]);
});

/**
 * Stands for a page without a button: the hook opens the prompt on its own, which is why the test
 * below skips the click when hasButton is false.
 */
function AutomaticSignIn() {
  useLocalAuthentication(() => {});
  return null;
}

test.each([
  ['in the sheet', <BioAuthLoginSheet key="sheet" />, true],
  ['on a page that asks for a fingerprint by itself', <AutomaticSignIn key="page" />, false],
])('explains %s that the stored password is an old one', async (_, part, hasButton) => {
  // The fingerprint check succeeds here and the server refuses the password, so both ways in have
  // to show the same login error.
  const old = { email: CUSTOMERS.new, password: 'Former1!' };
  await Keychain.setItem(LocalStore.Credentials, JSON.stringify(old));
  const { rest, state } = showSheet(part);
  if (hasButton) fireEvent.click(await screen.findByLabelText('Biometric sign in'));
  fireEvent.click(await screen.findByText('Touch the sensor'));
  await waitFor(() => expect(selectToast(state())?.message).toBe(UIMessages.LOGIN_ERROR));
  await rest();
});

test('shows no button for unreadable credentials, and never logs them', async () => {
  const logged = watchLogs();
  // This JSON breaks off inside the password, so a parser's error message could quote part of it.
  await Keychain.setItem(LocalStore.Credentials, '{"password":"sec');
  showSheet();
  // Waiting for the log entry proves that the credentials have been read. Before that, the button
  // would be missing anyway and the next check would prove nothing.
  await waitFor(() => expect(logged()).toContain('unreadable'));
  expect(screen.queryByLabelText('Biometric sign in')).toBeNull();
  expect(logged()).not.toContain('"sec');
});
