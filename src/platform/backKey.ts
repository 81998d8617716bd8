/** The phone's back key reaches the navigators by itself. */
export const onBackKey =
  (_listener: () => void): (() => void) =>
  () => {};
