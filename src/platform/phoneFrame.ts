/** On phones, the app has the whole window. */
export const standsInPhoneFrame = (): boolean => false;
