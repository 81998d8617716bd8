/**
 * Sets the shortest review: 9 characters are too few, 10 are enough.
 */
const SHORTEST = 10;

export const REVIEW_TOO_SHORT = `Your review must be at least ${SHORTEST} characters in length`;

export const isTooShort = (text: string): boolean => text.length < SHORTEST;
