/** On the phone a keyboard presses whatever has the focus. */
export const installControlKeys = (): void => {};
