let session = 0;

/** The number of the shopper's session; answers that were asked for under another are dropped. */
export const currentSession = (): number => session;

/** Called whenever the phone's session becomes another one, or its data is cleared. */
export function beginSession(): void {
  session += 1;
}

/** Gives what tells, any time later, whether the present shopper has left. */
export function watchShopper(): () => boolean {
  const present = session;
  return () => session !== present;
}
