/** Browsers know no role of its own for a picture that can be pressed. */
export const IMAGE_BUTTON = 'button';
