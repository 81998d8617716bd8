/*
 * Follows settings from a stubbed network answer through the fetch and the reducer into the store,
 * and checks the selectors and the version comparison that build on them. The fetch tests share a
 * store that is rebuilt before each test. The selector tests need no store: they pass a hand-made
 * state that holds the defaults plus a few changes.
 */
import { combineReducers, configureStore } from '@reduxjs/toolkit';
import { beforeEach, expect, test, vi } from 'vitest';
import type { RootState } from '@/core/store/state';
import { type AppStore, connectStore } from '@/core/store/store';
import { AppInfo } from '@/platform/appInfo';
import { RemoteConfigDefaults, type RemoteConfiguration } from './defaults';
import { getRemoteConfig } from './fetch';
import { selectIsFeatureEnabled } from './flags';
import {
  createSelectAuthButtonSignInMessage,
  selectAlgoliaSearchDelayValue,
  selectEnhancedSecurityTimeoutValue,
  selectHasMinimumAppVersionError,
  selectIsGiftCardQuickAddShown,
  selectNotice,
} from './selectors';
import { remoteConfigReducer } from './slice';
import { VersionUtility } from './version';

// The minimum-version selector reads this global and reports no error while it is empty, so the
// test needs a known version.
AppInfo.version = '2.1.0';

/**
 * `changes` is loosely typed so that a test can store a value of the wrong type, such as "true"
 * for a flag.
 */
const stateWith = (changes: object) =>
  ({ remoteConfig: { config: { ...RemoteConfigDefaults, ...changes } } }) as RootState;

let store: AppStore;

beforeEach(() => {
  // Removes the fetch and console spies that an earlier test set.
  vi.restoreAllMocks();
  store = configureStore({
    reducer: combineReducers({ remoteConfig: remoteConfigReducer }),
  }) as unknown as AppStore;
  // getRemoteConfig takes no store but uses the shared `dispatch`, so the new store must be
  // connected before a test fetches.
  connectStore(store);
});

/**
 * The body of a Response can be read only once, so call this again for each further fetch.
 */
const answer = (values: object) =>
  vi.spyOn(globalThis, 'fetch').mockResolvedValue(new Response(JSON.stringify(values)));

test('converts fetched values to the types of their defaults, and ignores unknown settings', async () => {
  // The default decides the type: "48" becomes 48 and 12 becomes "12". `madeUp` is left out
  // because only the keys of the defaults are copied.
  answer({ paginationCount: '48', liveChatEnabled: 'false', notice: 12, madeUp: true });
  await getRemoteConfig();
  expect(store.getState().remoteConfig.config).toEqual({
    ...RemoteConfigDefaults,
    paginationCount: 48,
    liveChatEnabled: false,
    notice: '12',
  } satisfies RemoteConfiguration);
});

test('keeps the current settings when a fetch fails', async () => {
  answer({ notice: 'Open late' });
  await getRemoteConfig();
  vi.spyOn(globalThis, 'fetch').mockRejectedValue(new Error('offline'));
  const logged = vi.spyOn(console, 'error').mockImplementation(() => {});
  // The failure is caught inside, before anything is dispatched, so this call resolves and the
  // first notice stays.
  await getRemoteConfig();
  expect(selectNotice(store.getState())).toBe('Open late');
  expect(logged).toHaveBeenCalled();
});

// Parts are compared as numbers, so 10 is above 9. If all shared parts are equal, the shorter
// version is older. A fourth part is ignored, and a part that isn't a number ranks below 0.
test.each([
  ['2.0.10', '2.0.9', 1],
  ['01.2', '1.2', 0],
  ['2.1', '2.1.0', -1],
  ['2.1.0', '2.1', 1],
  ['1.2.3.9', '1.2.3.1', 0],
  ['2.x', '2.0', -1],
  ['2.x', '2.y', 0],
  ['', '0', 0],
  [undefined, '1', -1],
])('comparing version %s with %s returns %i', (a, b, expected) => {
  expect(VersionUtility.compare(a, b)).toBe(expected);
});

test('only the boolean true turns a feature on', () => {
  expect(selectIsFeatureEnabled(stateWith({}), 'savedTabEnabled')).toBe(true);
  for (const value of ['true', 1, false]) {
    expect(selectIsFeatureEnabled(stateWith({ savedTabEnabled: value }), 'savedTabEnabled')).toBe(
      false,
    );
  }
  // Plain indexing finds the inherited constructor function here, which isn't `true`.
  expect(selectIsFeatureEnabled(stateWith({}), 'constructor' as never)).toBe(false);
});

test('converts units, compares versions and picks messages in selectors', () => {
  const standard = stateWith({});
  expect(selectAlgoliaSearchDelayValue(standard)).toBe(1100);
  expect(selectEnhancedSecurityTimeoutValue(standard)).toBe(1_800_000);
  expect(selectHasMinimumAppVersionError(standard)).toBe(false);
  // 2.1.0 is installed, so a minimum of 2.1.1 makes it too old.
  expect(selectHasMinimumAppVersionError(stateWith({ minimumAppVersion: '2.1.1' }))).toBe(true);

  const quickAdd = (placement: string) =>
    selectIsGiftCardQuickAddShown(stateWith({ giftCardQuickAddPlacement: placement }));
  expect(['top', 'bottom', 'TOP', 'hidden', ''].map(quickAdd)).toEqual([
    true,
    true,
    false,
    false,
    false,
  ]);

  const messages = stateWith({ appleSignInMessage: 'No Apple', googleSignInMessage: 'No Google' });
  const selectMessage = createSelectAuthButtonSignInMessage();
  expect(selectMessage(messages, 'Google')).toBe('No Google');
  expect(selectMessage(messages, 'Unknown')).toBe('');
});
