/*
 * Checks what the card bill selectors give for store states put together by hand, so no request is
 * sent. The builders spread over the state of a fresh test app and replace only what a case is
 * about: withPayments changes the bankPayments slice, and withAutoPay builds on it and adds the
 * card's account details. Most results are matched in part, so a row lists only the properties
 * that matter to it.
 */
import { describe, expect, test } from 'vitest';
import { HttpErrorResponseModel } from '@/core/errors/requestError';
import type { RootState } from '@/core/store/state';
import { CardAccountDetailsModel } from '@/features/card/accounts/models';
import { testApp } from '@/testing/app';
import {
  CardAutoPaymentConfigModel,
  CardPendingPaymentModel,
  ManageAutoPayResponseMessageModel,
} from './models';
import {
  selectAutomaticPaymentConfig,
  selectChangeAPaymentError,
  selectHasScheduledPayments,
  selectPendingPaymentDetails,
  selectPendingPaymentsCount,
  selectVerifyResponseMessage,
  selectVerifyResponseMessageFormattedString,
} from './selectors';

const CARD = 'card';
/**
 * Read once and shared by the tests below. That works because the builders copy it instead of
 * writing to it.
 */
const EMPTY = testApp().store.getState();

/**
 * The merge is one level deep: a record that is passed in replaces the whole record of that name,
 * and the other fields keep their initial values.
 */
const withPayments = (bankPayments: Partial<RootState['bankPayments']>): RootState => ({
  ...EMPTY,
  bankPayments: { ...EMPTY.bankPayments, ...bankPayments },
});

/**
 * Without a config or details, the card has no entry at all. That differs from passing an empty
 * object, which stores a model made from nothing.
 */
function withAutoPay(config?: object, details?: object): RootState {
  const state = withPayments({
    automaticPaymentConfig: config ? { [CARD]: CardAutoPaymentConfigModel(config) } : {},
  });
  const cardAccountDetails: RootState['bankAccounts']['cardAccountDetails'] = {};
  if (details) cardAccountDetails[CARD] = CardAccountDetailsModel(details);
  return { ...state, bankAccounts: { ...state.bankAccounts, cardAccountDetails } };
}

/**
 * The view while the card's details are missing: the label ends in the loading text and no amount
 * can be worked out.
 */
const UNKNOWN = { accountLabel: 'VISA ending in ...', amount: undefined, showAmount: false };

// Each row gives the settings, the card's details and part of the expected view. A balance of 0 is
// still shown, whereas -12.4 is kept as the amount but hidden. The type "constructor" is a name
// that every plain object inherits, so it proves that amounts are looked up among own properties
// only.
test.each([
  [undefined, undefined, { ...UNKNOWN, status: undefined, paymentType: undefined }],
  [{ paymentType: 'MINIMUM' }, undefined, { ...UNKNOWN, paymentType: 'MINIMUM' }],
  [{ paymentType: 'MINIMUM' }, { paymentDueAmount: 35 }, { amount: 35 }],
  [{ paymentType: 'FULL_BALANCE' }, { balanceLastStatement: 0 }, { amount: 0, showAmount: true }],
  [
    { paymentType: 'FULL_BALANCE' },
    { balanceLastStatement: -12.4 },
    { amount: -12.4, showAmount: false },
  ],
  [{ paymentType: 'SET_AMOUNT', amount: 50 }, { paymentDueAmount: 35 }, { amount: 50 }],
  [
    { paymentType: 'SET_AMOUNT', amount: null },
    {},
    { showAmount: false, accountLabel: 'VISA ending in ' },
  ],
  [{ paymentType: 'constructor', amount: 9 }, {}, { showAmount: false, paymentType: undefined }],
  [{ warningMessage: null }, { lastFourOfAccountNumbers: '3307' }, { warningMessage: '' }],
])('with AutoPay %j, a card with %j shows %j', (config, details, expected) => {
  expect(selectAutomaticPaymentConfig(withAutoPay(config, details), CARD)).toMatchObject(expected);
});

describe('scheduled payments', () => {
  // The model is given neither flag, which is why the description below expects deletable to be
  // false.
  const payment = CardPendingPaymentModel({ amount: 1234.5, effectiveDate: '2025-03-05' });
  // The default list applies only if the argument is left out. An empty list that is passed stays
  // empty.
  const planned = (status: string, payments = [payment]) =>
    withPayments({
      automaticPaymentConfig: { [CARD]: CardAutoPaymentConfigModel({ status }) },
      pendingPayments: { [CARD]: payments },
    });

  // AutoPay adds one to the length of the list unless its status is NOT_ENROLLED: on hold with one
  // payment gives 1 + 1 = 2.
  test.each([
    ['ON_HOLD', [payment], 2],
    ['PENDING_ENROLLMENT', [], 1],
    ['ENROLLED', [], 1],
    ['NOT_ENROLLED', [payment], 1],
    ['NOT_ENROLLED', [], 0],
  ])('with AutoPay %s and the payments %j, counts %i', (status, payments, count) => {
    const state = planned(status, payments);
    expect(selectPendingPaymentsCount(state, CARD)).toBe(count);
    expect(selectHasScheduledPayments(state, CARD)).toBe(count > 0);
  });

  test('describes the first payment, if there is one', () => {
    expect(selectPendingPaymentDetails(planned('ENROLLED'), CARD)).toMatchObject({
      amount: '$1,234.50',
      deletable: false,
      paymentDate: 'March 5',
    });
    expect(selectPendingPaymentDetails(planned('ENROLLED', []), CARD)).toBeNull();
    // Here the card has no entry, while the line above stores an empty list. Both must give null.
    expect(selectPendingPaymentDetails(EMPTY, CARD)).toBeNull();
  });
});

// An empty title is still the bank's title and stays empty. Only a missing one leads to the
// general text.
test.each([
  [null, undefined],
  [{ title: 'This day has passed.' }, 'This day has passed.'],
  [{ title: '' }, ''],
  [{}, 'Something went wrong, Please try again later'],
])('an error with the data %j is shown as %j', (data, text) => {
  // A null stays null here, which is what the slice stores when an attempt starts.
  const error =
    data &&
    HttpErrorResponseModel({ status: 500, message: 'Error requesting data', raw: { data } });
  expect(
    selectChangeAPaymentError(withPayments({ changeAPaymentError: { [CARD]: error } }), CARD),
  ).toBe(text);
});

test('prints the bank’s texts in their original order and escapes markup', () => {
  const messages = ManageAutoPayResponseMessageModel({
    messages: {
      disclosureAgreement: 'Less than <b>$5</b> & more',
      normalTimingHold: null,
      enrollmentTiming: 'Soon',
      somethingNew: 'Unnamed',
    },
  });
  // The text that is null is left out, and a name without a known heading is printed without one.
  const { messageContent } = selectVerifyResponseMessageFormattedString(withPayments({ messages }));
  expect(messageContent).toBe(
    '<p><b>Authorization Agreement:</b> Less than &lt;b&gt;$5&lt;/b&gt; &amp; more</p>' +
      '<p><b>Enrollment Timing:</b> Soon</p><p>Unnamed</p>',
  );
  expect(selectVerifyResponseMessage(EMPTY)).toEqual({});
  expect(selectVerifyResponseMessageFormattedString(EMPTY)).toEqual({ messageContent: '' });
});
