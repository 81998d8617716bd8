let changes = 0;

/**
 * Call this when another shopper takes over. A guest who signs in counts as another shopper.
 * Responses to requests in flight are then ignored.
 */
export function changeShopper(): void {
  changes += 1;
}

/** Returns a function that tells whether another shopper has taken over since. */
export function watchShopper(): () => boolean {
  const before = changes;
  return () => changes !== before;
}
