/*
 * Checks three reasons for `withRetries` to give up after one attempt.
 */
import { expect, test, vi } from 'vitest';
import { HttpErrorResponseModel } from '@/core/errors/requestError';
import { changeShopper } from '@/core/store/shopperChange';
import { withRetries } from './withRetries';

test('doesn’t retry a request after the shopper has changed', async () => {
  const ask = vi.fn(async () => {
    // `withRetries` starts watching the shopper before it calls this, so it notices the change.
    changeShopper();
    return { error: HttpErrorResponseModel() };
  });
  await withRetries(ask);
  expect(ask).toHaveBeenCalledOnce();
});

test('doesn’t retry a refused request, because too many wrong passwords lock the account', async () => {
  // The status has to be on the result itself, where `withRetries` reads it.
  const ask = vi.fn(async () => ({ status: 401, error: HttpErrorResponseModel() }));
  await withRetries(ask);
  expect(ask).toHaveBeenCalledOnce();
});

test('doesn’t retry a request that hung for 30 seconds', async () => {
  vi.useFakeTimers({ toFake: ['Date'] });
  const ask = vi.fn(async () => {
    // Moves the clock past the 20-second limit without really waiting.
    vi.setSystemTime(Date.now() + 30_000);
    return { error: HttpErrorResponseModel() };
  });
  await withRetries(ask);
  vi.useRealTimers();
  expect(ask).toHaveBeenCalledOnce();
});
