/*
 * Renders a single address option and looks it up by its full accessible name, which is what a
 * screen reader announces.
 */
import { render, screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { addressDetailsOf } from '@/api/addresses/addressDetails';
import { AddressModel } from '@/api/addresses/models';
import { CheckoutAddressOption } from './CheckoutAddressOption';

// The second row has neither a name nor a second address line, so only the city may follow the
// street, without stray commas.
test.each([
  [{ firstName: 'Kim', lastName: 'Kestrel', address2: 'Unit 5' }, 'Kim Kestrel, Unit 5, Boone'],
  [{}, 'Boone'],
])('tells addresses in the same street apart for screen readers: %j', (address, details) => {
  const saved = AddressModel({ address1: '27 Quarry Road', city: 'Boone', ...address });
  const option = { ...addressDetailsOf(saved), isSelected: false };
  render(<CheckoutAddressOption address={option} onSelect={() => {}} />);
  const name = `Select address of 27 Quarry Road, ${details}`;
  expect(screen.getByRole('button', { name })).toBeTruthy();
});
