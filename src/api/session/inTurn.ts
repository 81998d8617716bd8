let lastChange: Promise<unknown> = Promise.resolve();

/**
 * Changes of the session run one after the other: otherwise a refresh that is answered after a
 * sign-in would put the former session back.
 */
export function inTurn<Result>(change: () => Promise<Result>): Promise<Result> {
  const result = lastChange.then(change);
  lastChange = result.catch(() => {});
  return result;
}
