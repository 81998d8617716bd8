/** When a card is sent: at the picked moment, in milliseconds, or now once that has passed. */
export const deliveryMoment = (picked: string): Date =>
  new Date(Math.max(Number(picked), Date.now()));
