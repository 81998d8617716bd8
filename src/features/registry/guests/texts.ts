/**
 * A message asking the user to sign in before viewing their registries.
 */
export const SIGN_IN_FIRST = 'Please sign in to view your registries.';
