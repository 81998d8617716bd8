/** A day as the bank reads it. */
export const DAY_AS_SENT = 'YYYY-MM-DD';
