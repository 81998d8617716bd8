// What a field tests its text with. A form may hold numbers beside texts.

const textOf = (value: unknown): string => String(value ?? '');

export const filled = (message: string) => (value: unknown) =>
  textOf(value).trim() !== '' || message;

export const atMost = (longest: number, message: string) => (value: unknown) =>
  textOf(value).length <= longest || message;
