/** The data that the bank needs to verify the card holder. The fields are sent in this order. */
export interface LinkForm {
  /** The date of birth as "YYYY-MM-DD". */
  date: string;
  firstName: string;
  lastFourOfCard: string;
  lastFourOfSSN: string;
  lastName: string;
  /** Undefined if the card doesn't show one. */
  middleInitial?: string;
}
