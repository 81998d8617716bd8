import { fireEvent, screen, waitFor } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import type { AccountModel } from '@/api/account/models';
import { CheckoutAddressFormScreenType } from '@/features/checkout/addresses/formTypes';
import { drawFor } from '@/testing/customer';
import { AddressFormView } from './AddressFormView';

const { ADDRESS, BILLING, SHIPPING } = CheckoutAddressFormScreenType;

const HOME = {
  addressId: 'home',
  firstName: 'Zoë',
  lastName: "O'Brien-Núñez",
  phoneNumber: '6125550123',
  address1: '5 Élysée Way #4',
  address2: '',
  city: "Coeur d'Alene",
  stateCode: 'ID',
  postalCode: '83814-1234',
};

async function drawForm(
  type: CheckoutAddressFormScreenType = ADDRESS,
  customer: Partial<AccountModel> = {},
  address = HOME,
) {
  const onSubmit = vi.fn();
  await drawFor(
    customer,
    <AddressFormView
      address={address}
      isPending={false}
      onSubmit={onSubmit}
      title={type}
      type={type}
    />,
  );
  return onSubmit;
}

const save = () => fireEvent.click(screen.getByRole('button', { name: 'Save' }));

/** All error messages in the form. */
const objections = () =>
  [...document.querySelectorAll('[aria-live="polite"]')]
    .map(({ textContent }) => textContent?.trim())
    .filter(Boolean);

const LONG = 'x'.repeat(33);

test('refuses addresses that can’t be delivered to, and accepts all others', async () => {
  const onSubmit = await drawForm();
  const cases: [field: string, text: string, objection?: string][] = [
    ['First Name', '  ', 'First name is required'],
    ['First Name', 'Søren-Łukasz'],
    ['Last Name', ' ', 'Last name is required'],
    ['City', ' ', 'City is required'],
    ['Phone Number', '', 'Phone number is required'],
    ['Phone Number', '(222) 222-2222', 'Invalid phone number'],
    ['Phone Number', '1 612 555 0123'],
    ['Phone Number', '612 155 0123', 'Fourth digit of phone number cannot be 0 or 1'],
    ['Phone Number', '012 555 0123', 'First digit of phone number cannot be 0 or 1'],
    ['Phone Number', '612 555 01234', 'Phone number must be 10 digits'],
    ['Street address', '   ', 'Street address is required'],
    ['Street address', 'Main', 'Invalid street address'],
    ['Street address', ' 12 Main', 'Invalid street address'],
    ['Street address', 'A-1 Rd'],
    ['Street address', "12½ L'Église St."],
    ['Street address', `1 ${LONG}`],
    ['Street address', `1 ${LONG}x`, 'Street address must be 35 characters or less'],
    ['Apt #, unit', `#4${LONG}`],
    ['Apt #, unit', `#4${LONG}x`, 'Apt/unit must be 35 characters or less'],
    ['Zip Code input', '1234', 'Invalid Zip'],
    ['Zip Code input', '12345'],
  ];
  for (const [field, text, objection] of cases) {
    const entry = screen.getByLabelText<HTMLInputElement>(field);
    const before = entry.value;
    onSubmit.mockClear();
    fireEvent.change(entry, { target: { value: text } });
    save();
    await waitFor(() => expect(onSubmit.mock.calls.length + objections().length).toBe(1));
    expect([field, text, ...objections()]).toEqual([
      field,
      text,
      ...(objection ? [objection] : []),
    ]);
    fireEvent.change(entry, { target: { value: before } });
    await waitFor(() => expect(objections()).toEqual([]));
  }
});

test('saves a stored phone number without its country code, as the form shows it', async () => {
  const onSubmit = await drawForm(ADDRESS, {}, { ...HOME, phoneNumber: '+16125550123' });
  expect(screen.getByLabelText<HTMLInputElement>('Phone Number').value).toBe('(612) 555-0123');
  save();
  const saved = expect.objectContaining({ phoneNumber: '6125550123' });
  await waitFor(() => expect(onSubmit).toHaveBeenCalledWith(saved, expect.anything()));
});

const RESTRICTED = { canEditAddress: false };

test.each([
  ['the address book', ADDRESS, {}, [], { saveAddress: true, useForBilling: true }],
  ['billing', BILLING, {}, ['Save address'], { saveAddress: false, useForBilling: true }],
  [
    'shipping',
    SHIPPING,
    {},
    ['Save address', 'Use this'],
    { saveAddress: false, useForBilling: false },
  ],
  [
    'shipping, for employees who may only use saved addresses',
    SHIPPING,
    RESTRICTED,
    ['Use this'],
    { saveAddress: false, useForBilling: false },
  ],
])('shows the right options in the form for %s', async (_, type, customer, switches, options) => {
  const onSubmit = await drawForm(type, { email: 'zoe@quorvel.example', ...customer });
  const offered = screen.queryAllByRole('switch');
  expect(offered).toHaveLength(switches.length);
  for (const label of switches) fireEvent.click(screen.getByLabelText(new RegExp(label)));
  save();

  const { addressId: _id, ...values } = HOME;
  const email = type === ADDRESS ? {} : { email: 'zoe@quorvel.example' };
  await waitFor(() => expect(onSubmit).toHaveBeenCalledWith({ ...values, ...email }, options));
});

test('the browser can fill in an address, each part in its own field', async () => {
  const onSubmit = await drawForm();
  const values = {
    firstName: 'Casey',
    lastName: 'Cardwell',
    phoneNumber: '6125550147',
    address1: '12 Oak Street',
    address2: 'Apt 3',
    city: 'Minneapolis',
    stateCode: 'ID',
    postalCode: '55401',
  };
  const stored: Partial<Record<string, string>> = {
    name: 'Casey Cardwell',
    'given-name': values.firstName,
    'family-name': values.lastName,
    tel: values.phoneNumber,
    'street-address': '12 Oak Street, Apt 3',
    'address-line1': values.address1,
    'address-line2': values.address2,
    'address-level2': values.city,
    'postal-code': values.postalCode,
  };
  for (const entry of document.querySelectorAll('input')) {
    fireEvent.change(entry, { target: { value: stored[entry.autocomplete] } });
  }
  save();
  await waitFor(() => expect(onSubmit).toHaveBeenCalledWith(values, expect.anything()));
});
