import { beforeEach, expect, test } from 'vitest';
import { dispatch } from '@/core/store/store';
import { testApp } from '@/testing/app';
import { testSandbox } from '@/testing/sandbox';
import { CUSTOMERS, signIn } from '@/testing/session';
import { bank } from '../../../sandbox/bank/bank';
import {
  cancelAutoPayVerify,
  putAutoPayOnHoldVerify,
  setUpAutoPaySubmit,
} from './autoPayOperations';
import { AutoPaymentTypes, CardFundingAccountModel } from './models';
import { makePayment } from './operations';
import {
  selectMakeAPaymentError,
  selectPendingPaymentDetails,
  selectVerifyResponseMessage,
} from './selectors';

const sandbox = testSandbox();
const CARD = 'card-3307';
const PATH = `/v5/quorvel-cards/${CARD}/payments`;
const payment = {
  cardId: CARD,
  amount: 35,
  effectiveDate: '2099-01-15',
  fundingAccount: CardFundingAccountModel({ fundingAccountIdentifier: 'fa-1' }),
};
let app: ReturnType<typeof testApp>;

const card = () => bank(sandbox().world)[0]?.cards[0];

beforeEach(async () => {
  app = testApp();
  await signIn(CUSTOMERS.cardHolder);
  const held = card();
  if (held) held.payment = undefined;
});

test('finds a payment at the bank when the response is lost', async () => {
  sandbox().trouble({ path: PATH, method: 'POST', drop: 'answer' });
  const made = await dispatch(makePayment({ payload: payment })).unwrap();
  expect(made.effectiveDate).toBe('2099-01-15');
  await app.rest();
  expect(selectPendingPaymentDetails(app.store.getState(), CARD)).toMatchObject({
    amount: '$35.00',
    paymentDate: 'January 15',
  });
});

test('accepts a payment that the phone sent twice, even though the second one was refused', async () => {
  const { amount, effectiveDate } = payment;
  Object.assign(card() ?? {}, {
    payment: { amount, effectiveDate, fundingAccountIdentifier: 'fa-1' },
  });
  await dispatch(makePayment({ payload: payment })).unwrap();
  await expect(
    dispatch(makePayment({ payload: { ...payment, amount: 50 } })).unwrap(),
  ).rejects.toMatchObject({ status: 409 });
});

test('pays only once after two taps, and shows the payment before the bank lists it', async () => {
  sandbox().trouble({ path: PATH, method: 'GET', status: 500, times: 9 });
  await Promise.all([
    dispatch(makePayment({ payload: payment })),
    dispatch(makePayment({ payload: payment })),
  ]);
  expect(selectMakeAPaymentError(app.store.getState())).toBeUndefined();
  expect(selectPendingPaymentDetails(app.store.getState(), CARD)?.amount).toBe('$35.00');
});

test('reports a payment that didn’t reach the bank as failed', async () => {
  sandbox().trouble({ path: PATH, method: 'POST', drop: 'request' });
  await expect(dispatch(makePayment({ payload: payment })).unwrap()).rejects.toBeDefined();
  expect(card()?.payment).toBeUndefined();
});

test('doesn’t repeat a payment that reached the bank late', async () => {
  sandbox().trouble({ path: PATH, method: 'POST', drop: 'request' });
  await expect(dispatch(makePayment({ payload: payment })).unwrap()).rejects.toBeDefined();
  const late = { amount: 35, effectiveDate: '2099-01-15', fundingAccountIdentifier: 'fa-1' };
  Object.assign(card() ?? {}, { payment: late });
  await dispatch(makePayment({ payload: payment })).unwrap();
  await expect(
    dispatch(makePayment({ payload: { ...payment, amount: 50 } })).unwrap(),
  ).rejects.toBeDefined();
  expect(card()?.payment).toBe(late);
});

test.each([
  ['the bank doesn’t respond', () => sandbox().trouble({ path: PATH, status: 500, times: 9 })],
  [
    'the bank may have moved the payment to another day',
    () => {
      const moved = { amount: 35, effectiveDate: '2099-01-17', fundingAccountIdentifier: 'fa-1' };
      Object.assign(card() ?? {}, { payment: moved });
    },
  ],
])('asks to check the scheduled payments before paying again when %s', async (_, makeUnclear) => {
  sandbox().trouble({ path: PATH, method: 'POST', drop: 'request' });
  makeUnclear();
  await expect(dispatch(makePayment({ payload: payment })).unwrap()).rejects.toBeDefined();
  expect(selectMakeAPaymentError(app.store.getState())).toContain('check your scheduled payments');
});

test('finds out that AutoPay was set up when the response is lost', async () => {
  sandbox().trouble({ path: `/v5/quorvel-cards/${CARD}/autopay`, method: 'PUT', drop: 'answer' });
  const payload = {
    cardId: CARD,
    fundingAccountIdentifier: 'fa-1',
    paymentType: AutoPaymentTypes.MINIMUM,
    amount: 0,
    acceptedTerms: true,
  };
  await dispatch(setUpAutoPaySubmit({ payload })).unwrap();
  expect(card()?.autoPay.status).toBe('PENDING_ENROLLMENT');
});

test('shows no texts from the previous change if a change of AutoPay has none', async () => {
  const messages = { normalTimingHold: 'The next payment is left out.' };
  const path = `/v5/quorvel-cards/${CARD}/autopay/verify*`;
  const shown = () => selectVerifyResponseMessage(app.store.getState());
  sandbox().trouble({ path, status: 200, body: { messages } });
  await dispatch(putAutoPayOnHoldVerify({ payload: CARD }));
  expect(shown()).toEqual(messages);
  sandbox().trouble({ path, status: 200, body: {} });
  await dispatch(cancelAutoPayVerify({ payload: CARD }));
  expect(shown()).toEqual({});
});
