/** On phones, the app has the whole window. */
export const isInPhoneFrame = (): boolean => false;
