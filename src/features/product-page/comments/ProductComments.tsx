/**
 * Renders nothing, so it takes no space where it is used.
 */
export const ProductComments = () => null;
