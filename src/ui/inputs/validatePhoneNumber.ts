/*
 * Reduces a phone number to its digits and returns the first problem found, or true.
 */
import { ValidationRegex } from '@/core/constants/validation';

/** A validation rule for phone numbers. Returns true or an error message. */
export function validatePhoneNumber(value?: string | null, isRequired = false): true | string {
  // A leading 1 is dropped only if exactly ten digits follow. "1 555 234 5678" becomes 5552345678,
  // but "155 234 5678" has ten digits in all, keeps its 1 and fails the first-digit check.
  const digits = (value ?? '').replace(/\D/g, '').replace(/^1(?=\d{10}$)/, '');
  if (!digits) return isRequired ? 'Phone number is required' : true;
  // Tests the text as entered, not `digits`, and comes before the length check, so its message
  // takes precedence.
  if (ValidationRegex.blockRepeatedDigits.test(value ?? '')) return 'Invalid phone number';
  if (digits.length !== 10) return 'Phone number must be 10 digits';
  if (/^[01]/.test(digits)) return 'First digit of phone number cannot be 0 or 1';
  if (/^\d{3}[01]/.test(digits)) return 'Fourth digit of phone number cannot be 0 or 1';
  return true;
}
