/*
 * Renders a component that throws on demand inside the error boundary and checks what the shopper
 * can do next. `isBroken` decides whether another try succeeds, so a test can repair the component
 * between two presses. The tests cover the error reports, the way from retrying to resetting, the
 * hidden gesture that reveals the message, and the deletion of stored data.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { Keychain } from '@/api/session/Keychain';
import { LocalStore } from '@/core/config/storageKeys';
import { KeyValueStore } from '@/platform/keyValueStore';
import { restartApp } from '@/platform/restart';
import { ErrorBoundary } from './ErrorBoundary';

// Replaces the restart with a mock, so the reset test can count its calls.
vi.mock('@/platform/restart');

/**
 * Read at each render, so a change takes effect only when the boundary tries again.
 */
let isBroken: boolean;

function Screen() {
  if (isBroken) throw new Error('No such tent');
  return 'All is well';
}

const show = () =>
  render(
    <ErrorBoundary>
      <Screen />
    </ErrorBoundary>,
  );
const press = (name: string) => fireEvent.click(screen.getByRole('button', { name }));

beforeEach(() => {
  isBroken = true;
});
afterEach(() => vi.unstubAllEnvs());

test('reports an error while rendering, with the component that threw it', () => {
  globalThis.__reports = [];
  show();
  const reported = globalThis.__reports.filter(({ call }) => call === 'recordError');
  // One error yields two reports in this order. The second carries a longer text in which the name
  // of the failing component must occur.
  expect(reported.map(({ details }) => details[1])).toEqual([
    'ErrorBoundary',
    expect.stringContaining('Screen'),
  ]);
});

test('offers another try, and a reset of the app after two failed tries', () => {
  show();
  expect(screen.getByText('No such tent')).toBeTruthy();
  press('Try Again');
  expect(screen.queryByRole('button', { name: 'Reset App' })).toBeNull();
  press('Try Again');
  expect(screen.getByRole('button', { name: 'Reset App' })).toBeTruthy();
  isBroken = false;
  press('Try Again');
  expect(screen.getByText('All is well')).toBeTruthy();
});

function tap(fingers: number, times: number) {
  const target = screen.getByText('Something went wrong.');
  const touches = Array.from({ length: fingers }, (_, identifier) => ({ identifier, target }));
  for (let count = 0; count < times; count += 1) {
    fireEvent.touchStart(target, { touches, changedTouches: touches, targetTouches: touches });
    fireEvent.touchEnd(target, { touches: [], changedTouches: touches, targetTouches: [] });
  }
}

test('shows the error message after seven quick taps with three fingers', () => {
  // Only the date is faked. It stands still between taps, so they count as quick until the test
  // moves it.
  vi.useFakeTimers({ toFake: ['Date'] });
  vi.stubEnv('EXPO_PUBLIC_APP_ENV', 'production');
  show();
  const message = () => screen.queryByText('No such tent');
  tap(2, 9);
  tap(3, 6);
  // Six taps are counted by now. A pause of 1001 ms exceeds the limit of 1000, so the next tap is
  // number one, and six more make seven.
  vi.setSystemTime(Date.now() + 1001);
  tap(3, 1);
  expect(message()).toBeNull();
  tap(3, 6);
  expect(message()).toBeTruthy();
  // The eighth tap in the run triggers the gesture again, which hides the message.
  tap(3, 1);
  expect(message()).toBeNull();
  vi.useRealTimers();
});

test('a reset deletes all stored data and restarts the app, if the shopper confirms it', async () => {
  await Keychain.setItem(LocalStore.RefreshToken, 'token');
  await KeyValueStore.setItem('onboardingComplete', 'true');
  show();
  press('Try Again');
  press('Try Again');

  press('Reset App');
  press('Cancel');
  expect(await Keychain.getItem(LocalStore.RefreshToken)).toBe('token');

  press('Reset App');
  press('OK');
  // The restart follows the asynchronous deletion, so once it has been called, the stores can be
  // checked.
  await vi.waitFor(() => expect(restartApp).toHaveBeenCalledOnce());
  expect(await Keychain.getItem(LocalStore.RefreshToken)).toBeNull();
  expect(await KeyValueStore.getAllKeys()).toEqual([]);
});
