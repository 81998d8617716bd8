import type { FieldError as FormError } from 'react-hook-form';
import { Text } from 'react-native';
import { InputStyles } from './InputStyles';

interface FieldErrorProps {
  error?: FormError;
  /** The field refers to its error by this id. */
  id?: string;
  /** Draws an empty line if there is no error, so that the page doesn't jump when one appears. */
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
