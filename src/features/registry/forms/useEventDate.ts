import { useState } from 'react';
import { useToday } from '@/core/dates/useToday';
import { isEventPassed } from '../eventDay';

export const EVENT_PASSED = 'This event date has passed. Please choose another one.';

/** The date in a form. */
export interface EventDate {
  date: Date | null;
  error?: string;
  pick: (date: Date) => void;
}

/** `held` is the initial date. It may have passed, but the shopper can't choose another past date. */
export function useEventDate(held: Date | null) {
  const today = useToday();
  const [picked, setPicked] = useState<Date>();
  const [isMissed, setIsMissed] = useState(false);
  const date = picked ?? held;
  // If the page stays open, the picked date can pass.
  const hasPassed = isEventPassed(picked, today);
  const missed = isMissed ? 'Event date is required' : undefined;

  function pick(day: Date) {
    setPicked(day);
    setIsMissed(false);
  }
  /** Returns the date if it is valid. If there is none, marks the field as missing. */
  function ask(): Date | null {
    setIsMissed(!date);
    return hasPassed ? null : date;
  }
  return { eventDate: { date, error: hasPassed ? EVENT_PASSED : missed, pick }, ask };
}
