/*
 * Gives a form the checks for the fields of an address, each ending in a pass or the message to
 * show. The named checks of `address1` run in the order written, and the first that fails supplies
 * the message, so an empty street is reported as missing, not as invalid.
 */
import { ValidationRegex } from '@/core/constants/validation';
import { atMost, filled } from './textRules';
import { validatePhoneNumber } from './validatePhoneNumber';

/** The maximum length that fits on a shipping label. */
export const MAX_LINE_LENGTH = 35;

/** The validation rules for an address. */
export const addressRules = {
  phoneNumber: {
    required: 'Phone number is required',
    // Text without digits, such as "( )", passes `required`, so `true` makes this check reject it
    // too.
    validate: (text?: string) => validatePhoneNumber(text, true),
  },
  address1: {
    validate: {
      filled: filled('Street address is required'),
      // The default covers an undefined value, which `test` would otherwise read as the text
      // "undefined".
      form: (text = '') => ValidationRegex.addressWithSpace.test(text) || 'Invalid street address',
      length: atMost(MAX_LINE_LENGTH, 'Street address must be 35 characters or less'),
    },
  },
  address2: { validate: atMost(MAX_LINE_LENGTH, 'Apt/unit must be 35 characters or less') },
  city: { validate: filled('City is required') },
  stateCode: { required: 'State is required' },
  postalCode: {
    required: 'Zip code is required',
    pattern: { value: ValidationRegex.postalCodeMatch, message: 'Invalid Zip' },
  },
};
