/*
 * Tests the payment methods page in two ways. The table cases put finished answers straight into
 * the store and compare the text on the page. The last test signs a customer in, makes the request
 * fail and then retries it from the page.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { CardDataModel, PaymentMethodModel, PayPalDataModel } from '@/api/payment-methods/models';
import { getPaymentMethods } from '@/api/payment-methods/operations';
import { testApp } from '@/testing/app';
import { drawFor } from '@/testing/customer';
import { testSandbox } from '@/testing/sandbox';
import { drawScreens } from '@/testing/screens';
import { CUSTOMERS, signIn } from '@/testing/session';
import { AccountPaymentMethodsScreen } from './AccountPaymentMethodsScreen';

const sandbox = testSandbox();
const card = (cardData: object) =>
  PaymentMethodModel({ id: '1', cardData: CardDataModel(cardData) });
const visa = { cardType: 'Visa', maskedNumber: '***17', expirationMonth: 7, expirationYear: 2031 };
const payPalData = PayPalDataModel({ accountEmail: 'zoe@quorvel.example' });

/**
 * Dispatches each answer in turn as if a request had just delivered it, so the table cases can set
 * the data directly.
 */
const draw = (...answers: Parameters<typeof getPaymentMethods.fulfilled>[0][]) =>
  drawFor({}, <AccountPaymentMethodsScreen />, async (store) => {
    for (const answer of answers) {
      store.dispatch(getPaymentMethods.fulfilled(answer, '', undefined, {}));
    }
  });

// `textContent` joins neighbouring elements without a separator, so 'Primary' runs straight into
// 'Visa' and '7.31' into 'Payment method expired'. Month 7 and year 2031 must come out as '7.31'.
test.each([
  ['a credit card', card({ ...visa, holder: 'Zoë' }), 'Zoë\nVisa ***17\nExp 7.31'],
  [
    'an expired card without a name',
    card({ ...visa, primaryCard: true, creditCardExpired: true }),
    'PrimaryVisa ***17\nExp 7.31Payment method expired',
  ],
  ['PayPal', PaymentMethodModel({ id: '1', payPalData }), 'PayPal\nzoe@quorvel.example'],
])('shows the details of %s', async (_, method, text) => {
  await draw([method]);
  expect(document.body.textContent).toContain(text);
});

test('says that there are no payment methods only after the list has loaded', async () => {
  const { store, rest } = testApp();
  await signIn(CUSTOMERS.new);
  await rest();
  // Set up after the sign-in has come to rest and before the page is drawn, so the page's own
  // request meets the error.
  sandbox().trouble({ path: '/v5/payment/saved-payments', status: 500 });
  drawScreens(store, { Methods: AccountPaymentMethodsScreen });
  await act(rest);
  // `queryByText` returns null for a missing text, where `getByText` would throw.
  expect(screen.queryByText("You don't have any payment methods.")).toBeNull();
  fireEvent.click(screen.getByText('Try Again'));
  // The click only starts the retry, so `findByText` keeps looking until its answer is drawn.
  await screen.findByText("You don't have any payment methods.");
});
