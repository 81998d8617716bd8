import { act, renderHook } from '@testing-library/react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { AppState, type AppStateStatus } from '@/platform/appState';
import { Linking } from '@/platform/linking';
import { useLinkOpener } from './useLinkOpener';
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
  renderHook(() => usePushNotificationPayload(useLinkOpener()));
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
const handedOver = () => vi.mocked(Linking.open).mock.calls.flat();

test('a start without a link looks for it six times', async () => {
  await pass(60_000);
  expect(Linking.initialUrl).toHaveBeenCalledTimes(6);
  expect(handedOver()).toEqual([]);
});

const launchedBy = (url: string) => vi.mocked(Linking.initialUrl).mockResolvedValue(url);

test('a link that the phone tells late is handed over, once', async () => {
  await pass(1000);
  launchedBy('quorvel://p/1');
  await pass(1000);
  expect(handedOver()).toEqual(['quorvel://p/1']);
  await pass(10, () => enter('active'));
  launchedBy('quorvel://p/2');
  await pass(10, () => enter('active'));
  expect(handedOver()).toEqual(['quorvel://p/1']);
});

test('a web address that launched the app is followed in the app, whichever browser is there', async () => {
  launchedBy('https://staging.quorvel.test/p/3?utm_source=mail');
  await pass(1000);
  expect(handedOver()).toEqual(['quorvel://p/3?utm_source=mail']);
});

test('after one that the phone refuses, the next link is tried; what is no link to a page never is', async () => {
  vi.mocked(Linking.open).mockRejectedValueOnce(new Error('No app for it'));
  const noPages = ['javascript:alert(1)', 'quorvel://payment?redirectResult=X6XtfGC3%21Y'];
  for (const url of [...noPages, 'quorvel://p/1', 'quorvel://p/1', 'quorvel://p/2']) {
    launchedBy(url);
    await pass(10, () => enter('active'));
  }
  expect(handedOver()).toEqual(['quorvel://p/1', 'quorvel://p/2']);
});
