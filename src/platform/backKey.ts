/** Not needed on phones, where the navigators receive the back key themselves. */
export const onBackKey =
  (_listener: () => void): (() => void) =>
  () => {};

/** What going back from the first page of a tab does: it leads to the first tab. */
export const TAB_BACK_BEHAVIOR = 'firstRoute';
