/*
 * Tests the address book from the operations down to a sandbox that plays the server, and checks
 * the result in the store. Two tests skip the server and dispatch finished actions, because they
 * are only about selectors. Adding and deleting set off a reload that the operation doesn't wait
 * for, so the tests wait for the store before they look at the reloaded list.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { authenticateUser } from '@/api/auth/authenticateUser';
import { AuthService } from '@/api/session/AuthService';
import { HttpErrorResponseModel } from '@/core/errors/requestError';
import { dispatch } from '@/core/store/store';
import { testSandbox } from '@/testing/sandbox';
import { signIn } from '@/testing/session';
import { testStore } from '@/testing/store';
import { AddressesApi } from './api';
import { AddressModel } from './models';
import {
  addAddress,
  deleteAddress,
  getAddresses,
  setAddressPrimary,
  updateAddress,
} from './operations';
import { selectAddressesErrorMessage, selectDefaultShippingAddressId } from './selectors';

const sandbox = testSandbox();
let app: ReturnType<typeof testStore>;

// Gives each test a new store and no session. A test then chooses its shopper with signIn or
// authenticateUser.
beforeEach(async () => {
  app = testStore({ stores: () => ({ selectedStoreId: '' }) });
  await AuthService.deleteAuth();
});

const book = () => app.store.getState().addresses;
/**
 * Follows ids and not entities, so it shows the order of the book and leaves out an address that
 * is stored without being listed.
 */
const streets = () => book().ids.map((id) => book().entities[id]?.address1);
/**
 * Only useful after a change that has set the flag to false. Otherwise it passes at once and
 * proves nothing.
 */
const whenReloaded = () => vi.waitFor(() => expect(book().hasGottenAddresses).toBe(true));

const values = {
  firstName: 'Casey',
  lastName: 'Cardwell',
  phoneNumber: '8285550100',
  address1: '9 Fern Hollow',
  city: 'Boone',
  stateCode: 'NC',
  postalCode: '28607',
};

test('lists the primary address first, and updates the address book after every change', async () => {
  await signIn();
  await dispatch(getAddresses());
  expect(streets()).toEqual(['27 Quarry Road', '418 Larkspur Lane']);

  await dispatch(addAddress(values));
  // The operation has ended but the reload hasn't, so the list can't be checked yet.
  expect(book().hasGottenAddresses).toBe(false);
  await whenReloaded();
  expect(streets()).toEqual(['27 Quarry Road', '418 Larkspur Lane', '9 Fern Hollow']);

  // The id isn't known in advance, so it is taken from the book. The new address is third, after
  // the two that were there.
  const addressId = book().ids[2] ?? '';
  await dispatch(updateAddress({ ...values, addressId, address1: '11 Fern Hollow' }));
  // Needs no wait: the new street is in the store as soon as the update has ended.
  expect(streets()[2]).toBe('11 Fern Hollow');

  // Sends the whole address again, with the street from values. That turns 11 Fern Hollow back
  // into 9 Fern Hollow, the street expected below.
  await dispatch(setAddressPrimary({ ...values, addressId }));
  const primary = Object.values(book().entities).filter((address) => address.primary);
  // An array must match in length too, so this also proves that the former primary address has
  // lost its flag.
  expect(primary).toMatchObject([{ addressId }]);
  await dispatch(getAddresses());
  expect(streets()[0]).toBe('9 Fern Hollow');

  await dispatch(deleteAddress(addressId));
  await whenReloaded();
  // 27 Quarry Road is no longer primary and so doesn't return to the top when the new primary
  // address is deleted.
  expect(streets()).toEqual(['418 Larkspur Lane', '27 Quarry Road']);
});

test('shows a change even if the address book can’t be reloaded', async () => {
  await signIn();
  await dispatch(getAddresses());
  const [first = '', second = ''] = book().ids;
  // The change is already under way when this runs, but the trouble only affects GET. The change
  // itself succeeds and the reload that follows it gets the 503. Checking for that status makes
  // sure that the reload really failed.
  const unread = async (change: Promise<unknown>) => {
    sandbox().trouble({ path: '/v5/account/addresses', method: 'GET', status: 503 });
    await change;
    await vi.waitFor(() => expect(book().isPending).toEqual([]));
    expect(book().error?.status).toBe(503);
  };
  await unread(dispatch(updateAddress({ ...values, addressId: first })));
  await unread(dispatch(deleteAddress(second)));
  // The first address has its new street and the second is gone, although neither change could be
  // confirmed by a reload.
  expect(streets()).toEqual(['9 Fern Hollow']);
  await dispatch(getAddresses());
  // The accents and the # must reach the book unchanged.
  await unread(dispatch(addAddress({ ...values, address1: '5 Élysée Way #4' })));
  expect(streets()).toEqual(['9 Fern Hollow', '5 Élysée Way #4']);
});

test.each([
  ['can’t be reached', { drop: 'request' }, /^We couldn’t reach QUORVEL/],
  ['gives a reason', { status: 400, body: { message: 'Unknown city' } }, /^Unknown city$/],
] as const)('explains why loading fails when the server %s', async (_, trouble, reason) => {
  await signIn();
  // Repeats the trouble so that a few retries can't get past it and hide the message.
  sandbox().trouble({ path: '/v5/account/addresses', times: 9, ...trouble });
  await dispatch(getAddresses());
  expect(app.select(selectAddressesErrorMessage)).toMatch(reason);
});

test('stores a guest’s address, but not in the address book', async () => {
  await authenticateUser();
  await dispatch(addAddress(values));
  // A guest's address is kept among the entities, but ids stays empty, so it never shows up as
  // part of a book.
  expect(book()).toMatchObject({ ids: [], isPending: [], hasGottenAddresses: false });
  expect(Object.values(book().entities)).toMatchObject([{ address1: '9 Fern Hollow' }]);
});

test('sends no request for an invalid address id', async () => {
  await signIn();
  await dispatch(getAddresses());
  // In a URL, '..' as the last segment means the parent path, so the request would go to the
  // account instead of an address. The flag stays true because no change was made and no reload
  // was needed.
  await dispatch(deleteAddress('..'));
  expect(book()).toMatchObject({ isPending: [], hasGottenAddresses: true });
});

test('ships to the primary address, or to the first if none is primary', () => {
  const shippedTo = (addresses: Partial<AddressModel>[]) => {
    // Puts the list into the store as if it had just been loaded. AddressModel fills in the fields
    // that the short examples leave out.
    app.store.dispatch(getAddresses.fulfilled(addresses.map(AddressModel), '', undefined, {}));
    return app.select(selectDefaultShippingAddressId);
  };
  // The primary address comes second on purpose. If it were first, the test couldn't tell the flag
  // from the position.
  const [lake, city] = [{ addressId: 'lake' }, { addressId: 'city' }];
  expect(shippedTo([lake, { ...city, primary: true }])).toBe('city');
  expect(shippedTo([lake, city])).toBe('lake');
  expect(shippedTo([])).toBeUndefined();
});

// Each row takes away one more source: first the message from the data wins, then the general one,
// and with both empty a fixed text is shown.
test.each([
  [{ messageFromData: 'Check the ZIP code.', message: 'Bad Request' }, 'Check the ZIP code.'],
  [{ messageFromData: '', message: 'Bad Request' }, 'Bad Request'],
  [{ messageFromData: '', message: '' }, 'We could not save your address. Please try again.'],
])('shows the most specific message available when a request fails', (error, text) => {
  expect(app.select(selectAddressesErrorMessage)).toBe('');
  const failure = { ...HttpErrorResponseModel(), ...error };
  // The failure is passed as the payload, the fourth argument, and not as the thrown error, which
  // is null here.
  app.store.dispatch(getAddresses.rejected(null, '', undefined, failure));
  expect(app.select(selectAddressesErrorMessage)).toBe(text);
});

test('reloads the address book if another phone has deleted the address', async () => {
  await signIn();
  await dispatch(addAddress(values));
  await whenReloaded();
  const before = book().ids.length;
  const addressId = book().ids.at(-1) ?? '';
  // Calls the API directly, so the server loses the address while the store still lists it, just
  // as if another phone had deleted it.
  await AddressesApi.deleteAddress(addressId);
  const update = await dispatch(updateAddress({ ...values, addressId, city: 'Ames' }));
  expect(updateAddress.rejected.match(update)).toBe(true);
  // The failed update sets off the reload. With 3 addresses before, 2 must be left once it has
  // arrived.
  await vi.waitFor(() => expect(book().ids).toHaveLength(before - 1));
});
