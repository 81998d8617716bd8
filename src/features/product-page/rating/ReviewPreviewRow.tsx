/**
 * Renders nothing and takes up no space in a layout.
 */
export const ReviewPreviewRow = () => null;
