let session = 0;

/** Called when the phone's session becomes another shopper's: answers on their way are dropped. */
export function beginSession(): void {
  session += 1;
}

/** Gives what tells, any time later, whether the present shopper has left. */
export function watchShopper(): () => boolean {
  const present = session;
  return () => session !== present;
}
