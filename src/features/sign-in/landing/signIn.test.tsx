import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { Text } from 'react-native';
import { beforeEach, expect, test } from 'vitest';
import { selectIsCustomer } from '@/api/auth/selectors';
import { AuthService } from '@/api/session/AuthService';
import { Keychain } from '@/api/session/Keychain';
import { LocalStore } from '@/core/config/storageKeys';
import { AccountStackScreens, AuthStackScreens, RootStackScreens } from '@/core/routes';
import { testApp } from '@/testing/app';
import { followAtGoogle } from '@/testing/google';
import { testSandbox } from '@/testing/sandbox';
import { drawScreens, navigation } from '@/testing/screens';
import { CUSTOMERS, signIn } from '@/testing/session';
import { PASSWORD } from '../../../../sandbox/accounts';
import { AuthSignInScreen } from './AuthSignInScreen';

testSandbox();
const kept = { email: CUSTOMERS.cardHolder, password: PASSWORD };

beforeEach(async () => {
  globalThis.__reports = [];
  await AuthService.deleteAuth();
  await Keychain.deleteItem(LocalStore.Credentials);
});

const Shop = () => <Text>The shop</Text>;

/** Opens the sign-in like a link that starts the app. */
async function open(params?: object) {
  const app = testApp();
  const screens = {
    [AuthStackScreens.SIGN_IN]: AuthSignInScreen,
    [RootStackScreens.MAIN]: Shop,
  };
  drawScreens(app.store, screens, params);
  // Wait until the phone has reported its biometrics.
  await screen.findByText('Use Fingerprint recognition');
  return { ...app, email: () => app.store.getState().account.customer?.email };
}

const entry = (name: string) => screen.getByLabelText<HTMLInputElement>(`${name} input`);
const button = (name: string) => screen.getByRole('button', { name });
const press = (name: string) => userEvent.click(button(name));
const events = () =>
  (globalThis.__reports ?? [])
    .filter(({ call }) => call === 'logEvent')
    .map(({ details }) => String(details[0]));

test.each([
  [true, JSON.stringify(kept)],
  [false, null],
])(
  'signs in once after two taps, and stores the credentials only if the shopper wants it: %s',
  async (isWanted, stored) => {
    const { started, store, rest } = await open();
    await userEvent.type(entry('Email'), kept.email);
    if (isWanted) await userEvent.click(screen.getByRole('switch'));
    await userEvent.type(entry('Password'), kept.password);
    for (let tap = 0; tap < 2; tap += 1) fireEvent.click(button('Sign In'));
    await screen.findByText('The shop');
    expect(selectIsCustomer(store.getState())).toBe(true);
    expect(started.filter((name) => name === 'emailAuthCustomer')).toHaveLength(1);
    expect(await Keychain.getItem(LocalStore.Credentials)).toBe(stored);
    await rest();
  },
);

test('signs in with the stored credentials after a fingerprint, whatever was typed', async () => {
  await Keychain.setItem(LocalStore.Credentials, JSON.stringify(kept));
  const { email, rest } = await open();
  await waitFor(() => expect(entry('Email').value).toBe(kept.email));
  await userEvent.clear(entry('Email'));
  await userEvent.type(entry('Email'), CUSTOMERS.new);
  await press('Biometric sign in');
  await press('Touch the sensor');
  await screen.findByText('The shop');
  await waitFor(() => expect(email()).toBe(kept.email));
  expect(await Keychain.getItem(LocalStore.Credentials)).toBe(JSON.stringify(kept));
  await rest();
});

test('opens the offers after the sign-in, with the account tab behind them', async () => {
  const { rest } = await open({ onCompleteScreen: AccountStackScreens.OFFERS });
  await userEvent.type(entry('Email'), kept.email);
  await userEvent.type(entry('Password'), `${kept.password}{Enter}`);
  await screen.findByText('The shop');
  expect(navigation.getCurrentRoute()?.params).toMatchObject({
    screen: 'Home',
    params: { screen: 'Account Tab', params: { screen: 'Offers', initial: false } },
  });
  await rest();
});

test('closes when the shopper was signed in by an earlier tap', async () => {
  const { rest } = await open();
  await act(() => signIn());
  expect(await screen.findByText('The shop')).toBeTruthy();
  await rest();
});

test('keeps the form after a refused sign-in, and shows the error until the next attempt', async () => {
  const { store, rest } = await open();
  await press('Sign In');
  expect(await screen.findByText('Email is required')).toBeTruthy();
  expect(screen.getByText('Password is required')).toBeTruthy();
  await userEvent.type(entry('Email'), CUSTOMERS.new);
  await userEvent.type(entry('Password'), 'x');
  await press('Sign In');
  await waitFor(() => expect(store.getState().toasts.toasts).toHaveLength(1));
  expect(entry('Email').value).toBe(CUSTOMERS.new);
  expect(entry('Password').value).toBe('x');

  await userEvent.type(entry('Password'), `{Backspace}${PASSWORD}{Enter}`);
  await screen.findByText('The shop');
  expect(store.getState().toasts.toasts).toEqual([]);
  await rest();
});

test('reports a sign-in before the checkout, twice if it used a provider', async () => {
  const { rest } = await open({ isForcedCheckoutSignIn: true, hideSignUpOption: true });
  expect(screen.getByText('Or sign in with')).toBeTruthy();
  expect(screen.queryByRole('button', { name: 'Sign up with Email' })).toBeNull();
  await press('Continue with Google');
  await followAtGoogle('Zoë Núñez');
  await screen.findByText('The shop');
  expect(events().filter((event) => event.startsWith('checkout_force'))).toEqual([
    'checkout_force_auth_third_party_success',
    'checkout_force_sign_in_success',
  ]);
  await rest();
});
