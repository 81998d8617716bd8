/** Not needed on phones, which only scroll scroll views. */
export const installClipping = (): void => {};
