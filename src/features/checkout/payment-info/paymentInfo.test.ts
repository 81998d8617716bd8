import { expect, test } from 'vitest';
import { PaymentMethodModel } from '@/api/payment-methods/models';
import { getPaymentMethods } from '@/api/payment-methods/operations';
import { CartModel } from '@/features/cart/models';
import { getCart } from '@/features/cart/operations';
import { testApp } from '@/testing/app';
import { selectPaymentSummary, selectShouldSelectOnSave } from './selectors';

const card = (id: string) => ({
  id,
  cardData: {
    paymentMethodToken: `token of ${id}`,
    cardType: 'VISA',
    holder: 'Casey Cardwell',
    numberLastDigits: '1234',
  },
});

test.each([
  ['saved', undefined, true, '•••• •••• 1234'],
  ['', undefined, false, undefined],
  ['unknown', undefined, true, undefined],
  ['saved', card('saved'), false, '•••• •••• 1234'],
  ['saved', card('other'), true, '•••• •••• 1234'],
  ['unknown', card('other'), false, '•••• •••• 1234'],
  ['', { id: 'bare', type: 'PayPal' }, false, '•••• •••• '],
])('the card "%s" beside a cart paid with %o', (id, paymentMethod, isNew, label) => {
  const { store } = testApp();
  const saved = [PaymentMethodModel(card('saved'))];
  store.dispatch(getPaymentMethods.fulfilled(saved, '', undefined, {}));
  store.dispatch(getCart.fulfilled(CartModel({ paymentMethod }), '', undefined, {}));
  expect(selectShouldSelectOnSave(store.getState(), id)).toBe(isNew);
  expect(selectPaymentSummary(store.getState(), id)?.label).toBe(label);
});
