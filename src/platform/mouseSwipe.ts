/** On the phone a finger moves what lies side by side. */
export const installMouseSwipe = (): void => {};
