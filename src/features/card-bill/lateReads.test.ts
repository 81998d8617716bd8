import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { untilSettled } from '@/core/store/operation';
import { dispatch } from '@/core/store/store';
import { testApp } from '@/testing/app';
import { PAYMENT, SCHEDULED_PAYMENT } from '@/testing/cardPayment';
import { testSandbox } from '@/testing/sandbox';
import { signIn } from '@/testing/session';
import { bank } from '../../../sandbox/bank/bank';
import { cancelAutoPaySubmit, getAutomaticPaymentConfig } from './autoPayOperations';
import { cancelPendingPayment, changePayment, getPendingPayments, makePayment } from './operations';
import { selectAutomaticPaymentConfig, selectPendingPaymentDetails } from './selectors';

const sandbox = testSandbox();
const CARD = 'card-3307';
const PATH = `/v5/quorvel-cards/${CARD}/payments`;
const payload = { ...PAYMENT, amount: 50 };
let app: ReturnType<typeof testApp>;

const card = () => bank(sandbox().world)[0]?.cards[0];
const read = () => dispatch(getPendingPayments({ payload: CARD }));
const shown = () => selectPendingPaymentDetails(app.store.getState(), CARD)?.amount;

beforeEach(async () => {
  vi.useFakeTimers({ toFake: ['Date'] });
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
  const { payload: before } = await read();
  sandbox().trouble({ path: PATH, method: 'GET', status: 200, body: before, times: 3 });
  await change();
  await app.rest();
  await read();
  expect(shown()).toBe(amount);

  // Another phone may have undone the change.
  vi.setSystemTime(Date.now() + 121_000);
  await read();
  expect(shown()).toBe(payment && '$35.00');
});

test('lets the shopper change or cancel a new payment before the bank lists it', async () => {
  await read();
  sandbox().trouble({ path: PATH, method: 'GET', status: 200, body: [] });
  await dispatch(makePayment({ payload }));
  await app.rest();
  const payment = selectPendingPaymentDetails(app.store.getState(), CARD);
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
  Object.assign(card()?.payment ?? {}, { effectiveDate: '2099-01-17' });
  await read();
  await change.unwrap();
  await app.rest();
  const { paymentDate } = selectPendingPaymentDetails(app.store.getState(), CARD) ?? {};
  expect(paymentDate).toBe('January 17');
});

test('shows that AutoPay was canceled while the bank’s settings are out of date', async () => {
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
