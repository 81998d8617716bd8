/** The bank's date format. */
export const DAY_AS_SENT = 'YYYY-MM-DD';
