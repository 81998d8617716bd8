/** The address of whoever pays. */
export function CheckoutBillingBlockContainer() {
  return null;
}
