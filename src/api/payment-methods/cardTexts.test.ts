/*
 * Checks the card texts and the expiry rule with fixed inputs, so that no result depends on
 * today's date.
 */
import { expect, test } from 'vitest';
import { formatCreditCardType, isCardExpired, shortCardLabel } from './cardTexts';
import { CardDataModel } from './models';

const card = (expirationMonth: number, expirationYear: number) =>
  CardDataModel({ numberLastDigits: '1234', expirationMonth, expirationYear });

test.each([
  [12, 2024, true],
  [5, 2025, true],
  [6, 2025, false],
  [1, 2026, false],
])('in June 2025, a card valid until %i/%i has expired: %s', (month, year, isExpired) => {
  // Months in Date count from 0, so 5 is June. A card for 6/2025 is still valid on June 30,
  // because 6 < 5 + 1 is false.
  expect(isCardExpired(card(month, year), new Date(2025, 5, 30))).toBe(isExpired);
});

// The years 2027 and 27 both shorten to 27. Month 0 means that the date is unknown.
test.each([
  [card(3, 2027), '•••• 1234 3/27'],
  [card(3, 27), '•••• 1234 3/27'],
  [card(0, 2027), '•••• 1234'],
  [undefined, ''],
])('the short label of %j is "%s"', (given, label) => {
  expect(shortCardLabel(given)).toBe(label);
});

test.each([
  ['CREDIT_CARD', 'Credit Card'],
  ['ADYEN_CREDIT_CARD', 'Credit Card'],
  ['scheme', 'Credit Card'],
  ['GOOGLEPAY', 'Google Pay'],
  ['ADYEN_GOOGLEPAY', 'Google Pay'],
  ['ADYEN_APPLEPAY', 'Apple Pay'],
  ['PAYPAL', 'PayPal'],
  ['GIFT_CERTIFICATE', 'Gift Card'],
  ['store credit', 'store credit'],
  ['', ''],
])('names the payment method "%s" "%s"', (type, name) => {
  expect(formatCreditCardType(type)).toBe(name);
});
