const DAY = 86_400_000;

/** Adds days to a date. `days` may be negative. */
export const daysAfter = (date: Date, days: number) => new Date(date.getTime() + days * DAY);
