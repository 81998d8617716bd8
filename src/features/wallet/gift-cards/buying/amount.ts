const LARGEST = 1000;

export const BELOW_MINIMUM = 'Minimum gift card amount is $1';

/** Whole dollars: of what was typed or pasted only the digits count. */
export const typedAmount = (text: string): number =>
  Math.min(Number(text.replace(/\D/g, '')), LARGEST);
