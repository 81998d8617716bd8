/*
 * Checks what the app shows when the bank answers a read with data from before a recent change.
 * The tests replay such old answers through the sandbox, make changes, and then look at the store
 * through the selectors. Behind this, `lateRead` remembers the data from before each change for
 * 120 seconds and keeps the stored data when an answer matches it. Most cases concern scheduled
 * payments; the last two do the same for AutoPay.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { untilSettled } from '@/core/store/operation';
import { dispatch } from '@/core/store/store';
import { testApp } from '@/testing/app';
import { PAYMENT, SCHEDULED_PAYMENT } from '@/testing/cardPayment';
import { testSandbox } from '@/testing/sandbox';
import { signIn } from '@/testing/session';
import { bank, NO_AUTO_PAY } from '../../../sandbox/bank/bank';
import {
  cancelAutoPaySubmit,
  getAutomaticPaymentConfig,
  setUpAutoPaySubmit,
} from './autoPayOperations';
import { AutoPaymentTypes } from './models';
import { cancelPendingPayment, changePayment, getPendingPayments, makePayment } from './operations';
import { selectAutomaticPaymentConfig, selectPendingPaymentDetails } from './selectors';

const sandbox = testSandbox();
const CARD = 'card-3307';
const PATH = `/v5/quorvel-cards/${CARD}/payments`;
const payload = { ...PAYMENT, amount: 50 };
let app: ReturnType<typeof testApp>;

const card = () => bank(sandbox().world)[0]?.cards[0];
const read = () => dispatch(getPendingPayments({ payload: CARD }));
/**
 * The selector returns display text such as "$50.00", or nothing if no payment is scheduled.
 */
const shown = () => selectPendingPaymentDetails(app.store.getState(), CARD)?.amount;

beforeEach(async () => {
  vi.useFakeTimers({ toFake: ['Date'] });
  // Removes replayed answers that the last test didn't use up, which would otherwise be served to
  // this one.
  sandbox().clearTrouble();
  Object.assign(card() ?? {}, { payment: undefined });
  app = testApp();
  await signIn();
});
afterEach(() => {
  vi.useRealTimers();
});

test.each([
  ['a new payment', undefined, () => dispatch(makePayment({ payload })), '$50.00'],
  ['a changed payment', SCHEDULED_PAYMENT, () => dispatch(changePayment({ payload })), '$50.00'],
  [
    'that a payment was canceled',
    SCHEDULED_PAYMENT,
    () => dispatch(cancelPendingPayment({ payload: CARD })),
    undefined,
  ],
])('shows %s while the bank’s list is out of date', async (_, payment, change, amount) => {
  Object.assign(card() ?? {}, { payment });
  // This read does two jobs: it gives the old answer to replay, and it fills the store, without
  // which there would be nothing to remember before the change.
  const { payload: before } = await read();
  // The old list has to last until the final read of the test, because the bank's real list
  // already contains the change.
  sandbox().trouble({ path: PATH, method: 'GET', status: 200, body: before, times: 3 });
  await change();
  await app.rest();
  await read();
  expect(shown()).toBe(amount);

  // Another phone may have undone the change.
  vi.setSystemTime(Date.now() + 121_000);
  // After 121 seconds the remembered list is too old to count, so the same answer is now believed.
  // A changed or canceled payment is back at $35.00, and the new one is gone.
  await read();
  expect(shown()).toBe(payment && '$35.00');
});

test.each([
  ['the first', 0],
  ['the second', 1],
])(
  'shows that a new payment was canceled while the bank’s list is from before %s change',
  async (_, changes) => {
    // The empty list is remembered like any other, because an empty array is truthy.
    const { payload: none } = await read();
    await dispatch(makePayment({ payload }));
    await app.rest();
    // Only amount, date and funding account are compared, so the two flags play no part in
    // recognizing the list.
    const listed = [{ ...SCHEDULED_PAYMENT, amount: 50, updatable: true, deletable: true }];
    // Index 0 is the list from before the payment was made, index 1 the one from before it was
    // canceled. Both are remembered, so neither brings the payment back.
    const body = [none, listed][changes];
    sandbox().trouble({ path: PATH, method: 'GET', status: 200, body, times: 3 });
    await dispatch(cancelPendingPayment({ payload: CARD }));
    await app.rest();
    await read();
    expect(shown()).toBeUndefined();
  },
);

test.each([
  ['the first', 0],
  ['the second', 1],
])(
  'shows a payment as changed last while the bank’s list is from before %s change',
  async (_, changes) => {
    Object.assign(card() ?? {}, { payment: SCHEDULED_PAYMENT });
    await read();
    // The changes go from $35 to $50 to $60, so both $35 and $50 are old by the end. Remembering
    // only the state before the last change would recognize $50 but take $35 for news.
    const body = [[SCHEDULED_PAYMENT], [{ ...SCHEDULED_PAYMENT, amount: 50 }]][changes];
    sandbox().trouble({ path: PATH, method: 'GET', status: 200, body, times: 9 });
    await dispatch(changePayment({ payload }));
    await dispatch(changePayment({ payload: { ...payload, amount: 60 } }));
    await app.rest();
    await read();
    expect(shown()).toBe('$60.00');
  },
);

test('lets the shopper change or cancel a new payment before the bank lists it', async () => {
  await read();
  sandbox().trouble({ path: PATH, method: 'GET', status: 200, body: [] });
  await dispatch(makePayment({ payload }));
  await app.rest();
  const payment = selectPendingPaymentDetails(app.store.getState(), CARD);
  // The bank's list is still empty here, so these flags can only come from the payment that the
  // app stored itself.
  expect(payment).toMatchObject({ amount: '$50.00', deletable: true, updatable: true });
});

test('shows the day to which the bank has moved a payment while its change was in doubt', async () => {
  Object.assign(card() ?? {}, { payment: SCHEDULED_PAYMENT });
  await read();
  sandbox().trouble({ path: PATH, method: 'PUT', status: 504, late: 60_000 });
  const change = dispatch(changePayment({ payload }));
  await untilSettled(change);
  sandbox().clearTrouble();
  await vi.waitFor(() => expect(card()?.payment?.amount).toBe(50));
  // The bank picks another day than the one requested. The list now matches no remembered state,
  // so the read has to accept it.
  Object.assign(card()?.payment ?? {}, { effectiveDate: '2099-01-17' });
  await read();
  // The change finishes after the read and must not put its own date back over the bank's.
  // `unwrap` throws if the change failed.
  await change.unwrap();
  await app.rest();
  const { paymentDate } = selectPendingPaymentDetails(app.store.getState(), CARD) ?? {};
  expect(paymentDate).toBe('January 17');
});

test('shows that AutoPay was canceled while the bank’s settings are out of date', async () => {
  // Keeps the card's other settings and replaces only the status, so that there is something to
  // cancel.
  const autoPay = { ...card()?.autoPay, status: 'PENDING_ENROLLMENT' };
  Object.assign(card() ?? {}, { autoPay });
  const { payload: before } = await dispatch(getAutomaticPaymentConfig({ payload: CARD }));
  const path = '/v5/*/automatic-payment-configuration';
  sandbox().trouble({ path, status: 200, body: before });
  await dispatch(cancelAutoPaySubmit({ payload: CARD }));
  await app.rest();
  const settings = selectAutomaticPaymentConfig(app.store.getState(), CARD);
  // The warning says when AutoPay begins.
  expect(settings).toMatchObject({ status: 'NOT_ENROLLED', warningMessage: '' });
});

test('shows that new AutoPay was canceled while the bank’s settings are from before both changes', async () => {
  // Starts with AutoPay off, so the remembered states are first "off" and then the new settings.
  Object.assign(card() ?? {}, { autoPay: NO_AUTO_PAY });
  const path = '/v5/*/automatic-payment-configuration';
  const { payload: off } = await dispatch(getAutomaticPaymentConfig({ payload: CARD }));
  const autoPay = {
    cardId: CARD,
    fundingAccountIdentifier: 'fa-1',
    paymentType: AutoPaymentTypes.MINIMUM,
    amount: 0,
    acceptedTerms: true,
  };
  sandbox().trouble({ path, status: 200, body: off });
  await dispatch(setUpAutoPaySubmit({ payload: autoPay }));
  await app.rest();
  // Differs from what was sent, yet counts as the same. For `MINIMUM` the amount is ignored, and
  // the warning and the exact enrolled status aren't compared either: both sides come down to not
  // on hold, `MINIMUM`, no amount and `fa-1`.
  const on = { ...autoPay, status: 'PENDING_ENROLLMENT', amount: null, warningMessage: 'Not yet' };
  sandbox().trouble({ path, status: 200, body: on });
  await dispatch(cancelAutoPaySubmit({ payload: CARD }));
  await app.rest();
  // The replayed settings say that AutoPay is on, but they match the state from before the
  // cancellation, so the stored one stays.
  expect(selectAutomaticPaymentConfig(app.store.getState(), CARD).status).toBe('NOT_ENROLLED');
});
