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

const OFFER = { offerValue: 25, offerText: 'Get', offerTextSpan: '$25 off', offerTextTerms: 'now' };

/** A store with this cart, what the card offers, and who is shopping. */
function shopping(cart: object, offer: object = OFFER, customer: Partial<AccountModel> = {}) {
  const { store } = testApp();
  store.dispatch(getCart.fulfilled(CartModel(cart), '', undefined, {}));
  const settings = VisaInfoSettingsModel({ content: { ...OFFER, ...offer } });
  store.dispatch(getVisaInfoSettings.fulfilled(settings, '', undefined, {}));
  store.dispatch(getAccountInfo.fulfilled(AccountModel(customer), '', undefined, {}));
  return store;
}

const PAID_BY_GIFT_CARDS = {
  orderSubTotal: 50,
  orderTotal: 55,
  appliedGiftCardTotal: 55,
  amountToApplyToPaymentMethod: 0,
};
const PAID_IN_PART = {
  ...PAID_BY_GIFT_CARDS,
  appliedGiftCardTotal: 20.1,
  amountToApplyToPaymentMethod: 34.9,
};

test.each([
  ['a total', { orderSubTotal: 110, orderTotal: 120 }, '$120.00', '$95.00'],
  ['no total yet', { orderSubTotal: 50 }, '$50.00', '$25.00'],
  ['a discount of everything', { orderSubTotal: 50, orderTotal: 0 }, '$0.00', 'N/A'],
  ['a total below the offer', { orderSubTotal: 20, orderTotal: 20 }, '$20.00', '$0.00'],
  ['gift cards for a part', PAID_IN_PART, '$34.90', '$9.90'],
  ['gift cards for everything', PAID_BY_GIFT_CARDS, '$0.00', 'N/A'],
  ['no amounts at all', {}, '----', 'N/A'],
])('a cart with %s asks for what it will charge', (_, cart, toPay, withVisa) => {
  const state = shopping(cart).getState();
  expect(selectTotalToPay(state)).toBe(toPay);
  expect(selectTotalWithVisa(state)).toBe(withVisa);
});

test.each([
  ['whoever has no card', {}, {}, false],
  ['an employee', {}, { employeeNumber: '1', employeeStore: '098' }, true],
  ['a card holder', {}, { hasQuorvelVisa: true }, true],
  ['whoever was approved for it', {}, { instantCreditApproved: true }, true],
  ['nobody while it is worth nothing', { offerValue: 0 }, {}, true],
  ['nobody while it has no terms', { offerTextTerms: '' }, {}, true],
])('the card is offered to %s', (_, offer, customer, isHidden) => {
  const state = shopping({ orderSubTotal: 10 }, offer, customer).getState();
  expect(selectHideVisaPromo(state)).toBe(isHidden);
});

test('while the cart changes, its rows keep their places', () => {
  const fee = { name: 'Delivery fee', description: '', amount: 0.28 };
  const store = shopping({ ...PAID_IN_PART, prices: { additionalFees: [fee] } });
  store.dispatch(getCart.pending('', undefined));
  const rows = () => {
    const state = store.getState();
    const fees = selectAdditionalTaxFees(state).map(({ amount }) => amount);
    return [selectAppliedGiftCards(state), selectTotalToPay(state), ...fees];
  };
  expect(rows()).toEqual(['...', '...', '...']);

  // Package protection is switched meanwhile: no amount waits for that.
  store.dispatch(updateRouteOnCart.pending('', true));
  store.dispatch(getCart.fulfilled(CartModel({ orderTotal: 9 }), '', undefined, {}));
  expect(rows()).toEqual(['', '$9.00']);
});
