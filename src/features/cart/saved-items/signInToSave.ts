/** Shown on the sign-in screen when a guest wants to save an item. */
export const SIGN_IN_TO_SAVE = 'Please sign in or create an account\nto save items for later.';
