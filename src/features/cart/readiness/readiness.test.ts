/*
 * Checks which requirements still block checkout for a payment method, and which alert appears for
 * items that are out of stock. Both tests build a store state with stateWithCart and call the
 * selectors directly, without rendering anything.
 */
import { expect, test } from 'vitest';
import { stateWithCart } from '@/testing/cart';
import { selectCartInventoryAlertString, selectIsCheckoutReady } from './selectors';

/**
 * The rows pick their expected issues from this list by index: 0 is the payment method and 2 the
 * billing address. Index 1 is never expected, as the selector drops 'missing.payment' for every
 * method.
 */
const PAYMENT = ['PaymentMethodRequired', 'missing.payment', 'BillingAddressRequired'];
const EMAIL = 'CustomerEmailRequired';
/**
 * Gift cards cover the whole order of 40 and leave 0 for another method. PayPal then no longer
 * supplies the email address, so that requirement stays.
 */
const paidByGiftCards = {
  appliedGiftCardTotal: 40,
  amountToApplyToPaymentMethod: 0,
  orderTotal: 40,
};

// In the 'Unknown' row the missing email adds a second EMAIL to [EMAIL, 'out', 'out'], and
// removing duplicates leaves [EMAIL, 'out'].
test.each`
  chosen          | missing                      | hasEmail | paid               | issues
  ${'CreditCard'} | ${PAYMENT}                   | ${true}  | ${{}}              | ${[PAYMENT[0], PAYMENT[2]]}
  ${'PayPal'}     | ${PAYMENT}                   | ${true}  | ${{}}              | ${[]}
  ${'GooglePay'}  | ${PAYMENT}                   | ${true}  | ${{}}              | ${[PAYMENT[2]]}
  ${'Slice'}      | ${PAYMENT}                   | ${true}  | ${{}}              | ${[PAYMENT[2]]}
  ${'PayPal'}     | ${[]}                        | ${false} | ${paidByGiftCards} | ${[EMAIL]}
  ${'ApplePay'}   | ${[]}                        | ${false} | ${{}}              | ${[]}
  ${'Unknown'}    | ${[EMAIL, 'out', 'out']}     | ${false} | ${{}}              | ${[EMAIL, 'out']}
  ${'GooglePay'}  | ${['InvalidBillingAddress']} | ${false} | ${{}}              | ${[EMAIL]}
`('with $chosen and $missing missing, checkout waits for $issues', (row) => {
  const { chosen, missing, hasEmail, paid, issues } = row;
  const { cart, ...state } = stateWithCart({
    ...paid,
    cartRequirements: missing.map((type: string) => ({ type })),
    customerInformation: { email: hasEmail ? 'nora@quorvel.example' : null },
  });
  // The chosen method sits in the cart slice beside the cart's details, so it is merged in
  // afterwards, and the spread keeps those details.
  const chosenBy = { ...state, cart: { ...cart, chosenPaymentMethod: chosen } };
  expect(selectIsCheckoutReady(chosenBy)).toEqual({ checkoutReadyIssues: issues });
});

// One line out of stock gives the singular text, two give the plural.
test.each([
  [[true, true], undefined],
  [[true, undefined], undefined],
  [[false, true], 'One of your items is unavailable. Please update your cart before checkout.'],
  [[false, false], 'Some of your items are unavailable. Please update your cart before checkout.'],
])('the alert for lines in stock %j: %s', (lines, alert) => {
  const items = lines.map((isInStock, at) => ({
    itemId: `${at}`,
    availability: isInStock === undefined ? undefined : { isInStock },
  }));
  expect(selectCartInventoryAlertString(stateWithCart({ items }))).toBe(alert);
});
