/** Not needed on phones, where the navigators receive the back key themselves. */
export const onBackKey =
  (_listener: () => void): (() => void) =>
  () => {};
