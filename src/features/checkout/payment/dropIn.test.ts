/*
 * Checks the parts of the payment sheet's configuration that depend on the amount, the kind of
 * shopper and the build.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { getAdyenConfiguration } from './dropIn';

afterEach(() => vi.unstubAllEnvs());

const configure = (isGuest = false) =>
  getAdyenConfiguration({
    isGuest,
    // As a floating-point number, 1.15 * 100 is slightly less than 115.
    amountToApply: 1.15,
    hideCvc: false,
    hideCvcStoredCard: false,
  });

test('asks for the exact amount in cents', () => {
  // Cutting off the fraction instead of rounding would give 114.
  expect(configure().amount?.value).toBe(115);
});

test('only offers customers to store a card', () => {
  const offers = [true, false].map((isGuest) => configure(isGuest).card?.showStorePaymentField);
  expect(offers).toEqual([false, true]);
});

test.each([
  ['production', 'live-us', 1],
  ['development', 'test', 3],
])('a %s build takes payments in the environment %s', (build, environment, googlePay) => {
  // The build is stubbed long after the import, so the configuration has to read it at each call.
  vi.stubEnv('EXPO_PUBLIC_APP_ENV', build);
  expect(configure()).toMatchObject({
    environment,
    googlepay: { googlePayEnvironment: googlePay },
  });
});
