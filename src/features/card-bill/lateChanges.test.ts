/*
 * Checks that a payment or change is held back while an earlier request, whose answer was a 504,
 * may still take effect at the bank. The sandbox delays that first request, the test then sends
 * further ones, and the bank's own card shows what was made. The notes about sent changes outlive
 * a test and even a restart of the app, so the setup has to clear them.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { authenticateUser } from '@/api/auth/authenticateUser';
import { AuthService } from '@/api/session/AuthService';
import { forgetUnfinished } from '@/api/session/unfinished';
import { selectReadStatus } from '@/core/store/reads';
import { dispatch } from '@/core/store/store';
import { testApp } from '@/testing/app';
import { PAYMENT, SCHEDULED_PAYMENT } from '@/testing/cardPayment';
import { testSandbox } from '@/testing/sandbox';
import { signIn, simulateRestart } from '@/testing/session';
import { shortenWaits } from '@/testing/shortWaits';
import { bank } from '../../../sandbox/bank/bank';
import { cancelPendingPayment, changePayment, getPendingPayments, makePayment } from './operations';

shortenWaits();
const sandbox = testSandbox();
const CARD = 'card-3307';
const PATH = `/v5/quorvel-cards/${CARD}/payments`;
let app: ReturnType<typeof testApp>;

const card = () => bank(sandbox().world)[0]?.cards[0];

const cancel = () => dispatch(cancelPendingPayment({ payload: CARD }));
const changeTo = (amount: number) => dispatch(changePayment({ payload: { ...PAYMENT, amount } }));
const pay = (amount: number) => dispatch(makePayment({ payload: { ...PAYMENT, amount } }));

beforeEach(async () => {
  // The faked date stands still until a test moves it, so a noted change never expires by itself
  // during a test.
  vi.useFakeTimers({ toFake: ['Date'] });
  // The app forgets the changes of the last test.
  await AuthService.deleteAuth();
  app = testApp();
  await signIn();
  // A leftover note for this card with another result would make the app refuse this test's
  // changes.
  await forgetUnfinished();
  Object.assign(card() ?? {}, { payment: SCHEDULED_PAYMENT });
  await dispatch(getPendingPayments({ payload: CARD }));
});
afterEach(() => {
  vi.useRealTimers();
});

/** Sends a change that reaches the bank only when the sandbox's trouble is cleared. */
async function sendLate(method: string, send: () => unknown) {
  sandbox().trouble({ path: PATH, method, status: 504, late: 60_000 });
  // Not awaited, because the request is still in doubt when the test goes on. The wait below ends
  // once the store says so.
  send();
  await vi.waitFor(() => {
    const read = selectReadStatus(app.store.getState(), getPendingPayments, { payload: CARD });
    expect(read.isInDoubt).toBe(true);
  });
}

// The two rows that make a payment first cancel the scheduled one, and that second request gets
// through. The late first request is still open: in the second row it could turn the new $50
// payment into one of $75.
test.each([
  ['a payment after a cancellation', 'DELETE', cancel, cancel, () => pay(50)],
  ['a payment after a change', 'PUT', () => changeTo(75), cancel, () => pay(50)],
  ['a change after a cancellation', 'DELETE', cancel, undefined, () => changeTo(50)],
  ['a change after another one', 'PUT', () => changeTo(75), undefined, () => changeTo(50)],
])('doesn’t send %s that the bank may still make', async (...steps) => {
  const [, method, sendFirst, sendSecond, sendLast] = steps;
  await sendLate(method, sendFirst);
  await sendSecond?.();
  const before = card()?.payment;
  const { payload } = await sendLast();
  // The refusal comes back as the operation's payload. "Two minutes" is from the text in
  // `lateChangeError`, which tells it apart from an error of the bank.
  expect(payload).toMatchObject({ messageFromData: expect.stringContaining('two minutes') });
  // `toBe` compares identity, so even replacing the payment with an equal one would fail.
  expect(card()?.payment).toBe(before);
});

test('doesn’t pay while the bank may still make a cancellation from before the app was closed', async () => {
  await sendLate('DELETE', cancel);
  // The new app starts without the old store, so only the note kept on the phone can stop the
  // payment.
  await simulateRestart();
  app = testApp();
  await authenticateUser();
  await cancel();
  const { payload } = await pay(50);
  expect(payload).toMatchObject({ messageFromData: expect.stringContaining('two minutes') });
  expect(card()?.payment).toBeUndefined();
});

test('pays when the bank can no longer make the earlier change', async () => {
  await sendLate('DELETE', cancel);
  await cancel();
  // Goes one second beyond the two minutes that the refusal names. `isOpen` is then false for the
  // late cancellation, and the payment is sent.
  vi.setSystemTime(Date.now() + 121_000);
  await pay(50);
  expect(card()?.payment?.amount).toBe(50);
});

test('sends another change at once when the bank has made the late one', async () => {
  await sendLate('PUT', () => changeTo(75));
  // Lets the delayed change through. It arrives on its own time, hence the wait for $75.
  sandbox().clearTrouble();
  await vi.waitFor(() => expect(card()?.payment?.amount).toBe(75));
  // Repeating the same change is allowed, because its result equals the noted one and can't be
  // undone by it. Its known outcome settles the doubt, so the change to $50 goes out without
  // moving the clock.
  await changeTo(75);
  await changeTo(50);
  expect(card()?.payment?.amount).toBe(50);
});
