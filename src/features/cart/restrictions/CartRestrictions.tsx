/** The terms of what may not be sold to everybody. */
export function CartRestrictions() {
  return null;
}
