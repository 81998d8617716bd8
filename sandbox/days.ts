const DAY = 86_400_000;

/**
 * Adds days to a date and keeps its time of day, also when the clocks change. `days` may be negative
 * or a fraction.
 */
export function daysAfter(date: Date, days: number): Date {
  const whole = Math.floor(days);
  const later = new Date(date.getTime() + (days - whole) * DAY);
  later.setDate(later.getDate() + whole);
  return later;
}
