let session = 0;

/**
 * Call this when the session becomes another shopper's. A guest who signs in counts as another
 * shopper. Responses to requests in flight are then ignored.
 */
export function beginSession(): void {
  session += 1;
}

/** Returns a function that tells whether another shopper has taken over since. */
export function watchShopper(): () => boolean {
  const present = session;
  return () => session !== present;
}
