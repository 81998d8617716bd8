/** Not needed on phones, where fingers swipe. */
export const installMouseSwipe = (): void => {};
