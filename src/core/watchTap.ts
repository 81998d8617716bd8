/** In milliseconds. */
const MAX_AGE = 60_000;

/**
 * Call this when the shopper has tapped. Returns a function that tells whether that was too long ago to
 * pay or change anything now. Timers pause while another app is in front, so the app might go on with
 * the tap an hour later.
 */
export function watchTap(): () => boolean {
  const tappedAt = Date.now();
  return () => Date.now() - tappedAt > MAX_AGE;
}
