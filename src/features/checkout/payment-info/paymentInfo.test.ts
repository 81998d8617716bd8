/*
 * Checks the payment selectors against a real store. Each case creates its own app, fills the
 * store by dispatching the fulfilled actions of the requests, or by choosing a payment type, and
 * then compares what the selectors return. No request is sent, so the tables of input and expected
 * output describe the whole case.
 */
import { expect, test } from 'vitest';
import { PaymentMethodModel } from '@/api/payment-methods/models';
import { getPaymentMethods } from '@/api/payment-methods/operations';
import {
  selectPaymentMethodIds,
  selectPrimaryPaymentMethod,
  selectSheetPaymentMethods,
} from '@/api/payment-methods/selectors';
import type { RootState } from '@/core/store/state';
import { CartModel } from '@/features/cart/models';
import { getCart } from '@/features/cart/operations';
import { setChosenPaymentMethod } from '@/features/cart/slice';
import { testApp } from '@/testing/app';
import {
  selectCartAddress,
  selectCartCardPaymentMethod,
  selectCustomerPaymentId,
  selectIsChosenPaymentType,
  selectPaymentMethodButtonState,
  selectPaymentMethodData,
  selectPaymentSummary,
  selectShouldSelectOnSave,
  selectShowCheckoutCustomerInfoBlock,
} from './selectors';

/**
 * The token is derived from the id, so two cards match exactly when their ids do. The holder and
 * digits are the same for all, so they can't tell cards apart.
 */
const card = (id: string) => ({
  id,
  cardData: {
    paymentMethodToken: `token of ${id}`,
    cardType: 'VISA',
    holder: 'Casey Cardwell',
    numberLastDigits: '1234',
  },
});

// The columns are the id asked for, the cart's payment method, whether they differ, and the label.
// For "saved" with "other" on the cart, "token of saved" differs from "token of other", which
// gives true. For "unknown" with "other" on the cart, no saved card is found, so the answer is
// false and the label comes from the cart's card. In the last row, the method has no card data, so
// the label ends after the dots.
test.each([
  ['saved', undefined, true, '•••• •••• 1234'],
  ['', undefined, false, undefined],
  ['unknown', undefined, true, undefined],
  ['saved', card('saved'), false, '•••• •••• 1234'],
  ['saved', card('other'), true, '•••• •••• 1234'],
  ['unknown', card('other'), false, '•••• •••• 1234'],
  ['', { id: 'bare', type: 'PayPal' }, false, '•••• •••• '],
])('shows the card "%s" when the cart is paid with %o', (id, paymentMethod, isNew, label) => {
  const { store } = testApp();
  const saved = [PaymentMethodModel(card('saved'))];
  store.dispatch(getPaymentMethods.fulfilled(saved, '', undefined, {}));
  store.dispatch(getCart.fulfilled(CartModel({ paymentMethod }), '', undefined, {}));
  expect(selectShouldSelectOnSave(store.getState(), id)).toBe(isNew);
  // The optional access covers the rows where neither a saved card nor a cart payment exists and
  // the summary itself is undefined.
  expect(selectPaymentSummary(store.getState(), id)?.label).toBe(label);
});

/**
 * Has no card data, so its label has to come from the account's email address.
 */
const PAY_PAL = {
  id: 'wallet',
  type: 'PayPal',
  payPalData: { accountEmail: 'kim@quorvel.example' },
};
/**
 * The same card as the saved one in the table below, so the token links the two.
 */
const onCart = card('saved');
/**
 * The card type is in lower case in a summary. The card above has no expiry date, and such a card
 * counts as expired.
 */
const inShort = {
  cardType: 'visa',
  expired: true,
  label: '•••• •••• 1234',
  name: 'Casey Cardwell',
};
/**
 * Has a type but no card holder, which leads selectCartCardPaymentMethod to the branch that shows
 * just the type.
 */
const adyen = { id: 'p', type: 'adyen_credit_card', customerPaymentId: 'c1' };

// The columns are the test's name, the selector, the saved methods, the cart's method and the
// expected result. In the row with the id "p", the cart's method has another id than the saved
// card but the same token, and "saved" is still selected, so the match must go by token and not by
// id.
test.each<[string, (state: RootState) => unknown, object[], object | undefined, unknown]>([
  ['the ids', selectPaymentMethodIds, [PAY_PAL, onCart], undefined, ['wallet', 'saved']],
  [
    'the first one as primary',
    (state) => selectPrimaryPaymentMethod(state)?.label,
    [PAY_PAL, onCart],
    undefined,
    'kim@quorvel.example',
  ],
  [
    'the marked card as primary',
    (state) => selectPrimaryPaymentMethod(state)?.paymentMethodId,
    [PAY_PAL, { ...onCart, cardData: { ...onCart.cardData, primaryCard: true } }],
    undefined,
    'saved',
  ],
  ['no primary one without saved ones', selectPrimaryPaymentMethod, [], undefined, null],
  [
    'PayPal with its name in a sheet',
    (state) => selectSheetPaymentMethods(state)[0]?.label,
    [PAY_PAL],
    undefined,
    'PayPal kim@quorvel.example',
  ],
  ['a button to add one', selectPaymentMethodButtonState, [], undefined, 'add'],
  ['a button to the list', selectPaymentMethodButtonState, [PAY_PAL], undefined, 'list'],
  ['a button that shows it', selectPaymentMethodButtonState, [PAY_PAL], onCart, 'display'],
  [
    'the saved ones, with the cart’s one selected',
    (state) => selectPaymentMethodData(state).map(({ id, isSelected }) => [id, isSelected]),
    [PAY_PAL, onCart],
    { ...onCart, id: 'p' },
    [
      ['wallet', false],
      ['saved', true],
    ],
  ],
  [
    'only the cart’s one if none is saved',
    (state) => selectPaymentMethodData(state).map(({ id, isSelected }) => [id, isSelected]),
    [],
    onCart,
    [['saved', true]],
  ],
  [
    'a summary of the cart’s card',
    selectCartCardPaymentMethod,
    [],
    onCart,
    { ...inShort, id: 'saved' },
  ],
  [
    'the type of a card without a holder',
    selectCartCardPaymentMethod,
    [],
    adyen,
    { id: '', cardType: 'default', expired: false, label: 'Credit Card', name: '' },
  ],
  ['the customer’s payment id', selectCustomerPaymentId, [], adyen, 'c1'],
  ['no customer’s payment id', selectCustomerPaymentId, [], onCart, null],
])('payment methods: returns %s', (_, select, saved, paymentMethod, expected) => {
  const { store } = testApp();
  store.dispatch(getPaymentMethods.fulfilled(saved.map(PaymentMethodModel), '', undefined, {}));
  store.dispatch(getCart.fulfilled(CartModel({ paymentMethod }), '', undefined, {}));
  // Some selectors build new objects and arrays, so the comparison has to be by content and not by
  // identity.
  expect(select(store.getState())).toEqual(expected);
});

// PayPal is on the selectors' list of types that tell the customer's details, so checkout needn't
// ask. GooglePay isn't on it, so the block is shown.
test.each([
  ['PayPal', false],
  ['GooglePay', true],
] as const)('payment by %s asks for the customer’s details: %s', (type, asks) => {
  const { store } = testApp();
  store.dispatch(setChosenPaymentMethod(type));
  // Confirms first that the choice reached the store, so that the next check really depends on
  // this type.
  expect(selectIsChosenPaymentType(store.getState(), type)).toBe(true);
  expect(selectShowCheckoutCustomerInfoBlock(store.getState())).toBe(asks);
});

test('returns the cart’s address for each type of address form', () => {
  const { store } = testApp();
  // The two cities differ, so mixing up the addresses would fail the test.
  const cart = CartModel({
    shippingAddress: { city: 'Asheville' },
    billingAddress: { city: 'Boone' },
  });
  store.dispatch(getCart.fulfilled(cart, '', undefined, {}));
  const cityOf = (type: 'Address' | 'Billing Address' | 'Shipping Address') =>
    selectCartAddress(store.getState(), type)?.city;
  // The plain "Address" type belongs to neither address of the cart, so it gives undefined even
  // though both are set.
  expect([cityOf('Shipping Address'), cityOf('Billing Address'), cityOf('Address')]).toEqual([
    'Asheville',
    'Boone',
    undefined,
  ]);
});
