import { screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { AddressModel } from '@/api/addresses/models';
import { getAddresses } from '@/api/addresses/operations';
import { drawFor } from '@/testing/customer';
import { AccountAddressesScreen } from './AccountAddressesScreen';

const CHANGES = ['Add address', 'delete address, 5 Mill Way', 'edit address, 5 Mill Way'];

test.each([
  ['lets a customer add, edit and delete addresses', true, CHANGES],
  ['only shows the addresses to employees who may not change them', false, []],
])('%s', async (_, canEditAddress, expected) => {
  await drawFor({ canEditAddress }, <AccountAddressesScreen />, async (store) => {
    const home = AddressModel({ addressId: 'home', address1: '5 Mill Way' });
    store.dispatch(getAddresses.fulfilled([home], '', undefined, {}));
  });
  expect(screen.getByText(/5 Mill Way/)).toBeTruthy();
  const buttons = screen.queryAllByRole('button', { name: /address/ });
  const labels = buttons.map((button) => button.getAttribute('aria-label'));
  expect(labels).toEqual(expected);
});
