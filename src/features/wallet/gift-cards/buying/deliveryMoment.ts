/**
 * The delivery time for the service. `picked` is in milliseconds. If it has passed, the card is
 * sent now.
 */
export const deliveryMoment = (picked: string): Date =>
  new Date(Math.max(Number(picked), Date.now()));
