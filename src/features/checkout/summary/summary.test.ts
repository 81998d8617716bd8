/*
 * Checks the amount to pay and the card promotion of the checkout summary by running the selectors
 * on a store. The helper shopping fills that store with a cart, offer settings and an account by
 * dispatching fulfilled actions instead of running the operations. Two tables then compare the
 * selectors' results for single states, and the last test dispatches further actions to follow one
 * store through a change of the cart.
 */
import { expect, test } from 'vitest';
import { AccountModel } from '@/api/account/models';
import { getAccountInfo } from '@/api/account/operations';
import { CartModel } from '@/features/cart/models';
import { getCart } from '@/features/cart/operations';
import { updateRouteOnCart } from '@/features/cart/shipping/operations';
import { selectAdditionalTaxFees } from '@/features/cart/totals/selectors';
import { VisaInfoSettingsModel } from '@/features/content/settings/models';
import { getVisaInfoSettings } from '@/features/content/settings/operations';
import { testApp } from '@/testing/app';
import { selectAppliedGiftCards, selectTotalToPay } from './totalToPay';
import { selectHideVisaPromo, selectTotalWithVisa } from './visaPromotion';

/**
 * All four fields are filled, as selectHideVisaPromo hides the promotion once one of them is empty
 * or zero. The cases below override one at a time.
 */
const OFFER = { offerValue: 25, offerText: 'Get', offerTextSpan: '$25 off', offerTextTerms: 'now' };

/** Returns a store with this cart, card offer and customer. */
function shopping(cart: object, offer: object = OFFER, customer: Partial<AccountModel> = {}) {
  const { store } = testApp();
  store.dispatch(getCart.fulfilled(CartModel(cart), '', undefined, {}));
  const settings = VisaInfoSettingsModel({ content: { ...OFFER, ...offer } });
  store.dispatch(getVisaInfoSettings.fulfilled(settings, '', undefined, {}));
  // Dispatched even for an empty customer, because the promotion stays hidden while
  // selectLacksAccount is true.
  store.dispatch(getAccountInfo.fulfilled(AccountModel(customer), '', undefined, {}));
  return store;
}

const PAID_BY_GIFT_CARDS = {
  orderSubTotal: 50,
  orderTotal: 55,
  appliedGiftCardTotal: 55,
  amountToApplyToPaymentMethod: 0,
};
/**
 * Of the total of 55, gift cards pay 20.1, which leaves 34.9 for the other payment method.
 */
const PAID_IN_PART = {
  ...PAID_BY_GIFT_CARDS,
  appliedGiftCardTotal: 20.1,
  amountToApplyToPaymentMethod: 34.9,
};

// With the offer of 25, a total of 120 becomes 95, and 20 stops at zero instead of -5. An
// orderTotal of 0 counts as a total, so it must not fall back to the subtotal of 50 as a missing
// one does.
test.each([
  ['a total', { orderSubTotal: 110, orderTotal: 120 }, '$120.00', '$95.00'],
  ['no total yet', { orderSubTotal: 50 }, '$50.00', '$25.00'],
  ['a discount of everything', { orderSubTotal: 50, orderTotal: 0 }, '$0.00', 'N/A'],
  ['a total below the offer', { orderSubTotal: 20, orderTotal: 20 }, '$20.00', '$0.00'],
  ['gift cards for a part of it', PAID_IN_PART, '$34.90', '$9.90'],
  ['gift cards for everything', PAID_BY_GIFT_CARDS, '$0.00', 'N/A'],
  ['no amounts at all', {}, '----', 'N/A'],
])('shows the amount to pay for a cart with %s', (_, cart, toPay, withVisa) => {
  const state = shopping(cart).getState();
  expect(selectTotalToPay(state)).toBe(toPay);
  expect(selectTotalWithVisa(state)).toBe(withVisa);
});

// The last column is the expected result of selectHideVisaPromo, so false marks the one case in
// which the promotion appears.
test.each([
  ['a customer without the card', {}, {}, false],
  ['an employee', {}, { employeeNumber: '1', employeeStore: '098' }, true],
  ['a card holder', {}, { hasQuorvelVisa: true }, true],
  ['a customer who was approved for it', {}, { instantCreditApproved: true }, true],
  ['no one if the offer has no value', { offerValue: 0 }, {}, true],
  ['no one if the offer has no terms', { offerTextTerms: '' }, {}, true],
])('offers the card to %s', (_, offer, customer, isHidden) => {
  // The subtotal of 10 keeps the check for a cart without amounts from hiding the promotion in
  // every case.
  const state = shopping({ orderSubTotal: 10 }, offer, customer).getState();
  expect(selectHideVisaPromo(state)).toBe(isHidden);
});

test('keeps all rows while the cart is changing', () => {
  const fee = { name: 'Delivery fee', description: '', amount: 0.28 };
  const store = shopping({ ...PAID_IN_PART, prices: { additionalFees: [fee] } });
  store.dispatch(getCart.pending('', undefined));
  // Reads the state anew on each call, since the store changes between the two expectations.
  const rows = () => {
    const state = store.getState();
    const fees = selectAdditionalTaxFees(state).map(({ amount }) => amount);
    return [selectAppliedGiftCards(state), selectTotalToPay(state), ...fees];
  };
  expect(rows()).toEqual(['...', '...', '...']);

  // A change of package protection doesn't hide the amounts.
  store.dispatch(updateRouteOnCart.pending('', true));
  // The new cart has neither gift cards nor fees, which leaves two rows: an empty gift card amount
  // and the total.
  store.dispatch(getCart.fulfilled(CartModel({ orderTotal: 9 }), '', undefined, {}));
  expect(rows()).toEqual(['', '$9.00']);
});
