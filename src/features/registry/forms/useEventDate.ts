import { useState } from 'react';

/** The day that a form has been told, and whether it still waits for one. */
export interface EventDate {
  date: Date | null;
  isMissed: boolean;
  pick: (date: Date) => void;
}

/** Until one is picked, it is the day that is `held`. */
export function useEventDate(held: Date | null) {
  const [picked, setPicked] = useState<Date>();
  const [isMissed, setIsMissed] = useState(false);
  const date = picked ?? held;

  function pick(day: Date) {
    setPicked(day);
    setIsMissed(false);
  }
  /** Gives the date, or says that there is none. */
  function ask(): Date | null {
    setIsMissed(!date);
    return date;
  }
  return { eventDate: { date, isMissed, pick }, ask };
}
