/**
 * When a gift card is sent. `picked` is a date, or a time in milliseconds. If it has passed, the card
 * is sent now.
 */
export const deliveryMoment = (picked: Date | string): Date =>
  new Date(Math.max(Number(picked), Date.now()));
