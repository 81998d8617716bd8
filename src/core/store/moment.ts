let last = 0;

/** Counts on with every call, so that two answers can tell which of them is the newer. */
export function nextMoment(): number {
  last += 1;
  return last;
}
