let last = 0;

/** Returns a higher number with each call. The response with the higher number is the newer one. */
export function nextMoment(): number {
  last += 1;
  return last;
}
