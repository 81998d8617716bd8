import { addressRules, MAX_LINE_LENGTH } from '@/ui/inputs/addressRules';
import { atMost } from '@/ui/inputs/textRules';
import { validatePhoneNumber } from '@/ui/inputs/validatePhoneNumber';

/** The address is optional, but it must be valid if it is entered. */
export const signUpRules = {
  address1: { validate: atMost(MAX_LINE_LENGTH, 'Address must be 35 characters or less') },
  address2: addressRules.address2,
  postalCode: { pattern: addressRules.postalCode.pattern },
  phoneNumber: { validate: (text: unknown) => validatePhoneNumber(String(text ?? '')) },
};
