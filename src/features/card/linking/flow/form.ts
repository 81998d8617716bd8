import type { LinkForm } from '../linkForm';

export interface NameOnCard {
  first: string;
  /** Empty when the card shows none. */
  middleInitial: string;
  last: string;
}

/** What the steps have gathered. It lives as long as the flow. */
export interface CardLinkFormState {
  lastFourOfCard?: string;
  nameOnCard?: NameOnCard;
  /** The shopper knows that the card has to show the middle initial. */
  isInitialChecked?: boolean;
  dateOfBirth?: string;
}

export const linkFormOf = (
  { lastFourOfCard = '', nameOnCard, dateOfBirth = '' }: CardLinkFormState,
  lastFourOfSSN: string,
): LinkForm => ({
  date: dateOfBirth,
  firstName: nameOnCard?.first ?? '',
  lastFourOfCard,
  lastFourOfSSN,
  lastName: nameOnCard?.last ?? '',
  ...(nameOnCard?.middleInitial && { middleInitial: nameOnCard.middleInitial }),
});
