/*
 * Checks the payment selectors and the payment event on hand-built carts, without a server. The
 * tables pair a cart's payment data with what screens should show, including missing cards and
 * missing totals.
 */
import { expect, test } from 'vitest';
import { ImageAssets } from '@/core/images/bundled';
import { stateWithCart } from '@/testing/cart';
import { sentEvents } from '@/testing/events';
import { CartModel } from '../models';
import { addPaymentEvent } from './events';
import {
  selectCartsPaymentMethod,
  selectCustomerPaymentMethod,
  selectGiftCardAmountApplied,
  selectGiftCardDisabled,
  selectHasIncompatibleProductsAndPaymentMethods,
  selectIsGiftCardOnly,
  selectShowAlternatePayments,
} from './selectors';

const cardData = {
  cardType: 'VISA',
  cardTypeImageUrl: 'https://quorvel.example/visa.png',
  holder: 'Nora Newell',
  maskedNumber: '*1111',
  expirationMonth: '03',
  expirationYear: '2030',
  paymentMethodToken: 't1',
};
/**
 * The label shortens the expiry date: month 03 and year 2030 become 3/30.
 */
const CARD = 'VISA *1111 3/30';

// A bundled logo takes precedence over the card's picture and replaces the holder's name with a
// general one. Without card data, the card type is the payment type if there is a logo, as for
// PayPal, and otherwise empty.
test.each([
  ['CREDIT_CARD', cardData, { uri: cardData.cardTypeImageUrl }, 'Nora Newell', CARD, 'VISA'],
  ['CREDIT_CARD', null, undefined, 'Credit Card', 'Credit Card', ''],
  ['GOOGLEPAY', cardData, ImageAssets.googlePayLogo, 'Payment Method', CARD, 'VISA'],
  ['PayPal', null, ImageAssets.payPalLogo, 'Payment Method', 'PayPal', 'PayPal'],
])('shows %s with the card %j', (type, data, image, name, label, cardType) => {
  const state = stateWithCart({ paymentMethod: { id: 'p1', type, cardData: data } });
  expect(selectCartsPaymentMethod(state)).toEqual({
    paymentMethodId: 'p1',
    type,
    image,
    name,
    label,
    cardType,
    isSelected: true,
  });
});

test('finds the cart’s saved card by its token, unless the token is empty', () => {
  // The first entry has no token, so the search has to pass over it to reach the matching card.
  const saved = [
    { id: 'old', cardData: {} },
    { id: 'visa', cardData },
  ];
  const paymentMethods = { paymentMethods: { paymentMethods: saved } };
  const found = (data: object) =>
    selectCustomerPaymentMethod(
      stateWithCart({ paymentMethod: { id: 'p1', cardData: data } }, paymentMethods),
    );
  expect(found(cardData)?.id).toBe('visa');
  expect(found({ ...cardData, paymentMethodToken: '' })).toBeUndefined();
});

// In the third row, 25 of 40 dollars are applied: 15 are left, and 25 >= 40 is false, so more gift
// cards can be added. In the last row nothing is left either, but other payments stay available
// because the order total itself is 0. The amount text is empty for 0 as well as for null.
test.each`
  total   | applied | left    | isOnly   | hasOthers | isFull   | text
  ${null} | ${null} | ${null} | ${false} | ${true}   | ${true}  | ${''}
  ${40}   | ${null} | ${40}   | ${false} | ${true}   | ${false} | ${''}
  ${40}   | ${25}   | ${15}   | ${false} | ${true}   | ${false} | ${'-$25.00'}
  ${40}   | ${40}   | ${0}    | ${true}  | ${false}  | ${true}  | ${'-$40.00'}
  ${0}    | ${0}    | ${0}    | ${true}  | ${true}   | ${true}  | ${''}
`('of $total dollars gift cards pay $applied, and $left are left', (row) => {
  const { total, applied, left, isOnly, hasOthers, isFull, text } = row;
  const state = stateWithCart({
    orderTotal: total,
    appliedGiftCardTotal: applied,
    amountToApplyToPaymentMethod: left,
    paymentMethod: { id: 'p1', type: 'PayPal' },
  });
  expect(selectIsGiftCardOnly(state)).toBe(isOnly);
  expect(selectShowAlternatePayments(state)).toBe(hasOthers);
  // The exact opposite of `hasOthers` only because this cart pays with PayPal, which can't be
  // combined with full payment by gift cards.
  expect(selectHasIncompatibleProductsAndPaymentMethods(state)).toBe(!hasOthers);
  expect(selectGiftCardDisabled(state)).toBe(isFull);
  expect(selectGiftCardAmountApplied(state)).toBe(text);
});

test('reports the items, the total and the card type of a payment', () => {
  globalThis.__reports = [];
  const paymentMethod = { type: 'CreditCard', cardData: { cardType: 'Visa' } };
  // The card type is reported as `payment_type`, in preference to the method's own type,
  // CreditCard.
  addPaymentEvent(CartModel({ items: [{ sku: 'sku-1' }], orderTotal: 398, paymentMethod }));
  expect(sentEvents()).toMatchObject([
    {
      event: 'add_payment_info',
      value: 398,
      payment_type: 'Visa',
      items: [{ item_id: 'sku-1' }],
    },
  ]);
});
