import type { FieldError as FormError } from 'react-hook-form';
import { Text } from 'react-native';
import { InputStyles } from './InputStyles';

interface FieldErrorProps {
  error?: FormError;
  /** Links it to the field that it is about. */
  id?: string;
  /** Draws an empty line without an error, so that one that appears moves nothing. */
  keepsRoom?: boolean;
  maxFontSizeMultiplier?: number;
}

export function FieldError({
  error,
  id,
  keepsRoom = false,
  maxFontSizeMultiplier,
}: FieldErrorProps) {
  if (!error && !keepsRoom) return null;
  return (
    <Text
      accessibilityLiveRegion="polite"
      id={id}
      maxFontSizeMultiplier={maxFontSizeMultiplier}
      style={InputStyles.errorMessage}
    >
      {error?.message ?? ' '}
    </Text>
  );
}
