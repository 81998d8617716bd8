/*
 * Checks which browser package the phone's code hands to Expo on Android, in the order default,
 * preferred, first of the list. Both native modules are mocked, and the tested module is loaded
 * after that by its full file name.
 */
import { openBrowserAsync } from 'expo-web-browser';
import { expect, test, vi } from 'vitest';

/**
 * The mock factories run before the rest of this file, so what they share has to be hoisted with
 * them.
 */
const phone = vi.hoisted(() => ({ browsers: {} }));
vi.mock('react-native', () => ({
  AppState: { addEventListener: () => ({ remove() {} }) },
  Platform: { OS: 'android' },
}));
vi.mock('expo-web-browser', () => ({
  getCustomTabsSupportingBrowsersAsync: async () => phone.browsers,
  openBrowserAsync: vi.fn(async () => ({ type: 'cancel' })),
  WebBrowserPresentationStyle: {},
  WebBrowserResultType: { OPENED: 'opened' },
}));
const { InAppBrowser } = await vi.importActual<typeof import('./browser')>('./browser.ts');

test.each([
  ['the default browser', { defaultBrowserPackage: 'fox', preferredBrowserPackage: 'blue' }, 'fox'],
  [
    'a browser with custom tabs',
    { defaultBrowserPackage: null, preferredBrowserPackage: 'blue' },
    'blue',
  ],
  ['any browser', { defaultBrowserPackage: null, preferredBrowserPackage: null }, 'red'],
])('opens a page on Android in %s', async (_, browsers, named) => {
  // "red" comes first in the list, so it wins only when both other values are null.
  phone.browsers = { ...browsers, browserPackages: ['red', 'blue', 'fox'] };
  expect(await InAppBrowser.isAvailable()).toBe(true);
  await InAppBrowser.open('https://quorvel.test/p/1/', {});
  expect(vi.mocked(openBrowserAsync).mock.lastCall?.[1]).toMatchObject({ browserPackage: named });
});
