/** Puts the named fields of a slice back to their first values; the others stay. */
export function resetFields<State extends object>(
  state: State,
  initialState: State,
  fields: readonly (keyof State)[],
): void {
  for (const field of fields) state[field] = initialState[field];
}
