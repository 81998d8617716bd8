import { expect, test } from 'vitest';
import { AddressModel } from '@/api/addresses/models';
import { getAddresses } from '@/api/addresses/operations';
import {
  selectAddressesErrorMessage,
  selectDefaultShippingAddressId,
  selectPrimaryAddressPhoneNumber,
} from '@/api/addresses/selectors';
import { HttpErrorResponseModel } from '@/core/errors/requestError';
import { CartModel } from '@/features/cart/models';
import { getCart } from '@/features/cart/operations';
import { CheckoutAddressFormScreenType } from '@/features/checkout/addresses/formTypes';
import { testApp } from '@/testing/app';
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
const CITY = { ...LAKE, address1: '418 Larkspur Lane' };

function stateWith(book: Partial<AddressModel>[], cart: object = {}) {
  const { store } = testApp();
  store.dispatch(getAddresses.fulfilled(book.map(AddressModel), '', undefined, {}));
  store.dispatch(getCart.fulfilled(CartModel(cart), '', undefined, {}));
  return store.getState();
}

test.each([
  ['no address', {}, ['lake', 'city', 'cousin']],
  ['a saved one', { shippingAddress: CITY }, ['*city', 'lake', 'cousin']],
  ['one of two alike', { shippingAddress: LAKE }, ['*lake', 'city', 'cousin']],
  [
    'the same with another phone',
    { shippingAddress: { ...CITY, phone: '2' } },
    ['lake', 'city', 'cousin'],
  ],
  ['another address for the bill', { billingAddress: CITY }, ['lake', 'city', 'cousin']],
])('a cart with %s has its own address first', (_, cart, ids) => {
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
  expect(selectSelectedAddressId(state, BILLING)).toBe(
    'billingAddress' in cart ? 'city' : undefined,
  );
});

test('orders ship to the primary address, else to the first', () => {
  const [lake, city] = [{ addressId: 'lake' }, { addressId: 'city' }];
  expect(selectDefaultShippingAddressId(stateWith([lake, { ...city, primary: true }]))).toBe(
    'city',
  );
  expect(selectDefaultShippingAddressId(stateWith([lake, city]))).toBe('lake');
  expect(selectDefaultShippingAddressId(stateWith([]))).toBeUndefined();
});

test.each([
  [{ messageFromData: 'Check the ZIP code.', message: 'Bad Request' }, 'Check the ZIP code.'],
  [{ messageFromData: '', message: 'Bad Request' }, 'Bad Request'],
  [{ messageFromData: '', message: '' }, 'We could not save your address. Please try again.'],
])('a failure of the address book says the most that is known', (error, text) => {
  const { store } = testApp();
  expect(selectAddressesErrorMessage(store.getState())).toBe('');
  const failure = { ...HttpErrorResponseModel(), ...error };
  store.dispatch(getAddresses.rejected(null, '', undefined, failure));
  expect(selectAddressesErrorMessage(store.getState())).toBe(text);
});

test('one saved address tells whether it is the cart’s, or is being put there', () => {
  const book = [{ addressId: 'lake', ...LAKE, primary: true }];
  const state = stateWith(book, { shippingAddress: LAKE });
  const option = (type: CheckoutAddressFormScreenType, selecting = '') =>
    createSelectAddressOption()(
      { ...state, cart: { ...state.cart, isSelectingAddressId: selecting } },
      { addressId: 'lake', type },
    );
  expect(option(SHIPPING)).toMatchObject({ isPrimary: true, isSelected: true, isPending: false });
  expect(option(BILLING)).toMatchObject({ isSelected: false, isPending: false });
  expect(option(SHIPPING, 'lake')).toMatchObject({ isSelected: false, isPending: true });
  expect(option(SHIPPING, 'city')).toMatchObject({ isSelected: false, isPending: false });
  expect(option('Address')).toBeNull();
  expect(selectPrimaryAddressPhoneNumber(state)).toBe(LAKE.phone);
});
