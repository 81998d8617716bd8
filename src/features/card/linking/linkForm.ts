/** What proves at the bank that the shopper holds the card. In the order in which it is sent. */
export interface LinkForm {
  /** The day of birth as "YYYY-MM-DD". */
  date: string;
  firstName: string;
  lastFourOfCard: string;
  lastFourOfSSN: string;
  lastName: string;
  /** Only when the card shows one. */
  middleInitial?: string;
}
