/**
 * When a gift card is sent. `picked` is a time in milliseconds. If it has passed, the card is sent
 * now.
 */
export const deliveryMoment = (picked: string): Date =>
  new Date(Math.max(Number(picked), Date.now()));
