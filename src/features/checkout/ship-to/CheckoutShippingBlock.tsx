/** Where the order goes, how it is sent, and what is written to whoever gets it. */
export function CheckoutShippingBlock() {
  return null;
}
