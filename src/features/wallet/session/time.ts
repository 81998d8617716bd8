/** What becomes of a wallet session when the shopper is back: its new time, or null at its end. */
export function timeOnReturn(time: number, now: number, timeout: number): number | null {
  const age = now - time;
  // A time that lies ahead tells that the clock was set back meanwhile.
  return age >= 0 && age <= timeout ? now : null;
}
