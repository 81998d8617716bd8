/** An employee agrees to the rules of employee purchases. */
export function CheckoutEmployeePurchaseCheckbox() {
  return null;
}
