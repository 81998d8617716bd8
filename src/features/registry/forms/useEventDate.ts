import { useState } from 'react';

/** The date in a form, and whether it is still missing after a submit. */
export interface EventDate {
  date: Date | null;
  isMissed: boolean;
  pick: (date: Date) => void;
}

/** `held` is the initial date. */
export function useEventDate(held: Date | null) {
  const [picked, setPicked] = useState<Date>();
  const [isMissed, setIsMissed] = useState(false);
  const date = picked ?? held;

  function pick(day: Date) {
    setPicked(day);
    setIsMissed(false);
  }
  /** Returns the date. If there is none, marks the field as missing. */
  function ask(): Date | null {
    setIsMissed(!date);
    return date;
  }
  return { eventDate: { date, isMissed, pick }, ask };
}
