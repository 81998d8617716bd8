/** The analytics events since `globalThis.__reports` was last emptied, oldest first. */
export const sentEvents = () =>
  (globalThis.__reports ?? [])
    .filter(({ call }) => call === 'logEvent')
    .map(({ details }) => details[1]);
