/**
 * The new time of a wallet session when the shopper returns to the app, or null if it has expired.
 */
export function timeOnReturn(time: number, now: number, timeout: number): number | null {
  const age = now - time;
  // A time in the future means that the clock was set back.
  return age >= 0 && age <= timeout ? now : null;
}
