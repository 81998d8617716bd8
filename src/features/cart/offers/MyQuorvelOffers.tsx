/** What the customer's offers do for this cart. */
export function MyQuorvelOffers() {
  return null;
}
