/** On the phone a keyboard's space bar presses whatever has the focus. */
export const installSpaceKey = (): void => {};
