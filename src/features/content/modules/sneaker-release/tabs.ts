/**
 * Names the two calendar tabs by the titles that are shown.
 */
export const SneakerReleaseCalendarTabs = { UPCOMING: 'Upcoming', RECENT: 'Released' } as const;

/**
 * Comes to 'Upcoming' | 'Released', and follows the object above.
 */
export type CalendarTab =
  (typeof SneakerReleaseCalendarTabs)[keyof typeof SneakerReleaseCalendarTabs];
