/*
 * Holds the validation rules that `useRegistryField` looks up by field name and passes to the
 * inputs. The keys must therefore match the names in `RegistryFormValues`; a field with no entry,
 * such as `destinationCity`, gets no rules. Two helpers build the length and required checks, and
 * fields with a fixed format add a pattern. The ZIP pattern, for example, accepts 12345 and
 * 12345-6789 but not 1234.
 */
import { filled } from '@/ui/inputs/textRules';

/** The error appears at `limit` characters, so the maximum is one less. */
const shorterThan = (limit: number, field: string) => ({
  value: limit - 1,
  message: `${field} must be less than ${limit} characters`,
});

/**
 * With a limit of 50, 49 characters pass and 50 give the "less than 50" message. `customLink`
 * spreads this result and adds its pattern beside it.
 */
const requiredText = (limit: number, field: string) => ({
  validate: filled(`${field} is required`),
  maxLength: shorterThan(limit, field),
});

/** The validation rules of the fields. */
export const VALIDATION_RULES = {
  registryType: { required: 'Registry type is required' },
  holidaySubType: { required: 'Wishlist Theme is required' },
  firstName: requiredText(50, 'First name'),
  lastName: requiredText(50, 'Last name'),
  // A change of one name also removes the other one's error from `validateCoRegistrant`.
  coRegistrantFirstName: {
    maxLength: shorterThan(50, 'Co-registrant first name'),
    deps: ['coRegistrantLastName'],
  },
  coRegistrantLastName: {
    maxLength: shorterThan(50, 'Co-registrant last name'),
    deps: ['coRegistrantFirstName'],
  },
  name: requiredText(50, 'Registry name'),
  customLink: {
    ...requiredText(50, 'Custom link'),
    pattern: {
      value: /^[a-z0-9-]+$/,
      message: 'Only lowercase letters, numbers, and hyphens allowed',
    },
  },
  registryMessage: { maxLength: shorterThan(255, 'Message') },
  shippingFirstName: requiredText(50, 'First name'),
  shippingLastName: requiredText(50, 'Last name'),
  shippingAddress1: requiredText(100, 'Address'),
  shippingAddress2: { maxLength: shorterThan(100, 'Address line 2') },
  shippingCity: requiredText(50, 'City'),
  shippingStateCode: { required: 'State is required' },
  shippingPostalCode: {
    required: 'ZIP code is required',
    pattern: { value: /^\d{5}(-\d{4})?$/, message: 'Please enter a valid ZIP code' },
  },
  shippingPhoneNumber: {
    required: 'Phone number is required',
    pattern: { value: /^[\d\s()+-]+$/, message: 'Please enter a valid phone number' },
  },
};
