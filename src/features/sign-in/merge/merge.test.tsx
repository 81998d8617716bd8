import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { Text } from 'react-native';
import { beforeEach, expect, test } from 'vitest';
import { AuthThirdPartyProviderEnum } from '@/api/auth/models';
import { selectAuthProvider } from '@/api/auth/selectors';
import { newGuest } from '@/testing/guest';
import { testSandbox } from '@/testing/sandbox';
import { drawScreens, navigation } from '@/testing/screens';
import { PASSWORD } from '../../../../sandbox/accounts';
import { GOOGLE_ACCOUNTS, identityToken } from '../../../../sandbox/google';
import { AuthMergeAccountsScreen } from './AuthMergeAccountsScreen';

const sandbox = testSandbox();

const { email } = GOOGLE_ACCOUNTS.casey;
const authPayload = {
  idToken: identityToken(GOOGLE_ACCOUNTS.casey),
  provider: AuthThirdPartyProviderEnum.GOOGLE,
  email,
};

const Home = () => <Text>Home</Text>;
let app: Awaited<ReturnType<typeof newGuest>>;

beforeEach(async () => {
  app = await newGuest(sandbox().world);
  drawScreens(app.store, { Home, Merge: AuthMergeAccountsScreen });
  act(() => navigation.navigate('Merge', { authPayload }));
});

function submit(password: string) {
  fireEvent.change(screen.getByLabelText('Password input'), { target: { value: password } });
  fireEvent.click(screen.getByRole('button', { name: 'Merge Accounts' }));
}
const toast = () => app.store.getState().toasts.toasts.at(-1)?.message;
const isClosed = () => navigation.getCurrentRoute()?.name === 'Home';
const provider = () => selectAuthProvider(app.store.getState());

test('doesn’t merge accounts if the password is wrong', async () => {
  submit('wrong');
  await waitFor(() => expect(toast()).toContain('does not match our records'));
  await act(app.rest);
  expect(app.started).not.toContain('authThirdParty');
  expect(isClosed()).toBe(false);
});

test('shows an error when merging fails, but keeps the shopper signed in and lets them try again', async () => {
  sandbox().trouble({ path: '/v5/auth/third-party', drop: 'answer' });
  submit(PASSWORD);
  await waitFor(() => expect(toast()).toBe('Unable to merge accounts. Please try again.'));
  await act(app.rest);
  expect(provider()).toBe('CommerceTools');
  expect(isClosed()).toBe(false);

  submit(PASSWORD);
  await waitFor(() => expect(isClosed()).toBe(true));
  await act(app.rest);
  expect(provider()).toBe('Google');
});

test('merges accounts only once after several taps', async () => {
  const button = screen.getByRole('button', { name: 'Merge Accounts' });
  submit(PASSWORD);
  await waitFor(() => expect(app.started).toContain('emailAuthCustomer'));
  fireEvent.click(button);
  await waitFor(() => expect(app.started).toContain('authThirdParty'));
  fireEvent.click(button);
  await waitFor(() => expect(isClosed()).toBe(true));
  await act(app.rest);
  expect(app.started.filter((type) => /^(emailAuth|authThird)/.test(type))).toHaveLength(2);
});
