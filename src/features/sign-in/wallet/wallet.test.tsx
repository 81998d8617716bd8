/*
 * Runs the wallet sign-in page against a sandbox service, with a real store and navigator. Each
 * test signs a fresh guest in, clears the recorded reports, opens the page over a plain Wallet
 * screen and signs in again. The outcome is read from two places: the current route and the wallet
 * events reported since the page opened.
 */
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { Text } from 'react-native';
import { beforeEach, expect, test } from 'vitest';
import { AuthStackScreens, RootStackScreens } from '@/core/routes';
import { followAtGoogle } from '@/testing/google';
import { newGuest } from '@/testing/guest';
import { testSandbox } from '@/testing/sandbox';
import { drawScreens, navigation } from '@/testing/screens';
import { CUSTOMERS, signIn, signInWithGoogle } from '@/testing/session';
import { PASSWORD } from '../../../../sandbox/accounts';
import { AuthWalletScreen } from './AuthWalletScreen';

const sandbox = testSandbox();
const Stack = createStackNavigator();

const Merge = () => <Text>Merge</Text>;
/**
 * Merge is a stub in the same stack as the page, so a test can see that it was opened and can go
 * back from it.
 */
const Authorize = () => (
  <Stack.Navigator>
    <Stack.Screen component={AuthWalletScreen} name={AuthStackScreens.WALLET_AUTH} />
    <Stack.Screen component={Merge} name={AuthStackScreens.MERGE_ACCOUNTS} />
  </Stack.Navigator>
);
const Wallet = () => <Text>Wallet</Text>;

/**
 * beforeEach replaces this for each test, so no session or toast carries over from the test
 * before.
 */
let app: Awaited<ReturnType<typeof newGuest>>;

/** Opens the page for a shopper who has already signed in. */
async function open(signInBefore: () => Promise<unknown>) {
  // The order matters. The first sign-in has to settle before the reports are emptied; otherwise
  // its own events could be counted as openings of the wallet.
  await signInBefore();
  await app.rest();
  globalThis.__reports = [];
  drawScreens(app.store, { Wallet, [RootStackScreens.AUTHORIZE]: Authorize });
  act(() => navigation.navigate(RootStackScreens.AUTHORIZE));
}
/**
 * Lists the auth_type of each wallet event, in order. Comparing the whole list checks the count as
 * well as the value, so a sign-in reported twice would fail.
 */
const openings = () =>
  (globalThis.__reports ?? [])
    .filter(({ details }) => details[0] === 'wallet_auth_success_event')
    .map(({ details }) => (details[1] as { auth_type: string }).auth_type);
/**
 * The route name is checked instead of the text on the page, because a stack can keep covered
 * screens mounted.
 */
const isInWallet = () => navigation.getCurrentRoute()?.name === 'Wallet';

beforeEach(async () => {
  app = await newGuest(sandbox().world);
});

test('asks customers who signed in with an email address for the password again', async () => {
  await open(() => signIn(CUSTOMERS.new));
  expect(screen.getByText(/detected you are logged in with/).textContent).toContain('Email');
  const email = screen.getByLabelText<HTMLInputElement>('Email input');
  expect([email.value, email.readOnly]).toEqual([CUSTOMERS.new, true]);

  fireEvent.change(screen.getByLabelText('Password input'), { target: { value: PASSWORD } });
  fireEvent.click(screen.getByRole('button', { name: 'Sign In' }));
  await waitFor(() => expect(isInWallet()).toBe(true));
  // An email sign-in is reported under this provider name, not as the 'Email' that the page
  // displays.
  expect(openings()).toEqual(['CommerceTools']);
  await act(app.rest);
});

test('asks for the password if the service doesn’t say how the customer signed in', async () => {
  sandbox().trouble({
    path: '/v5/auth/login',
    // Only authProvider is replaced and the rest of the answer is kept, so the sign-in itself
    // still succeeds. Here the field sits inside `registered`; in the third-party answer it is at
    // the top level.
    rewrite: (answer) => {
      const { registered, ...others } = Object(answer);
      return { ...others, registered: { ...registered, authProvider: null } };
    },
  });
  await open(() => signIn(CUSTOMERS.new));
  // With neither flag set the page leaves the sentence out, yet the password form must still work
  // because both options are offered.
  expect(screen.queryByText(/detected you are logged in with/)).toBeNull();
  fireEvent.change(screen.getByLabelText('Password input'), { target: { value: PASSWORD } });
  fireEvent.click(screen.getByRole('button', { name: 'Sign In' }));
  await waitFor(() => expect(isInWallet()).toBe(true));
  await act(app.rest);
});

test('also offers Google if the service doesn’t say how the customer signed in', async () => {
  // The rewrite stays in force for the second sign-in too, so the wallet must open even when the
  // new answer names no provider.
  const rewrite = (answer: unknown) => ({ ...Object(answer), authProvider: null });
  sandbox().trouble({ path: '/v5/auth/third-party', rewrite });
  await open(signInWithGoogle);
  fireEvent.click(screen.getByRole('button', { name: 'Continue with Google' }));
  await followAtGoogle('Gale Harrow');
  await waitFor(() => expect(isInWallet()).toBe(true));
  await act(app.rest);
});

test('opens Google again for customers who signed in there, and keeps the same customer', async () => {
  await open(signInWithGoogle);
  expect(screen.getByText(/detected you are logged in with/).textContent).toContain('Google');
  const google = screen.getByRole('button', { name: 'Continue with Google' });

  // The first try uses a different Google account from the one that opened the session. It must
  // end in a toast and leave the page open.
  fireEvent.click(google);
  await followAtGoogle('Zoë Núñez');
  await waitFor(() =>
    expect(app.store.getState().toasts.toasts[0]?.message).toContain('Mismatched email'),
  );
  expect(isInWallet()).toBe(false);

  // The same button element is clicked again, so it has to stay mounted and usable after the
  // failed try.
  fireEvent.click(google);
  await followAtGoogle('Gale Harrow');
  await waitFor(() => expect(isInWallet()).toBe(true));
  // One entry for two tries: the mismatched one must not be reported.
  expect(openings()).toEqual(['Google']);
  await act(app.rest);
});

test('keeps the wallet locked when the shopper closes the page to merge accounts', async () => {
  await open(signInWithGoogle);
  const body = { message: 'Merge authorization required' };
  // The trouble is set after the page has opened, so the first sign-in goes through and only the
  // repeated one is answered with 409. That answer leads to the merge page instead of an error
  // toast.
  sandbox().trouble({ path: '/v5/auth/third-party', status: 409, body });
  fireEvent.click(screen.getByRole('button', { name: 'Continue with Google' }));
  await followAtGoogle('Gale Harrow');
  await screen.findByText('Merge');
  act(() => navigation.goBack());
  await act(app.rest);
  // Returning from the merge page isn't a sign-in, so neither the route nor the reports may show
  // an opened wallet.
  expect(isInWallet()).toBe(false);
  expect(openings()).toEqual([]);
});
