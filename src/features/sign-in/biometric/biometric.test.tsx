/*
 * Checks the label for the phone's biometrics and the hook that asks for a fingerprint by itself.
 * The platform's biometric calls are replaced by spies, so each test decides what the phone
 * reports, and the keychain shows what became of the credentials afterwards.
 */
import { renderHook, waitFor } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { Keychain } from '@/api/session/Keychain';
import { LocalStore } from '@/core/config/storageKeys';
import { Biometrics } from '@/platform/biometrics';
import { testApp } from '@/testing/app';
import { watchLogs } from '@/testing/logs';
import { useBioAuthHardwareLabel } from './hardware';
import { useLocalAuthentication } from './useLocalAuthentication';

// Without this, a spied result would carry over into the next test.
afterEach(() => vi.restoreAllMocks());

test.each([
  [[1], 'Use Fingerprint recognition'],
  [[2, 1], 'Use Facial or Fingerprint recognition'],
  [[3], 'Use Iris recognition'],
])('on a phone with the biometrics %j, the label is "%s"', async (kinds, label) => {
  vi.spyOn(Biometrics, 'kinds').mockResolvedValue(kinds);
  const { result } = renderHook(() => useBioAuthHardwareLabel());
  // The kinds arrive asynchronously, so the first render has an empty label. The order of the
  // kinds is kept: [2, 1] names Facial before Fingerprint.
  expect(result.current).toBe('');
  await waitFor(() => expect(result.current).toBe(label));
});

const KEPT = '{"email":"jo@x.com","password":"secret"}';

/** Renders a page that asks for a fingerprint at once, with a new callback for each render. */
function showPage() {
  const { store, started } = testApp();
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store}>{children}</Provider>
  );
  // The inline callback is a new function on every render, so a hook that asked again whenever its
  // callback changed would be caught by the rerenders below.
  const { rerender } = renderHook(() => useLocalAuthentication(() => {}), { wrapper });
  return { started, rerender };
}

beforeEach(() => Keychain.setItem(LocalStore.Credentials, KEPT));

test('asks only once when the shopper cancels the fingerprint prompt, and keeps the credentials', async () => {
  const logged = watchLogs();
  const check = vi
    .spyOn(Biometrics, 'authenticate')
    .mockResolvedValue({ success: false, error: 'user_cancel' });
  const { started, rerender } = showPage();
  // The cancellation must have been handled before the rerenders, or they would only show that no
  // second prompt opens while the first is pending.
  await waitFor(() => expect(logged()).toContain('user_cancel'));
  rerender();
  rerender();
  expect(check).toHaveBeenCalledOnce();
  expect(started).toEqual([]);
  expect(await Keychain.getItem(LocalStore.Credentials)).toBe(KEPT);
});

// Unlike a cancellation, which resolves with success false, this check rejects, and only then are
// the credentials removed.
test('deletes the credentials when the fingerprint check fails with an error', async () => {
  watchLogs();
  vi.spyOn(Biometrics, 'authenticate').mockRejectedValue(new Error('No sensor'));
  const { started } = showPage();
  await waitFor(async () => expect(await Keychain.getItem(LocalStore.Credentials)).toBeNull());
  expect(started).toEqual([]);
});
