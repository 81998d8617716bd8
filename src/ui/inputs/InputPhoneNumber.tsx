/*
 * Renders a phone number field that keeps two forms of the number: the digits in the form's state
 * and a formatted text on screen. Every edit goes through `change`, which reduces the text to
 * digits, and the next render formats them again.
 */
import type { FieldValues } from 'react-hook-form';
import { ValidationRegex } from '@/core/constants/validation';
import { StringUtility } from '@/core/text/StringUtility';
import type { EntryProps } from './FieldEntry';
import { LabeledEntry } from './LabeledEntry';
import { type FormFieldProps, useFormField } from './useFormField';

/**
 * The pattern is tested against the stored digits, not the formatted text.
 */
const usualRules = {
  required: 'Phone number is required',
  pattern: { value: ValidationRegex.phoneNumberMatch, message: 'Invalid phone number' },
};

const DIGITS = 10;

/**
 * Drops one leading 1, the country code, so "+1 (555) 234-5678" counts as 10 digits and not 11.
 */
const countDigits = (text: string): number =>
  StringUtility.removeNonNumericalCharacters(text).replace(/^1/, '').length;

type InputPhoneNumberProps<Values extends FieldValues> = EntryProps & FormFieldProps<Values>;

/**
 * Shows a complete number as (555) 234-5678, and stores its ten digits. Doesn't accept an eleventh.
 */
export function InputPhoneNumber<Values extends FieldValues>({
  control,
  errors,
  name,
  rules = usualRules,
  placeholderLabel = 'Phone Number',
  ...entry
}: InputPhoneNumberProps<Values>) {
  const field = useFormField({ control, errors, name: name ?? 'phoneNumber', rules });
  const shown = StringUtility.formatPhoneNumber(field.value);

  function change(text: string) {
    // One character more than shown means a keystroke. After "(555) 234-5678", 14 characters,
    // another 9 makes 15 characters and 11 digits, so the edit is dropped and the shown value
    // stays.
    const isTyped = text.length === shown.length + 1;
    // A `maxLength` would also cut off a pasted "+1 (555) 234-5678".
    if (isTyped && countDigits(text) > DIGITS) return;
    field.change(StringUtility.phoneDigits(text));
  }

  return (
    <LabeledEntry
      autoComplete="tel"
      {...entry}
      accessibilityLabel={placeholderLabel}
      field={field}
      keyboardType="number-pad"
      onChangeText={change}
      placeholderLabel={placeholderLabel}
      value={shown}
    />
  );
}
