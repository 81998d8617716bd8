/*
 * Runs the payment and AutoPay operations against a sandbox bank whose requests and answers can be
 * lost, delayed or refused. A test usually sets up the trouble first, then dispatches an
 * operation, and compares what the store tells the customer with what the bank holds. All tests
 * share one card and the `app` variable, so the setup before each test resets both. Tests about
 * doubt hold a request back, wait until the store reports the doubt, and call `clearTrouble` to
 * let things go on.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { EnhancedSecurity } from '@/api/account/models';
import { getAccountInfo } from '@/api/account/operations';
import { authenticateUser } from '@/api/auth/authenticateUser';
import { httpClient } from '@/api/http/client';
import { AuthService } from '@/api/session/AuthService';
import { forgetUnfinished } from '@/api/session/unfinished';
import { UIMessages } from '@/core/constants/messages';
import { selectToast } from '@/core/messages/toasts';
import { sleep } from '@/core/sleep';
import { untilSettled } from '@/core/store/operation';
import { selectReadStatus } from '@/core/store/reads';
import { dispatch } from '@/core/store/store';
import { testApp } from '@/testing/app';
import { PAYMENT, SCHEDULED_PAYMENT } from '@/testing/cardPayment';
import { makeLate, repeatLate } from '@/testing/late';
import { testSandbox } from '@/testing/sandbox';
import { CUSTOMERS, signIn, simulateRestart } from '@/testing/session';
import { shortenWaits } from '@/testing/shortWaits';
import { accounts } from '../../../sandbox/accounts';
import { bank, NO_AUTO_PAY } from '../../../sandbox/bank/bank';
import {
  cancelAutoPaySubmit,
  cancelAutoPayVerify,
  getAutomaticPaymentConfig,
  manageAutoPaySubmit,
  putAutoPayOnHoldVerify,
  setUpAutoPaySubmit,
} from './autoPayOperations';
import { AutoPaymentTypes, CardFundingAccountModel } from './models';
import {
  cancelPendingPayment,
  changePayment,
  makePayment,
  selectPaymentIsInDoubt,
} from './operations';
import {
  selectHasAutoPay,
  selectMakeAPaymentError,
  selectPendingPaymentDetails,
  selectVerifyResponseMessage,
} from './selectors';
import { tellUnseenOutcomes } from './unseenOutcomes';

shortenWaits();
const sandbox = testSandbox();
const CARD = 'card-3307';
const PATH = `/v5/quorvel-cards/${CARD}/payments`;
/**
 * Replaced before each test and again by `restartWhilePaying`. Helpers therefore read `app.store`
 * when they are called instead of keeping a store.
 */
let app: ReturnType<typeof testApp>;

/**
 * Looks the card up on each call, so that an expectation sees what the bank holds at that moment.
 */
const card = () => bank(sandbox().world)[0]?.cards[0];

beforeEach(async () => {
  // The app forgets the changes of the last test.
  await AuthService.deleteAuth();
  app = testApp();
  await signIn(CUSTOMERS.cardHolder);
  await forgetUnfinished();
  // Each test starts without a payment and with NO_AUTO_PAY. Tests that need something else
  // overwrite these fields in the same way.
  Object.assign(card() ?? {}, { payment: undefined, autoPay: NO_AUTO_PAY });
  // Only Date is faked. Real timers keep running, so waits and retries go on, while a test can
  // jump ahead with `setSystemTime`.
  vi.useFakeTimers({ toFake: ['Date'] });
});

afterEach(() => {
  vi.useRealTimers();
});

test('finds a payment at the bank when the response is lost', async () => {
  // With 'answer' the bank carries out the request and only its response is lost. With 'request',
  // as in later tests, the request itself is lost.
  sandbox().trouble({ path: PATH, method: 'POST', drop: 'answer' });
  const made = await dispatch(makePayment({ payload: PAYMENT })).unwrap();
  expect(made.effectiveDate).toBe('2099-01-15');
  await app.rest();
  expect(selectPendingPaymentDetails(app.store.getState(), CARD)).toMatchObject({
    amount: '$35.00',
    paymentDate: 'January 15',
  });
});

test('accepts a payment that the phone sent twice, even though the second one was refused', async () => {
  // Puts the payment at the bank directly, as if a first copy of the request had arrived. The same
  // payment then counts as made, while one of $50.00 instead of $35.00 is a real conflict and
  // keeps its 409.
  Object.assign(card() ?? {}, {
    payment: SCHEDULED_PAYMENT,
  });
  await dispatch(makePayment({ payload: PAYMENT })).unwrap();
  await expect(
    dispatch(makePayment({ payload: { ...PAYMENT, amount: 50 } })).unwrap(),
  ).rejects.toMatchObject({ status: 409 });
});

test('pays only once after two taps, and shows the payment before the bank lists it', async () => {
  // Reading the payments fails, so the details expected below have to come from the payment
  // operation itself, not from the bank's list.
  sandbox().trouble({ path: PATH, method: 'GET', status: 500, times: 9 });
  // Both are dispatched before either has finished. The second must neither pay again nor leave an
  // error behind.
  await Promise.all([
    dispatch(makePayment({ payload: PAYMENT })),
    dispatch(makePayment({ payload: PAYMENT })),
  ]);
  expect(selectMakeAPaymentError(app.store.getState(), CARD)).toBeUndefined();
  expect(selectPendingPaymentDetails(app.store.getState(), CARD)?.amount).toBe('$35.00');
});

test('reports a payment that didn’t reach the bank as failed', async () => {
  sandbox().trouble({ path: PATH, method: 'POST', drop: 'request' });
  await expect(dispatch(makePayment({ payload: PAYMENT })).unwrap()).rejects.toBeDefined();
  expect(card()?.payment).toBeUndefined();
});

const AUTO_PAY = {
  cardId: CARD,
  fundingAccountIdentifier: 'fa-1',
  paymentType: AutoPaymentTypes.SET_AMOUNT,
  amount: 50,
  acceptedTerms: true,
};

const OTHER_ACCOUNT = { fundingAccountIdentifier: 'fa-2' };
/**
 * A payment takes its bank account as a model, whereas AutoPay takes the bare identifier, so this
 * case needs its own helper.
 */
const payFromOther = () => {
  const fundingAccount = CardFundingAccountModel(OTHER_ACCOUNT);
  return dispatch(changePayment({ payload: { ...PAYMENT, fundingAccount } }));
};
const changeAutoPay = (change: Partial<typeof AUTO_PAY>) =>
  dispatch(manageAutoPaySubmit({ payload: { ...AUTO_PAY, ...change } }));

// Each case changes a single field. The app can only notice that the bank still has the old value
// if it compares that very field, for example 75 with the 50 in AUTO_PAY.
test.each([
  ['a payment’s bank account', payFromOther],
  ['AutoPay’s bank account', () => changeAutoPay(OTHER_ACCOUNT)],
  ['AutoPay’s amount', () => changeAutoPay({ amount: 75 })],
])('reports that %s wasn’t changed if the request didn’t reach the bank', async (_, change) => {
  const autoPay = { ...AUTO_PAY, status: 'ENROLLED' };
  Object.assign(card() ?? {}, { payment: SCHEDULED_PAYMENT, autoPay });
  // The wildcard covers the paths of both payments and AutoPay, so one setup serves all cases.
  sandbox().trouble({ path: '/v5/quorvel-cards/*', method: 'PUT', drop: 'request' });
  // Without `unwrap`, the dispatch resolves even on failure, and the type of the action tells how
  // it ended.
  expect((await change()).type).toMatch(/rejected$/);
});

test('finds a payment that the bank makes just after the connection was lost', async () => {
  sandbox().trouble({ path: PATH, method: 'POST', drop: 'request', late: 60_000 });
  // The first look finds nothing.
  sandbox()
    .trouble({ path: PATH, method: 'GET', status: 204 })
    .then(() => sandbox().clearTrouble());
  // One look isn't enough here: the first gets a 204, and only then is the trouble cleared. The
  // operation has to keep looking until the payment of $35.00 turns up.
  await dispatch(makePayment({ payload: PAYMENT })).unwrap();
  expect(card()?.payment?.amount).toBe(35);
});

test('doesn’t repeat a payment that reached the bank late', async () => {
  sandbox().trouble({ path: PATH, method: 'POST', drop: 'request' });
  await expect(dispatch(makePayment({ payload: PAYMENT })).unwrap()).rejects.toBeDefined();
  // Stands for the first request arriving after the app has already reported it as failed.
  Object.assign(card() ?? {}, { payment: SCHEDULED_PAYMENT });
  await dispatch(makePayment({ payload: PAYMENT })).unwrap();
  await expect(
    dispatch(makePayment({ payload: { ...PAYMENT, amount: 50 } })).unwrap(),
  ).rejects.toBeDefined();
  // `toBe` compares identity: the bank must still hold the very object placed above, not an equal
  // payment made by a second request.
  expect(card()?.payment).toBe(SCHEDULED_PAYMENT);
});

test('recognizes a payment that the bank has moved to another day', async () => {
  sandbox().trouble({ path: PATH, method: 'POST', drop: 'request' });
  // Two days later than the 15th that was asked for. The app must still recognize the payment, and
  // return the bank's date instead of its own.
  const moved = { ...SCHEDULED_PAYMENT, effectiveDate: '2099-01-17' };
  Object.assign(card() ?? {}, { payment: moved });
  const made = await dispatch(makePayment({ payload: PAYMENT })).unwrap();
  expect(made.effectiveDate).toBe('2099-01-17');
});

/** Counts the payments that the app sends from now on, or how often it reads them. */
function countPayments(method = 'post') {
  // The interceptor hands each request on unchanged, so counting doesn't affect what is sent. Call
  // this before the operation whose requests should count.
  const count = vi.fn();
  httpClient.interceptors.request.use((request) => {
    if (request.method === method && request.url?.endsWith(PATH)) count();
    return request;
  });
  return count;
}

/**
 * Await this before a step that should meet the doubt. Right after the dispatch, the store may not
 * report it yet.
 */
const isInDoubt = () =>
  vi.waitFor(() => expect(selectPaymentIsInDoubt(app.store.getState(), CARD)).toBe(true));

test('sends no second payment while the first one may still be made, not even another amount', async () => {
  const sent = countPayments();
  makeLate(sandbox(), PATH, 'POST');
  const first = dispatch(makePayment({ payload: PAYMENT }));
  await isInDoubt();
  const onError = vi.fn();
  await repeatLate(first, () =>
    dispatch(makePayment({ payload: { ...PAYMENT, amount: 50 }, onError })),
  );
  // Until here the first payment is unsettled. Once it can be found, the second one gets its
  // refusal.
  sandbox().clearTrouble();
  await vi.waitFor(() => expect(onError).toHaveBeenCalledOnce());
  expect(selectMakeAPaymentError(app.store.getState(), CARD)).toContain('already scheduled');
  // One POST for two different payments: the one of $50.00 was refused without being sent.
  expect(sent).toHaveBeenCalledOnce();
  expect(card()?.payment?.amount).toBe(35);
});

test('sends a payment again that hasn’t reached the bank after two minutes', async () => {
  // A 504 leaves open whether the bank made the payment, so the app has to look for it before it
  // may report a failure.
  sandbox().trouble({ path: PATH, method: 'POST', status: 504 });
  const first = dispatch(makePayment({ payload: PAYMENT }));
  await isInDoubt();
  // 121 seconds is just past the two minutes, so the test needn't wait for them.
  vi.setSystemTime(Date.now() + 121_000);
  await expect(first.unwrap()).rejects.toBeDefined();
  expect(selectMakeAPaymentError(app.store.getState(), CARD)).toBeTruthy();
  // The reported failure has ended the doubt, so the same payment may be sent again.
  await dispatch(makePayment({ payload: PAYMENT })).unwrap();
  expect(card()?.payment?.amount).toBe(35);
});

test('keeps a new payment after the one before it was changed and canceled', async () => {
  await dispatch(makePayment({ payload: PAYMENT })).unwrap();
  makeLate(sandbox(), PATH, 'PUT');
  // Not awaited, because the outcome stays open while the request is late. The toast below shows
  // that the app has reached that state.
  dispatch(changePayment({ payload: { ...PAYMENT, amount: 50 } }));
  await vi.waitFor(() => expect(toast()).toBe(UIMessages.IN_DOUBT));
  await dispatch(cancelPendingPayment({ payload: CARD })).unwrap();
  // Has the same amount as the late change, so the two are easy to confuse.
  await dispatch(makePayment({ payload: { ...PAYMENT, amount: 50 } })).unwrap();
  await app.rest();
  // Waits 30 × 40 ms, about 1.2 seconds, so that anything left over from the late change has time
  // to touch the new payment before the check.
  for (let i = 0; i < 30; i += 1) await sleep(40);
  expect(card()?.payment?.amount).toBe(50);
});

const lockWallet = (enhancedSecurityStatus: EnhancedSecurity) =>
  Object.assign(accounts(sandbox().world).get('casey.cardwell')?.record ?? {}, {
    enhancedSecurityStatus,
  });

test('doesn’t call a payment failed if the bank can’t be read for two minutes', async () => {
  sandbox().trouble({ path: PATH, method: 'POST', status: 504 });
  // Enough failures to last for the whole test. As no look gets an answer, the passing of two
  // minutes proves nothing about the payment.
  sandbox().trouble({ path: PATH, method: 'GET', status: 503, times: 99 });
  const onError = vi.fn();
  dispatch(makePayment({ payload: PAYMENT, onError }));
  await isInDoubt();
  vi.setSystemTime(Date.now() + 121_000);
  // Counts only reads after the clock was moved. More than 8 attempts, at four a look, mean that
  // at least two whole looks have failed since then, still without an error being reported.
  const read = countPayments('get');
  // Each look makes four attempts.
  await vi.waitFor(() => expect(read.mock.calls.length).toBeGreaterThan(8));
  expect(onError).not.toHaveBeenCalled();
  sandbox().clearTrouble();
  await dispatch(makePayment({ payload: PAYMENT })).unwrap();
  expect(card()?.payment?.amount).toBe(35);
});

/** Closes the app while a payment is being sent, and opens it again. */
async function restartWhilePaying(beforeStart = () => {}) {
  makeLate(sandbox(), PATH, 'POST');
  dispatch(makePayment({ payload: PAYMENT }));
  await isInDoubt();
  // Runs after the payment is in doubt but before the restart, so trouble set here already affects
  // the first reads of the restarted app.
  beforeStart();
  await simulateRestart();
  // From here on, `toast` and the selectors read the new store, which must learn of the payment
  // without the old one.
  app = testApp();
  await authenticateUser();
  await dispatch(getAccountInfo());
}

const toast = () => selectToast(app.store.getState())?.message;

test('doesn’t call a payment updated any more once it is canceled', async () => {
  await dispatch(makePayment({ payload: PAYMENT }));
  // The expected array has one element, so the second change must replace the first message
  // instead of adding another.
  for (const amount of [40, 50]) {
    await dispatch(changePayment({ payload: { ...PAYMENT, amount } }));
    expect(app.store.getState().toasts.toasts).toMatchObject([{ message: 'Payment Updated' }]);
  }
  await dispatch(cancelPendingPayment({ payload: CARD }));
  expect(toast()).toBeUndefined();
});

test('says that a payment is scheduled already if the one from before a restart arrives late', async () => {
  await restartWhilePaying();
  await vi.waitFor(() => expect(toast()).toContain('check your scheduled payments'));
  sandbox().clearTrouble();
  // The new payment may only be tried once the old one is at the bank. Before that, the app would
  // still be in doubt, which is another case.
  await vi.waitFor(() => expect(card()?.payment).toBeDefined());
  await dispatch(makePayment({ payload: { ...PAYMENT, amount: 40 } }));
  expect(selectMakeAPaymentError(app.store.getState(), CARD)).toContain('scheduled already');
  expect(card()?.payment?.amount).toBe(35);
});

test('tells nothing about a payment until the wallet is unlocked', async () => {
  // Locked before the restart, so that the new app meets a locked wallet from its start.
  lockWallet(EnhancedSecurity.ON);
  await restartWhilePaying();
  sandbox().clearTrouble();
  // Awaited so that the missing toast means something. Without this call, it could just mean that
  // the app hadn't tried yet.
  await tellUnseenOutcomes();
  expect(toast()).toBeUndefined();
  await signIn(CUSTOMERS.cardHolder);
  await vi.waitFor(() =>
    expect(toast()).toBe('Your bill payment of $35.00 is scheduled for January 15.'),
  );
  // The setup before each test resets only the payment and AutoPay, not this status.
  lockWallet(EnhancedSecurity.OFF);
});

/** Changes a payment, and resolves when the bank has received the request. */
async function startChange() {
  Object.assign(card() ?? {}, { payment: SCHEDULED_PAYMENT });
  // The trouble must be in place before the change is dispatched. Its promise lets the caller go
  // on while the request is still open.
  const hasArrived = sandbox().trouble({ path: PATH, method: 'PUT', overtaken: true });
  dispatch(changePayment({ payload: { ...PAYMENT, amount: 50 } }));
  await hasArrived;
}

/** Starts the app while a payment from before is in doubt. It then looks for the payment. */
const startLooking = () =>
  restartWhilePaying(() => {
    // Keeps the look for the payment open until the next customer has signed in.
    sandbox().trouble({ path: PATH, method: 'GET', late: 60_000, times: 99 });
  });

test.each([
  ['is changing a payment', startChange],
  ['is looking for a payment', startLooking],
])('tells the next customer nothing if they sign in while the app %s', async (_, start) => {
  await start();
  await signIn(CUSTOMERS.new);
  // The held request can finish only now, under the new customer. `app.rest()` then gives a wrong
  // message the chance to appear before the check.
  sandbox().clearTrouble();
  await app.rest();
  expect(toast()).toBeUndefined();
});

test('doesn’t send a payment if another customer signs in while the app checks it', async () => {
  const sent = countPayments();
  // `makePayment` runs this check before it sends anything, so the customer changes in between.
  const check = async () => void (await signIn(CUSTOMERS.new));
  await untilSettled(dispatch(makePayment({ payload: PAYMENT, check })));
  expect(sent).not.toHaveBeenCalled();
});

test('doesn’t call AutoPay on or off while its cancellation is in doubt', async () => {
  Object.assign(card() ?? {}, { autoPay: { ...card()?.autoPay, status: 'ENROLLED' } });
  const read = { payload: CARD };
  const isKnown = () =>
    selectReadStatus(app.store.getState(), getAutomaticPaymentConfig, read).isKnown;
  const isOn = () => selectHasAutoPay(app.store.getState(), CARD);
  await dispatch(getAutomaticPaymentConfig(read));
  makeLate(sandbox(), `/v5/quorvel-cards/${CARD}/autopay`, 'DELETE');
  const canceled = dispatch(cancelAutoPaySubmit({ payload: CARD }));
  // Checked before anything is awaited: a cancellation that is merely under way doesn't make the
  // settings unknown yet.
  expect(isKnown()).toBe(true);
  await vi.waitFor(() => expect(isKnown()).toBe(false));
  sandbox().clearTrouble();
  await canceled.unwrap();
  // Right after the cancellation, the settings may be unknown or known to be off, but not known to
  // be on. The next lines wait for the final state.
  expect(isKnown() && isOn()).toBe(false);
  await vi.waitFor(() => expect(isKnown()).toBe(true));
  expect(isOn()).toBe(false);
});

test('finds out that AutoPay was set up when the response is lost', async () => {
  sandbox().trouble({ path: `/v5/quorvel-cards/${CARD}/autopay`, method: 'PUT', drop: 'answer' });
  await dispatch(setUpAutoPaySubmit({ payload: AUTO_PAY })).unwrap();
  // Shows that the bank did carry out the request, so the success above wasn't just assumed.
  expect(card()?.autoPay.status).toBe('PENDING_ENROLLMENT');
});

test('shows no texts from the previous change if a change of AutoPay has none', async () => {
  const messages = { normalTimingHold: 'The next payment is left out.' };
  // The wildcard lets the same path serve both putting on hold and canceling.
  const path = `/v5/quorvel-cards/${CARD}/autopay/verify*`;
  const shown = () => selectVerifyResponseMessage(app.store.getState());
  sandbox().trouble({ path, status: 200, body: { messages } });
  await dispatch(putAutoPayOnHoldVerify({ payload: CARD }));
  expect(shown()).toEqual(messages);
  // The answer has no `messages` at all. The texts stored before must give way to an empty object
  // instead of staying.
  sandbox().trouble({ path, status: 200, body: {} });
  await dispatch(cancelAutoPayVerify({ payload: CARD }));
  expect(shown()).toEqual({});
});
