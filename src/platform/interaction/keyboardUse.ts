/** Whether the shopper uses a keyboard. On phones, only a keyboard moves the focus. */
export const usesKeyboard = (): boolean => true;

/** Not needed on phones. */
export const watchKeyboard = (): void => {};
