import type { LinkForm } from '@/features/card/linking/api';

/** What two of the bank's customers enter to link their cards. */
export const HARPER: LinkForm = {
  date: '1990-03-14',
  firstName: 'Harper',
  lastFourOfCard: '6120',
  lastFourOfSSN: '1357',
  lastName: 'Hollis',
};
export const NORA: LinkForm = {
  date: '1992-06-02',
  firstName: 'Nora',
  lastFourOfCard: '4405',
  lastFourOfSSN: '2468',
  lastName: 'Newell',
};
