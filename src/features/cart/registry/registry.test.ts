/*
 * Checks how the registry selectors answer for each registry status, with and without a registry
 * that the cart ships to. Each row builds one cart and reads it through six selectors, partly as a
 * shopper and partly as an employee.
 */
import { expect, test } from 'vitest';
import { stateWithCart } from '@/testing/cart';
import {
  selectCartRegistrantName,
  selectCartRegistryStatus,
  selectCartRegistryWarning,
  selectIsShippingToRegistrant,
  selectRegistryEmailForGiftMessage,
  selectShouldShowShipToRegistrant,
} from './selectors';

const EMPLOYEE = { account: { customer: { employeeNumber: '1', employeeStore: '101' } } };

// The two 'fullRegistrySingle' rows differ only in registryShippedTo. Without it the name is known
// but nothing ships to the owner; with 'r1' the email address appears too.
test.each`
  registryStatus            | registryShippedTo | canShip  | ships    | name      | email      | warning
  ${''}                     | ${''}             | ${false} | ${false} | ${null}   | ${''}      | ${null}
  ${'noRegistryItems'}      | ${'r1'}           | ${false} | ${false} | ${null}   | ${''}      | ${null}
  ${'fullRegistrySingle'}   | ${''}             | ${true}  | ${false} | ${'Hart'} | ${''}      | ${null}
  ${'fullRegistrySingle'}   | ${'r1'}           | ${true}  | ${true}  | ${'Hart'} | ${'h@q.e'} | ${null}
  ${'fullRegistryMultiple'} | ${''}             | ${false} | ${false} | ${null}   | ${''}      | ${/multiple registries/}
  ${'mixedCart'}            | ${''}             | ${false} | ${false} | ${null}   | ${''}      | ${/both gifts and personal/}
`('a "$registryStatus" cart for "$registryShippedTo" ships to its owner: $ships', (row) => {
  const { registryStatus, registryShippedTo, canShip, ships, name, email, warning } = row;
  // Name and email are present in every row, so an expected null or empty result must come from
  // the selectors' own conditions and not from missing data.
  const cart = {
    registryStatus,
    registryShippedTo,
    registrantName: 'Hart',
    registryEmail: 'h@q.e',
  };
  const state = stateWithCart(cart);
  expect(selectCartRegistryStatus(state)).toEqual({
    status: registryStatus || 'empty',
    registryId: registryShippedTo || null,
  });
  expect(selectShouldShowShipToRegistrant(state)).toBe(canShip);
  // Employees never get the offer, even in the rows where canShip is true.
  expect(selectShouldShowShipToRegistrant(stateWithCart(cart, EMPLOYEE))).toBe(false);
  expect(selectIsShippingToRegistrant(state)).toBe(ships);
  expect(selectCartRegistrantName(state)).toBe(name);
  expect(selectRegistryEmailForGiftMessage(state)).toBe(email);
  // The warning is read with an employee's state, which shows that it doesn't depend on who is
  // shopping.
  const shown = selectCartRegistryWarning(stateWithCart(cart, EMPLOYEE));
  if (warning) expect(shown).toMatch(warning);
  else expect(shown).toBeNull();
});
