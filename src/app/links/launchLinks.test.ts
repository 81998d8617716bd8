/*
 * Checks how the link that launched the app is found and opened. The two hooks run together as in
 * `start`: one asks `Linking.takeLink` repeatedly, the other opens what it gets, at most once.
 * Faked timers let a minute of waiting pass at once.
 */
import { act, renderHook } from '@testing-library/react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { InAppBrowser } from '@/platform/browser';
import { Linking } from '@/platform/linking';
import { useOpenLinkOnce } from './useOpenLinkOnce';
import { usePushNotificationPayload } from './usePushNotificationPayload';

beforeEach(() => {
  vi.useFakeTimers();
  vi.spyOn(Linking, 'takeLink').mockReturnValue(null);
  vi.spyOn(Linking, 'open').mockResolvedValue();
});
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

const start = () => renderHook(() => usePushNotificationPayload(useOpenLinkOnce()));
/**
 * The asynchronous variant also lets promises settle between timers, and `act` applies the
 * resulting updates.
 */
const pass = (milliseconds: number) => act(() => vi.advanceTimersByTimeAsync(milliseconds));
const openedLinks = () => vi.mocked(Linking.open).mock.calls.flat();

test('looks for a launch link six times, then stops', async () => {
  start();
  await pass(60_000);
  expect(Linking.takeLink).toHaveBeenCalledTimes(6);
  expect(openedLinks()).toEqual([]);
});

const launchedBy = (url: string) => vi.mocked(Linking.takeLink).mockReturnValue(url);

test('opens a launch link that arrives late, but only once', async () => {
  start();
  await pass(1000);
  launchedBy('quorvel://p/1');
  // The mock keeps returning the same link, so a single opening shows that the first success ends
  // the matter.
  await pass(60_000);
  expect(openedLinks()).toEqual(['quorvel://p/1']);
});

const SITE = 'https://staging.quorvel.test/';

// What follows the site's address is kept as it is, including the query. The leading slash of
// "/cart/" therefore gives three slashes in the app's link.
test.each([
  ['p/3?utm_source=mail', 'quorvel://p/3?utm_source=mail'],
  ['/cart/', 'quorvel:///cart/'],
  ['?utm_source=mail', 'quorvel://?utm_source=mail'],
])('opens the page "%s" of the web site in the app, not in a browser', async (page, link) => {
  start();
  launchedBy(SITE + page);
  await pass(1000);
  expect(openedLinks()).toEqual([link]);
});

test('opens a page of the web site that the app doesn’t have in a browser', async () => {
  const browser = vi.spyOn(InAppBrowser, 'open').mockResolvedValue();
  start();
  launchedBy(`${SITE}sale/summer`);
  await pass(1000);
  expect(browser.mock.lastCall?.[0]).toBe(`${SITE}sale/summer`);
  expect(openedLinks()).toEqual([]);
});

test('opens the next link if one fails, and ignores links that don’t lead to a page', async () => {
  vi.mocked(Linking.open).mockRejectedValueOnce(new Error('No app for it'));
  const { result } = renderHook(useOpenLinkOnce);
  const noPages = ['javascript:alert(1)', 'quorvel://payment?redirectResult=X6XtfGC3%21Y'];
  for (const url of [...noPages, 'quorvel://p/1', 'quorvel://p/2', 'quorvel://p/3']) {
    result.current(url);
    // Lets a failed opening be noticed before the next link comes.
    await pass(0);
  }
  // Rejected calls are listed too: the first product link failed, the second opened, and so the
  // third was ignored.
  expect(openedLinks()).toEqual(['quorvel://p/1', 'quorvel://p/2']);
});
