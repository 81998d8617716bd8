/*
 * Renders the hook with different stored values and checks that it leaves "unknown" for the right
 * status. Only the exact text "true" counts as complete; missing, damaged or unreadable values
 * lead to onboarding.
 */
import { renderHook, waitFor } from '@testing-library/react';
import { beforeEach, expect, test, vi } from 'vitest';
import { AsyncStorageKeys } from '@/core/config/storageKeys';
import { KeyValueStore } from '@/platform/keyValueStore';
import { useOnboardingComplete } from './useOnboardingComplete';

beforeEach(() => KeyValueStore.clear());

async function statusWith(stored?: string) {
  if (stored) await KeyValueStore.setItem(AsyncStorageKeys.ONBOARDING_COMPLETE, stored);
  const { result } = renderHook(useOnboardingComplete);
  // The value is read asynchronously after the first render, so no status can be known yet.
  expect(result.current.onboardingStatus).toBe('unknown');
  await waitFor(() => expect(result.current.onboardingStatus).not.toBe('unknown'));
  return result.current;
}

test.each([
  [undefined, 'incomplete'],
  ['false', 'incomplete'],
  ['{torn', 'incomplete'],
  ['true', 'complete'],
])('with the stored value %s, onboarding is %s', async (stored, onboardingStatus) => {
  expect(await statusWith(stored)).toEqual({ onboardingStatus, authStatus: 'unauthenticated' });
});

test('starts even if the stored value can’t be read', async () => {
  // A failed read must still end in a status, or the app would stay at "unknown".
  vi.spyOn(KeyValueStore, 'getItem').mockRejectedValueOnce(new Error('The disk is full'));
  expect(await statusWith()).toMatchObject({ onboardingStatus: 'incomplete' });
});
