const MAX_AMOUNT = 1000;

export const BELOW_MINIMUM = 'Minimum gift card amount is $1';

/** The amount in whole dollars. Ignores everything but digits in the typed or pasted text. */
export const typedAmount = (text: string): number =>
  Math.min(Number(text.replace(/\D/g, '')), MAX_AMOUNT);
