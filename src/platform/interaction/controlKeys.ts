/** Not needed on phones, where a keyboard can press every control. */
export const installControlKeys = (): void => {};
