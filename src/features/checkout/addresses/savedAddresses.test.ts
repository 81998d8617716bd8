/*
 * Tests how saved addresses are matched with the cart's shipping and billing addresses. stateWith
 * fills a store by dispatching fulfilled actions instead of running the operations, and the tests
 * call the selectors on the resulting state. They cover the order of the options, the comparison
 * of phone numbers and recipients, and the flags of a single row.
 */
import { expect, test } from 'vitest';
import { AccountModel } from '@/api/account/models';
import { getAccountInfo } from '@/api/account/operations';
import { AddressModel } from '@/api/addresses/models';
import { getAddresses } from '@/api/addresses/operations';
import { selectPrimaryAddressPhoneNumber } from '@/api/addresses/selectors';
import { CartModel } from '@/features/cart/models';
import { getCart } from '@/features/cart/operations';
import { testApp } from '@/testing/app';
import { CheckoutAddressFormScreenType } from './formTypes';
import {
  createSelectAddressOption,
  selectAddressOptions,
  selectSelectedAddressId,
} from './selectors';

const { SHIPPING, BILLING } = CheckoutAddressFormScreenType;

const LAKE = {
  address1: '27 Quarry Road',
  city: 'Boone',
  stateCode: 'NC',
  zip: '28607',
  phone: '1',
};
/**
 * Shares city, zip and phone with LAKE, so only address1 tells the two apart.
 */
const CITY = { ...LAKE, address1: '418 Larkspur Lane' };

/**
 * The data passes through the models, so a test names only the fields it is about.
 */
function stateWith(book: Partial<AddressModel>[], cart: object = {}) {
  const { store } = testApp();
  store.dispatch(getAccountInfo.fulfilled(AccountModel({}), '', undefined, {}));
  store.dispatch(getAddresses.fulfilled(book.map(AddressModel), '', undefined, {}));
  store.dispatch(getCart.fulfilled(CartModel(cart), '', undefined, {}));
  return store.getState();
}

// Each row gives a cart and the expected ids, with a star before the selected one. That one moves
// to the front and the others keep their order: with CITY on the cart, lake, city, cousin becomes
// city, lake, cousin.
test.each([
  ['no address', {}, ['lake', 'city', 'cousin']],
  ['a saved address', { shippingAddress: CITY }, ['*city', 'lake', 'cousin']],
  ['one of two similar addresses', { shippingAddress: LAKE }, ['*lake', 'city', 'cousin']],
  [
    'a saved address with another phone number',
    { shippingAddress: { ...CITY, phone: '2' } },
    ['lake', 'city', 'cousin'],
  ],
  [
    'a saved address for another recipient',
    { shippingAddress: { ...LAKE, firstName: 'Kim' } },
    ['*cousin', 'lake', 'city'],
  ],
  ['only a billing address', { billingAddress: CITY }, ['lake', 'city', 'cousin']],
])('lists the selected address first for a cart with %s', (_, cart, ids) => {
  // The cousin lives at the same address as lake, so only the first name can decide between them.
  const book = [
    { addressId: 'lake', ...LAKE, primary: true },
    { addressId: 'city', ...CITY },
    { addressId: 'cousin', ...LAKE, firstName: 'Kim' },
  ];
  const state = stateWith(book, cart);
  const options = selectAddressOptions(state, SHIPPING);
  expect(
    options.map(({ addressId, isSelected }) => `${isSelected ? '*' : ''}${addressId}`),
  ).toEqual(ids);
  // Just the last row has a billing address. In the others, a shipping address must not count as
  // selected for billing.
  expect(selectSelectedAddressId(state, BILLING)).toBe(
    'billingAddress' in cart ? 'city' : undefined,
  );
});

// The columns are the saved number, the cart's number and whether they match. A leading +1 is
// tolerated on the saved side only: +16125550123 matches a cart with 6125550123.
test.each([
  ['612555', '612555', true],
  ['+16125550123', '6125550123', true],
  // It can be selected again, which corrects the cart.
  ['+16125550123', '+16125550123', false],
])(
  'a saved address with the phone number %s is selected for a cart with %s: %s',
  (saved, phone, isSelected) => {
    const book = [{ addressId: 'lake', ...LAKE, phone: saved }];
    const state = stateWith(book, { shippingAddress: { ...LAKE, phone } });
    expect(selectSelectedAddressId(state, SHIPPING)).toBe(isSelected ? 'lake' : undefined);
    // Each selector calls compareAddresses itself, so this checks that the row agrees with the
    // list.
    const option = createSelectAddressOption()(state, { addressId: 'lake', type: SHIPPING });
    expect(option?.isSelected).toBe(isSelected);
  },
);

test('says whether a saved address is selected for the cart, or is being selected', () => {
  const book = [{ addressId: 'lake', ...LAKE, primary: true }];
  const state = stateWith(book, { shippingAddress: LAKE });
  // Overrides isSelectingAddressId in a copy, so the expectations can share one state.
  const option = (type: CheckoutAddressFormScreenType, selecting = '') =>
    createSelectAddressOption()(
      { ...state, cart: { ...state.cart, isSelectingAddressId: selecting } },
      { addressId: 'lake', type },
    );
  expect(option(SHIPPING)).toMatchObject({ isPrimary: true, isSelected: true, isPending: false });
  expect(option(BILLING)).toMatchObject({ isSelected: false, isPending: false });
  // During a selection no row counts as selected, even the one that the cart uses. Lake is pending
  // if it is the one being selected, and neither if it is city.
  expect(option(SHIPPING, 'lake')).toMatchObject({ isSelected: false, isPending: true });
  expect(option(SHIPPING, 'city')).toMatchObject({ isSelected: false, isPending: false });
  // This type has no address on the cart to compare with, so there is no option.
  expect(option('Address')).toBeNull();
  expect(selectPrimaryAddressPhoneNumber(state)).toBe(LAKE.phone);
});
