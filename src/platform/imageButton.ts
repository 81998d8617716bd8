/** The accessibility role of a picture that can be pressed. */
export const IMAGE_BUTTON = 'imagebutton';
