/*
 * Tests when the offer of enhanced security appears, stays and returns. The prompt is drawn inside
 * its provider, which decides whether the offer is due and saves the answer. Each test signs in
 * and lets the requests finish before drawing, so the account is known from the start.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { expect, test } from 'vitest';
import { getAccountInfo } from '@/api/account/operations';
import { RemoteConfigDefaults } from '@/core/remote-config/defaults';
import { setConfig } from '@/core/remote-config/slice';
import { newGuest } from '@/testing/guest';
import { watchLogs } from '@/testing/logs';
import { testSandbox } from '@/testing/sandbox';
import { drawScreens, navigation } from '@/testing/screens';
import { signIn } from '@/testing/session';
import { WalletContextProvider } from './WalletContextProvider';
import { WalletEnhancedSecurityPrompt } from './WalletEnhancedSecurityPrompt';

const sandbox = testSandbox();

const Wallet = () => (
  <WalletContextProvider>
    <WalletEnhancedSecurityPrompt />
  </WalletContextProvider>
);
const Elsewhere = () => <Text>Elsewhere</Text>;

/**
 * The decline button represents the whole sheet: null means that the offer is closed.
 */
const answer = () => screen.queryByRole('button', { name: 'No Thanks' });

test('stays open while the account is loaded again, so that no tap is lost', async () => {
  const { store, rest } = await newGuest(sandbox().world);
  await signIn();
  await rest();
  drawScreens(store, { Wallet });
  const button = answer();
  act(() => void store.dispatch(getAccountInfo()));
  // Compares the element itself and not just its presence. A sheet that closed and opened again
  // would have a new button, and a tap begun on the old one would be lost. The first check runs
  // while the account is loading, the second after it.
  expect(answer()).toBe(button);
  await act(rest);
  expect(answer()).toBe(button);
});

test('doesn’t offer enhanced security while it is missing from the settings', async () => {
  const { store, rest } = await newGuest(sandbox().world);
  await signIn();
  await rest();
  store.dispatch(setConfig({ ...RemoteConfigDefaults, enhancedSecuritySettingsEnabled: false }));
  drawScreens(store, { Wallet });
  expect(answer()).toBeNull();
  // The offer must appear as soon as the setting is back, without drawing the screen again.
  act(() => void store.dispatch(setConfig(RemoteConfigDefaults)));
  expect(answer()).not.toBeNull();
});

test('asks again at the next visit, not at once, when saving the answer fails', async () => {
  watchLogs();
  const { store, rest } = await newGuest(sandbox().world);
  await signIn();
  await rest();
  drawScreens(store, { Wallet, Elsewhere });
  sandbox().trouble({ path: '/v5/account/enhanced-security', status: 500 });
  // In the first round the save fails, so the offer returns at the next visit. In the second round
  // it succeeds, so the offer stays away.
  for (const isAskedAgain of [true, false]) {
    fireEvent.click(answer() as HTMLElement);
    await act(rest);
    // Holds in both rounds: even after a failed save, the sheet stays closed during the current
    // visit.
    expect(answer()).toBeNull();
    // Leaving the screen and coming back counts as the next visit, which makes the prompt forget
    // that it was answered.
    act(() => navigation.navigate('Elsewhere'));
    act(() => navigation.goBack());
    expect(answer() !== null).toBe(isAskedAgain);
  }
});
