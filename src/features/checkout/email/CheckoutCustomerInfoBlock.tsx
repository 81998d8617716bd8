/** Where the confirmation goes. */
export function CheckoutCustomerInfoBlock() {
  return null;
}
