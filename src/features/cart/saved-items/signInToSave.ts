/** What the sign-in screen says to who wants to keep something from the cart. */
export const SIGN_IN_TO_SAVE = 'Please sign in or create an account\nto save items for later.';
