import { ValidationRegex } from '@/core/constants/validation';

// Validation rules for text fields. The value of a field can also be a number.

const textOf = (value: unknown): string => String(value ?? '');

export const filled = (message: string) => (value: unknown) =>
  textOf(value).trim() !== '' || message;

/**
 * Accepts the letters A to Z, and no text. Spaces at the end don't count, because keyboards add one
 * after a suggested word. Remove it before sending.
 */
export const lettersOnly = (message: string) => (value: unknown) => {
  const text = textOf(value).trim();
  return text === '' || ValidationRegex.alphabeticOnly.test(text) || message;
};

export const atMost = (longest: number, message: string) => (value: unknown) =>
  textOf(value).length <= longest || message;
