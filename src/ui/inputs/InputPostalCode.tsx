/*
 * Renders a zip code field by passing the form state and fixed keyboard, autofill and length
 * settings to `LabeledEntry`.
 */
import type { FieldValues } from 'react-hook-form';
import { addressRules } from './addressRules';
import type { EntryProps } from './FieldEntry';
import { LabeledEntry } from './LabeledEntry';
import { type FormFieldProps, useFormField } from './useFormField';

/**
 * The later key wins, so this keeps the shared postal code rules and changes only `required`.
 */
const usualRules = { ...addressRules.postalCode, required: 'Zip is required' };

type InputPostalCodeProps<Values extends FieldValues> = EntryProps & FormFieldProps<Values>;

export function InputPostalCode<Values extends FieldValues>({
  control,
  errors,
  name,
  rules = usualRules,
  placeholderLabel = 'Zip Code',
  ...entry
}: InputPostalCodeProps<Values>) {
  const field = useFormField({ control, errors, name: name ?? 'postalCode', rules });
  // The props after `entry` win over the caller's, so the limit of five characters can't be
  // changed from outside.
  return (
    <LabeledEntry
      {...entry}
      accessibilityLabel={`${placeholderLabel} input`}
      autoComplete="postal-code"
      field={field}
      keyboardType="number-pad"
      maxLength={5}
      placeholderLabel={placeholderLabel}
    />
  );
}
