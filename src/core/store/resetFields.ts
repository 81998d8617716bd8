/** Resets the named fields of a slice to their initial values. */
export function resetFields<State extends object>(
  state: State,
  initialState: State,
  fields: readonly (keyof State)[],
): void {
  for (const field of fields) state[field] = initialState[field];
}
