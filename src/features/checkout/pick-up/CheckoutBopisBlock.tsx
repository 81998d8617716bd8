/** The store where the shopper collects what is picked up. */
export function CheckoutBopisBlock() {
  return null;
}
