/** On a phone only text fields have the focus, and no other control waits to have it back. */
export const keepFocus = (): (() => void) => () => {};
