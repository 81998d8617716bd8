/** Browsers have no special role for an image that can be pressed. */
export const IMAGE_BUTTON = 'button';
