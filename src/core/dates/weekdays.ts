/** The names that the services use, as in the field `mondayOpen`. Don't translate them. */
export const WEEKDAYS = [
  'Sunday',
  'Monday',
  'Tuesday',
  'Wednesday',
  'Thursday',
  'Friday',
  'Saturday',
] as const;
export type Weekday = (typeof WEEKDAYS)[number];

/** The weekday of a moment on the phone. */
export const weekdayOf = (moment: Date): Weekday => WEEKDAYS[moment.getDay()] as Weekday;
