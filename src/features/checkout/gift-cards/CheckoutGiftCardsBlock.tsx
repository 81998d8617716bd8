/** The gift and rewards cards that pay for the order. */
export function CheckoutGiftCardsBlock() {
  return null;
}
