import { screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { CardDataModel, PaymentMethodModel, PayPalDataModel } from '@/api/payment-methods/models';
import { getPaymentMethods } from '@/api/payment-methods/operations';
import { HttpErrorResponseModel } from '@/core/errors/requestError';
import { drawFor } from '@/testing/customer';
import { AccountPaymentMethodsScreen } from './AccountPaymentMethodsScreen';

const card = (cardData: object) =>
  PaymentMethodModel({ id: '1', cardData: CardDataModel(cardData) });
const visa = { cardType: 'Visa', maskedNumber: '***17', expirationMonth: 7, expirationYear: 2031 };
const payPalData = PayPalDataModel({ accountEmail: 'zoe@quorvel.example' });

const draw = (...answers: Parameters<typeof getPaymentMethods.fulfilled>[0][]) =>
  drawFor({}, <AccountPaymentMethodsScreen />, async (store) => {
    for (const answer of answers) {
      store.dispatch(getPaymentMethods.fulfilled(answer, '', undefined, {}));
    }
  });

test.each([
  ['a card', card({ ...visa, holder: 'Zoë' }), 'Zoë\nVisa ***17\nExp 7.31'],
  [
    'an old card without a name',
    card({ ...visa, primaryCard: true, creditCardExpired: true }),
    'PrimaryVisa ***17\nExp 7.31Payment method expired',
  ],
  ['PayPal', PaymentMethodModel({ id: '1', payPalData }), 'PayPal\nzoe@quorvel.example'],
])('%s is told from the others', async (_, method, text) => {
  await draw([method]);
  expect(document.body.textContent).toContain(text);
});

test('only who has none is told so', async () => {
  const { store } = await draw([]);
  screen.getByText("You don't have any payment methods.");
  const failure = getPaymentMethods.rejected(null, '', undefined, HttpErrorResponseModel(), {});
  store.dispatch(failure);
  await screen.findByText('Something went wrong please try again later');
  expect(screen.queryByText("You don't have any payment methods.")).toBeNull();
  screen.getByRole('button', { name: 'Try Again' });
});
