const DAY = 86_400_000;

/** The moment so many days later, or before with a negative number. */
export const daysAfter = (date: Date, days: number) => new Date(date.getTime() + days * DAY);
