/*
 * Checks the address selectors on a state built around one cart, without a store or a server. One
 * table covers the billing text and its comparison with the shipping address, the other the PO box
 * warning and the fields renamed for display.
 */
import { expect, test } from 'vitest';
import { stateWithCart } from '@/testing/cart';
import {
  selectBillingAddressDisplayText,
  selectIsBillingSameAsShipping,
  selectShippingAddressToDisplay,
  selectShowPOBoxWarning,
} from './selectors';

const home = { address1: '7 Ridge Rd', city: 'Millbrook', stateCode: 'CO', zip: '80302' };

// Two missing or two empty addresses don't count as the same, because the comparison also needs a
// billing text.
test.each([
  [undefined, undefined, undefined, false],
  [{}, {}, undefined, false],
  [home, home, '7 Ridge Rd, Millbrook CO, 80302', true],
  [home, { ...home, address2: 'Unit 2' }, '7 Ridge Rd, Unit 2, Millbrook CO, 80302', false],
  [{ zip: '80302' }, { zip: '80302' }, ', 80302', true],
])(
  'shipped to %j, billed to %j: "%s", the same: %s',
  (shippingAddress, billingAddress, text, same) => {
    const state = stateWithCart({ shippingAddress, billingAddress });
    expect(selectBillingAddressDisplayText(state)).toBe(text);
    expect(selectIsBillingSameAsShipping(state)).toBe(same);
  },
);

// The warning needs both a PO box line and the matching requirement; the last two rows leave out
// one of them each.
test.each([
  ['P.O. Box 12', 'invalid.dropShipToPoBox', true],
  ['P.O. Box 12', 'PaymentMethodRequired', false],
  ['12 Portland Ave', 'invalid.dropShipToPoBox', false],
])('for "%s" and the requirement %s, warns of a PO box: %s', (address2, type, isWarned) => {
  const shippingAddress = { ...home, address2, phone: '303-555-0100' };
  const state = stateWithCart({ shippingAddress, cartRequirements: [{ type }] });
  expect(selectShowPOBoxWarning(state)).toBe(isWarned);
  expect(selectShippingAddressToDisplay(state)).toMatchObject({
    postalCode: '80302',
    phoneNumber: '303-555-0100',
  });
});
