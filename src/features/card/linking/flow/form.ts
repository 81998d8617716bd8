import type { LinkForm } from '../api';

export interface NameOnCard {
  first: string;
  /** Empty if the card doesn't show one. */
  middleInitial: string;
  last: string;
}

/** The answers so far. They are deleted when the flow closes. */
export interface CardLinkFormState {
  lastFourOfCard?: string;
  nameOnCard?: NameOnCard;
  /** The shopper has confirmed that the middle initial is as on the card. */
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
