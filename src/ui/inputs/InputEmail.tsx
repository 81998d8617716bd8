/*
 * Renders an email field that the form validates, and hints at a likely mistake in the domain.
 * Whitespace is removed from typed text before it reaches the form. The hint is local state, apart
 * from the form's errors, so it doesn't stop the form from being submitted.
 */
import { useState } from 'react';
import type { FieldValues } from 'react-hook-form';
import { Text } from 'react-native';
import { ValidationRegex } from '@/core/constants/validation';
import { StringUtility } from '@/core/text/StringUtility';
import { Colors } from '@/ui/theme/colors';
import type { EntryProps } from './FieldEntry';
import { InputStyles } from './InputStyles';
import { LabeledEntry } from './LabeledEntry';
import { type FormFieldProps, useFormField } from './useFormField';

const pattern = { value: ValidationRegex.emailMatch, message: 'Invalid email format' };

interface InputEmailProps<Values extends FieldValues> extends EntryProps, FormFieldProps<Values> {
  /** If false, only the format of the address is checked, and `rules` are ignored. */
  required?: boolean;
}

/**
 * A caller's `rules` replace the default as a whole, so they must contain a `pattern` of their own
 * to keep the format check.
 */
export function InputEmail<Values extends FieldValues>({
  control,
  errors,
  name,
  rules = { required: 'Email is required', pattern },
  required = true,
  placeholderLabel = 'Email',
  editable = true,
  ...entry
}: InputEmailProps<Values>) {
  const [suggestion, setSuggestion] = useState('');
  // react-hook-form skips `pattern` for an empty value, so an optional field can be left blank.
  const field = useFormField({
    control,
    errors,
    name: name ?? 'email',
    rules: required ? rules : { pattern },
  });

  // Runs on blur, so that a half-typed domain isn't questioned. A valid domain clears an earlier
  // hint.
  function suggest() {
    if (!field.value) return;
    const { isInvalid, baseString } = StringUtility.emailDomainValidityCheck(field.value);
    setSuggestion(isInvalid ? `Did you mean ${baseString}` : '');
  }

  return (
    <LabeledEntry
      {...entry}
      accessibilityLabel={`${placeholderLabel} input`}
      autoCapitalize="none"
      autoComplete="email"
      editable={editable}
      errorScale={1.5}
      field={field}
      keyboardType="email-address"
      maxFontSizeMultiplier={2}
      maxLength={255}
      onBlur={suggest}
      onChangeText={(text) => field.change(text.replace(/\s/g, ''))}
      placeholderLabel={placeholderLabel}
      style={!editable && { color: Colors.GRAY_500 }}
    >
      {suggestion ? (
        <Text maxFontSizeMultiplier={1.5} style={InputStyles.errorMessage}>
          {suggestion}
        </Text>
      ) : null}
    </LabeledEntry>
  );
}
