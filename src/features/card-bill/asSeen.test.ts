/*
 * Checks that a payment is refused if loading the present state took too long. The fake `load`
 * moves the clock forward, and the test then runs the check that `sendAsSeen` hands out.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { testApp } from '@/testing/app';
import { type Check, sendAsSeen } from './asSeen';

afterEach(() => {
  vi.useRealTimers();
});

test.each([
  [0, undefined],
  [60, expect.stringMatching(/^Nothing was sent/)],
])(
  'only sends a payment if the check before it took less than a minute: %i',
  async (minutes, reason) => {
    // Only the date is faked, so promises and timers still run normally.
    vi.useFakeTimers({ toFake: ['Date'] });
    testApp();
    let check: Check | undefined;
    const subject = {
      load: async () => vi.setSystemTime(Date.now() + minutes * 60_000),
      current: () => ({}),
      // The same text before and after, so only the time can cause a refusal.
      describe: () => '$35.00',
      title: '',
      question: () => '',
      yes: '',
    };
    sendAsSeen({}, subject, (_, isUnchanged) => {
      check = isUnchanged;
    });
    const refusal = await check?.();
    expect(refusal?.error?.messageFromData).toEqual(reason);
  },
);
