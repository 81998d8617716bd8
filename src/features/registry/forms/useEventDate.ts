import { useState } from 'react';

/** The day that a form has been told, and whether it still waits for one. */
export interface EventDate {
  date: Date | null;
  isMissed: boolean;
  pick: (date: Date) => void;
}

export function useEventDate(first: Date | null) {
  const [date, setDate] = useState(first);
  const [isMissed, setIsMissed] = useState(false);

  function pick(picked: Date) {
    setDate(picked);
    setIsMissed(false);
  }
  /** Gives the date, or says that there is none. */
  function ask(): Date | null {
    setIsMissed(!date);
    return date;
  }
  return { eventDate: { date, isMissed, pick }, ask };
}
