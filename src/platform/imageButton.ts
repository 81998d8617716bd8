/** The accessibility role of an image that can be pressed. */
export const IMAGE_BUTTON = 'imagebutton';
