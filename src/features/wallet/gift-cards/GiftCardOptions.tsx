/**
 * Takes no props and renders nothing wherever it is placed.
 */
export const GiftCardOptions = () => null;
