const MAX_AMOUNT = 1000;

export const BELOW_MINIMUM = 'Minimum gift card amount is $1';

/** The amount in whole dollars. A comma separates cents, too, unless three digits follow it. */
export const typedAmount = (text: string): number =>
  Math.min(Number.parseInt(text.replace(/,(?=\d{3}\b)/g, ''), 10) || 0, MAX_AMOUNT);

/**
 * The part of a typed or pasted text that the field keeps. That includes the point, because the next
 * digit would otherwise turn 25 into 250.
 */
export function keptText(text: string): string {
  const [number = ''] = text.match(/[\d.,]+/) ?? [];
  if (typedAmount(number) === MAX_AMOUNT) return String(MAX_AMOUNT);
  return number.replace(/\..*/, '.');
}
