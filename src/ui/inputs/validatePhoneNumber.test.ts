/*
 * Checks `validatePhoneNumber` against a table of optional numbers with the verdict expected for
 * each, then against empty values when a number is required.
 */
import { expect, test } from 'vitest';
import { validatePhoneNumber } from './validatePhoneNumber';

test.each([
  ['(555) 234-5678', true],
  ['1 555 234 5678', true],
  ['', true],
  ['---', true],
  ['(111) 111-1111', 'Invalid phone number'],
  ['555234567', 'Phone number must be 10 digits'],
  ['25552345678', 'Phone number must be 10 digits'],
  ['155 234 5678', 'First digit of phone number cannot be 0 or 1'],
  ['555 034 5678', 'Fourth digit of phone number cannot be 0 or 1'],
])('checks "%s": %s', (number, verdict) => {
  expect(validatePhoneNumber(number)).toBe(verdict);
});

test('a required phone number cannot be empty', () => {
  // "( )" belongs here because only digits count, so punctuation alone is as empty as null.
  for (const missing of ['', '( )', null, undefined]) {
    expect(validatePhoneNumber(missing, true)).toBe('Phone number is required');
  }
});
