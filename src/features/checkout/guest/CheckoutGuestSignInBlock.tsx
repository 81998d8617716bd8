/** Offers a guest to sign in. */
export function CheckoutGuestSignInBlock() {
  return null;
}
