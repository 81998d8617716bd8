import { act, renderHook } from '@testing-library/react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { AppState, type AppStateStatus } from '@/platform/appState';
import { Linking } from '@/platform/linking';
import { useOpenLinkOnce } from './useOpenLinkOnce';
import { usePushNotificationPayload } from './usePushNotificationPayload';

let enter: (state: AppStateStatus) => void;

beforeEach(() => {
  vi.useFakeTimers();
  vi.spyOn(Linking, 'initialUrl').mockResolvedValue(null);
  vi.spyOn(Linking, 'open').mockResolvedValue();
  vi.spyOn(AppState, 'onChange').mockImplementation((listener) => {
    enter = listener;
    return () => {};
  });
  renderHook(() => usePushNotificationPayload(useOpenLinkOnce()));
});
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

const pass = (milliseconds: number, event?: () => void) =>
  act(async () => {
    event?.();
    await vi.advanceTimersByTimeAsync(milliseconds);
  });
const openedLinks = () => vi.mocked(Linking.open).mock.calls.flat();

test('looks for a launch link six times, then stops', async () => {
  await pass(60_000);
  expect(Linking.initialUrl).toHaveBeenCalledTimes(6);
  expect(openedLinks()).toEqual([]);
});

const launchedBy = (url: string) => vi.mocked(Linking.initialUrl).mockResolvedValue(url);

test('opens a launch link that arrives late, but only once', async () => {
  await pass(1000);
  launchedBy('quorvel://p/1');
  await pass(1000);
  expect(openedLinks()).toEqual(['quorvel://p/1']);
  await pass(10, () => enter('active'));
  launchedBy('quorvel://p/2');
  await pass(10, () => enter('active'));
  expect(openedLinks()).toEqual(['quorvel://p/1']);
});

test('opens a web address that launched the app in the app, not in a browser', async () => {
  launchedBy('https://staging.quorvel.test/p/3?utm_source=mail');
  await pass(1000);
  expect(openedLinks()).toEqual(['quorvel://p/3?utm_source=mail']);
});

test('opens the next link if one fails, and ignores links that don’t lead to a page', async () => {
  vi.mocked(Linking.open).mockRejectedValueOnce(new Error('No app for it'));
  const noPages = ['javascript:alert(1)', 'quorvel://payment?redirectResult=X6XtfGC3%21Y'];
  for (const url of [...noPages, 'quorvel://p/1', 'quorvel://p/1', 'quorvel://p/2']) {
    launchedBy(url);
    await pass(10, () => enter('active'));
  }
  expect(openedLinks()).toEqual(['quorvel://p/1', 'quorvel://p/2']);
});
