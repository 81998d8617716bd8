import { createSelector } from '@reduxjs/toolkit';
import { selectHasQuorvelPremiereVisa, selectHasQuorvelVisa } from '@/api/account/selectors';
import type { RootState } from '@/core/store/state';

/** What the shopper is to the retailer's card, as content names it. */
export const CardGroup = {
  PREMIER: 'visaPremierCardholder',
  CARDHOLDER: 'visaCardholder',
  NONE: 'visaNonCardholder',
};

const NO_GROUPS: string[] = [];

export const selectVisaCustomerGroupsFromAccount = createSelector(
  selectHasQuorvelPremiereVisa,
  selectHasQuorvelVisa,
  (hasPremiere, hasVisa) => {
    if (hasPremiere) return [CardGroup.PREMIER];
    return [hasVisa ? CardGroup.CARDHOLDER : CardGroup.NONE];
  },
);

/** The groups outlive the customer's record; alone they count for nobody. */
export const selectAffinityCustomerGroups = ({ account }: RootState): string[] =>
  account.customer ? account.customerGroups : NO_GROUPS;

/** Decides which content the shopper gets to see. */
export const selectAllCustomerGroups = createSelector(
  selectVisaCustomerGroupsFromAccount,
  selectAffinityCustomerGroups,
  (ofCard, ofAccount) => [...ofCard, ...ofAccount],
);

/** The key of the card's landing page; without one asked for, the page that fits the shopper. */
export function selectVisaLandingDeliveryKey(state: RootState, askedFor = ''): string {
  if (askedFor) return askedFor === 'visacard' ? 'visanoncardholder' : askedFor;
  if (selectHasQuorvelPremiereVisa(state)) return 'premiercardholder';
  return selectHasQuorvelVisa(state) ? 'cardholder' : 'visanoncardholder';
}
