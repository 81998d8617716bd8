/*
 * Tests how the wallet locks after time away and how a tap unlocks it, by fingerprint or else by
 * password. Before each test, a signed-in customer gets a linked card with enhanced security on,
 * so the recorded time of the last confirmation alone decides between "Locked" and "Open". Tests
 * set that time through the store, move the clock, and report changes of the app's state through a
 * captured listener. The results are read from the screen, the open routes and the toasts.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { Text } from 'react-native';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { AccountModel, EnhancedSecurity } from '@/api/account/models';
import { getAccountInfo } from '@/api/account/operations';
import { authenticateUser } from '@/api/auth/authenticateUser';
import { AuthService } from '@/api/session/AuthService';
import { Keychain } from '@/api/session/Keychain';
import { LocalStore } from '@/core/config/storageKeys';
import { UIMessages } from '@/core/constants/messages';
import { AuthStackScreens, RootStackScreens } from '@/core/routes';
import { AppState, type AppStateStatus } from '@/platform/appState';
import { Biometrics } from '@/platform/biometrics';
import { newGuest } from '@/testing/guest';
import { watchLogs } from '@/testing/logs';
import { testSandbox } from '@/testing/sandbox';
import { drawScreens, navigation } from '@/testing/screens';
import { CUSTOMERS, signIn } from '@/testing/session';
import { confirm } from '@/ui/sheets/confirm';
import { PASSWORD } from '../../../../sandbox/accounts';
import { recordSessionAuth } from './slice';
import { useWalletUnlock } from './useWalletUnlock';
import { useWalletIsLocked } from './WalletContext';
import { WalletContextProvider } from './WalletContextProvider';

const MINUTE = 60_000;
const sandbox = testSandbox();
let app: Awaited<ReturnType<typeof newGuest>>;
/**
 * The listener that was registered last for the app's state. Calling it plays the part of the
 * system when the shopper leaves or returns.
 */
let enter: (state: AppStateStatus) => void;

/**
 * One text shows the state of the lock and takes the tap that unlocks it.
 */
function Wallet() {
  const unlock = useWalletUnlock();
  return <Text onPress={unlock}>{useWalletIsLocked() ? 'Locked' : 'Open'}</Text>;
}
const Tabs = () => (
  <WalletContextProvider>
    <Wallet />
  </WalletContextProvider>
);
const Authorize = () => <Text>Password</Text>;

beforeEach(async () => {
  watchLogs();
  // Must be in place before the screens are drawn, because the listener is captured at the moment
  // it is registered.
  vi.spyOn(AppState, 'onChange').mockImplementation((listener) => {
    enter = listener;
    return () => {};
  });
  app = await newGuest(sandbox().world);
  await signIn();
  await app.rest();
  // Dispatched as a finished request, so nothing is sent. It comes after the sign-in's own
  // requests are done, as a late answer with the real account would overwrite it.
  const customer = { hasLinkedAccount: true, enhancedSecurityStatus: EnhancedSecurity.ON };
  app.store.dispatch(getAccountInfo.fulfilled(AccountModel(customer), '', undefined, {}));
  drawScreens(app.store, { Tabs, [RootStackScreens.AUTHORIZE]: Authorize });
});
afterEach(async () => {
  // Open requests finish first, while the mocks are still in place, so that they can't reach into
  // the next test.
  await act(app.rest);
  vi.useRealTimers();
  vi.restoreAllMocks();
});

// The columns are the minutes away and the states after two returns, the second of which follows
// an absence of one minute. Exactly 30 minutes is still within the limit. In that row 31 minutes
// have passed since the confirmation by the second return, yet the wallet is open, because each
// absence is measured by itself. A wallet that has locked stays locked after the short absence.
test.each([
  ['within the time limit', 29, ['Open', 'Open']],
  ['exactly at the time limit', 30, ['Open', 'Open']],
  ['after the time limit', 31, ['Locked', 'Locked']],
  ['after the clock was set back', -1, ['Locked', 'Locked']],
])('the wallet has the right state when the shopper returns %s', (_, minutes, states) => {
  // Only the date is faked. Timers keep running, so requests and waits still complete.
  vi.useFakeTimers({ toFake: ['Date'] });
  act(() => {
    app.store.dispatch(recordSessionAuth(Date.now()));
  });
  const seen = [minutes, 1].map((away) => {
    act(() => {
      enter('background');
      vi.setSystemTime(Date.now() + away * MINUTE);
      enter('active');
    });
    return screen.getByText(/Open|Locked/).textContent;
  });
  expect(seen).toEqual(states);
});

test('the wallet stays open during a quick look at another app, even after a long time in this one', () => {
  vi.useFakeTimers({ toFake: ['Date'] });
  act(() => {
    app.store.dispatch(recordSessionAuth(Date.now()));
  });
  // These 31 minutes pass while the app is in front. The absence that follows takes no time, so
  // the limit isn't reached.
  vi.setSystemTime(Date.now() + 31 * MINUTE);
  act(() => enter('background'));
  act(() => enter('active'));
  expect(screen.getByText(/Open|Locked/).textContent).toBe('Open');
});

/**
 * Passing null stores the text "null", which is an entry without credentials and not a missing
 * entry.
 */
const keep = (credentials: object | null) =>
  Keychain.setItem(LocalStore.Credentials, JSON.stringify(credentials));

/**
 * Locks the wallet, then taps twice without waiting, so the second tap arrives while the first is
 * still being handled.
 */
function tapTwice() {
  act(() => {
    app.store.dispatch(recordSessionAuth(null));
  });
  fireEvent.click(screen.getByText('Locked'));
  fireEvent.click(screen.getByText('Locked'));
}
const openRoutes = () => navigation.getRootState()?.routes.map(({ name }) => name);
const toasts = () => app.store.getState().toasts.toasts.map(({ message }) => message);

test('asks for one fingerprint after two taps, and unlocks the wallet', async () => {
  await keep({ email: CUSTOMERS.cardHolder, password: PASSWORD });
  const check = vi.spyOn(Biometrics, 'authenticate').mockResolvedValue({ success: true });
  tapTwice();
  await screen.findByText('Open');
  expect(check).toHaveBeenCalledOnce();
  // The password screen would show up here as a second route.
  expect(openRoutes()).toEqual(['Tabs']);
});

// The columns are the stored credentials, the outcome of the fingerprint prompt and the expected
// toasts. Without complete credentials, or after a cancelled prompt, the password screen opens
// without a message. If the login itself is refused, a toast says why.
test.each([
  ['has stored no credentials', null, true, []],
  ['has stored only half of the credentials', { email: CUSTOMERS.cardHolder }, true, []],
  [
    'cancels the fingerprint prompt',
    { email: CUSTOMERS.cardHolder, password: PASSWORD },
    false,
    [],
  ],
  [
    'has changed the password',
    { email: CUSTOMERS.cardHolder, password: 'Former1!' },
    true,
    [UIMessages.LOGIN_ERROR],
  ],
  [
    'has a locked account',
    { email: CUSTOMERS.locked, password: PASSWORD },
    true,
    [expect.stringContaining('has been locked')],
  ],
])('asks for the password once when the shopper %s', async (_, credentials, success, told) => {
  await keep(credentials);
  vi.spyOn(Biometrics, 'authenticate').mockResolvedValue({ success });
  tapTwice();
  // The full list is compared, so a second password screen, opened by the second tap, would fail
  // the test.
  await waitFor(() => expect(openRoutes()).toEqual(['Tabs', RootStackScreens.AUTHORIZE]));
  const route = navigation.getRootState()?.routes.at(-1);
  expect(route?.params).toMatchObject({ screen: AuthStackScreens.WALLET_AUTH });
  expect(toasts()).toEqual(told);
  // No failed attempt may record a confirmation, since any recorded time would open the wallet.
  expect(app.store.getState().wallet.sessionAuthTimestamp).toBeNull();
});

test('doesn’t ask for another sign-in if the session ends before the fingerprint is confirmed', async () => {
  await keep({ email: CUSTOMERS.cardHolder, password: PASSWORD });
  // Replaced by the promise's own resolver below, which lets the test hold the fingerprint prompt
  // open until the session has ended.
  let confirmFinger = (_: { success: boolean }) => {};
  vi.spyOn(Biometrics, 'authenticate').mockReturnValue(
    new Promise((resolve) => {
      confirmFinger = resolve;
    }),
  );
  tapTwice();
  // Set only after the taps, so the refresh fails while the fingerprint prompt is waiting. The app
  // then asks for a new sign-in, which the next check confirms.
  sandbox().trouble({ path: '/v5/auth/refresh', status: 500, times: 3 });
  await act(authenticateUser);
  const isAsked = () => app.store.getState().screen.showBioAuthScreen;
  expect(isAsked()).toBe(true);
  // The late fingerprint signs the customer in again with the stored credentials, and that must
  // also withdraw the pending request for a sign-in.
  confirmFinger({ success: true });
  await waitFor(() => expect(AuthService.isCustomer).toBe(true));
  await act(app.rest);
  expect(isAsked()).toBe(false);
});

test('blames the connection, not the password, when there is no connection', async () => {
  await keep({ email: CUSTOMERS.cardHolder, password: PASSWORD });
  vi.spyOn(Biometrics, 'authenticate').mockResolvedValue({ success: true });
  sandbox().trouble({ path: '/v5/auth/login', drop: 'request' });
  tapTwice();
  // The comparison covers all toasts, so an additional message about a wrong password would fail
  // the test.
  await waitFor(() => expect(toasts()).toEqual([UIMessages.NO_CONNECTION]));
});

test('closes open confirmations when the wallet locks', () => {
  const remove = vi.fn();
  confirm('Remove the bank account?', '', 'Remove', remove);
  act(() => {
    app.store.dispatch(recordSessionAuth(null));
  });
  // The button can still be found at this point. What counts is that pressing it no longer runs
  // the action that was waiting for confirmation.
  fireEvent.click(screen.getByRole('button', { name: 'Remove' }));
  expect(remove).not.toHaveBeenCalled();
});
