/** What is ordered. */
export function CheckoutProductsBlock() {
  return null;
}
