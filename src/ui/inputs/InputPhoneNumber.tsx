import type { FieldValues } from 'react-hook-form';
import { ValidationRegex } from '@/core/constants/validation';
import { StringUtility } from '@/core/text/StringUtility';
import type { EntryProps } from './FieldEntry';
import { LabeledEntry } from './LabeledEntry';
import { type FormFieldProps, useFormField } from './useFormField';

const usualRules = {
  required: 'Phone number is required',
  pattern: { value: ValidationRegex.phoneNumberMatch, message: 'Invalid phone number' },
};

type InputPhoneNumberProps<Values extends FieldValues> = EntryProps & FormFieldProps<Values>;

/** Shows a complete number as (555) 234-5678, and stores it as typed. */
export function InputPhoneNumber<Values extends FieldValues>({
  control,
  errors,
  name,
  rules = usualRules,
  placeholderLabel = 'Phone Number',
  ...entry
}: InputPhoneNumberProps<Values>) {
  const field = useFormField({ control, errors, name: name ?? 'phoneNumber', rules });
  return (
    <LabeledEntry
      autoComplete="tel"
      {...entry}
      accessibilityLabel={placeholderLabel}
      field={field}
      keyboardType="number-pad"
      maxLength={14}
      placeholderLabel={placeholderLabel}
      value={StringUtility.formatPhoneNumber(field.value)}
    />
  );
}
