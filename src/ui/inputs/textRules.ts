// Validation rules for text fields. The value of a field can also be a number.

const textOf = (value: unknown): string => String(value ?? '');

export const filled = (message: string) => (value: unknown) =>
  textOf(value).trim() !== '' || message;

export const atMost = (longest: number, message: string) => (value: unknown) =>
  textOf(value).length <= longest || message;
