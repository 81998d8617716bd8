/*
 * Checks when a screen repeats its two reads as its data ages. Each step moves a fake clock, lets
 * the shopper do something and compares the operations that this started. Time adds up across the
 * steps of a test, and a successful read makes its data new again.
 */
import { act, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { HttpErrorResponseModel, type ServiceResult } from '@/core/errors/requestError';
import { operation } from '@/core/store/operation';
import { useRead } from '@/core/store/useRead';
import { EventBus, ONLY_FAILED_DATA } from '@/platform/eventBus';
import { testApp } from '@/testing/app';
import { drawScreens, navigation } from '@/testing/screens';
import { Loaded } from './Loaded';

const MINUTE = 60_000;
const failure = { error: HttpErrorResponseModel({ status: 500 }), status: 500 };
const bill = { data: 'bill', status: 200 };
/**
 * Answers for the next calls of `getBill`, first one first. Once the list is empty, it succeeds
 * with `bill`.
 */
const answers: ServiceResult<string>[] = [];
const getBill = operation('getBill', async () => answers.shift() ?? bill);
const getPayments = operation('getPayments', async () => bill);

function Bill() {
  const reads = [useRead(getBill, undefined), useRead(getPayments, undefined)];
  return (
    <Loaded failure="Your bill didn’t load." reads={reads}>
      <Text>Your bill</Text>
    </Loaded>
  );
}
const Elsewhere = () => <Text>Elsewhere</Text>;

let app: ReturnType<typeof testApp>;
beforeEach(async () => {
  // Only `Date` is faked, so real timers still run while the app comes to rest.
  vi.useFakeTimers({ toFake: ['Date'] });
  app = testApp();
  drawScreens(app.store, { Bill, Elsewhere });
  await act(app.rest);
});
afterEach(() => {
  vi.useRealTimers();
});

/** Returns the operations that are started by what the shopper does after some minutes. */
async function startedAfter(minutes: number, change: () => void) {
  app.started.length = 0;
  vi.setSystemTime(Date.now() + minutes * MINUTE);
  act(change);
  // The old content must stay while the reads run, and also after one has failed.
  screen.getByText('Your bill');
  await act(app.rest);
  screen.getByText('Your bill');
  return app.started;
}
const comeBack = () => EventBus.emit('data:outdated', Date.now());

test('reads old data again when the shopper returns to the screen or to the app', async () => {
  expect(await startedAfter(4, () => navigation.navigate('Elsewhere'))).toEqual([]);
  expect(await startedAfter(0, () => navigation.goBack())).toEqual([]);
  // The data is now 8 minutes old. At 4 minutes, going back to the screen was too early to repeat
  // anything.
  expect(await startedAfter(4, comeBack)).toEqual(['getBill', 'getPayments']);

  expect(await startedAfter(0, () => navigation.navigate('Elsewhere'))).toEqual([]);
  // `Elsewhere` is in front, so the return to the app reads nothing for the covered screen. Going
  // back to it does.
  expect(await startedAfter(30, comeBack)).toEqual([]);
  expect(await startedAfter(0, () => navigation.goBack())).toEqual(['getBill', 'getPayments']);
});

test('keeps the data when reading it again fails, and repeats only that when the connection is back', async () => {
  answers.push(failure);
  expect(await startedAfter(30, comeBack)).toEqual(['getBill', 'getPayments']);
  const reconnect = () => EventBus.emit('data:outdated', ONLY_FAILED_DATA);
  expect(await startedAfter(0, reconnect)).toEqual(['getBill']);
  // The repeated `getBill` has succeeded, so no failed data is left.
  expect(await startedAfter(0, reconnect)).toEqual([]);
});
