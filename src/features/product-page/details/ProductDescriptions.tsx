/**
 * Draws nothing: it takes no props and returns null.
 */
export const ProductDescriptions = () => null;
