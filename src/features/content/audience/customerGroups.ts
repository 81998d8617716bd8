import { createSelector } from '@reduxjs/toolkit';
import {
  selectAccountInfo,
  selectHasQuorvelPremiereVisa,
  selectHasQuorvelVisa,
} from '@/api/account/selectors';
import { selectIsCustomer } from '@/api/auth/selectors';
import type { RootState } from '@/core/store/state';

/** Groups of shoppers by credit card, as named in the content. */
export const CardGroup = {
  PREMIER: 'visaPremierCardholder',
  CARDHOLDER: 'visaCardholder',
  NONE: 'visaNonCardholder',
};

const NO_GROUPS: string[] = [];

/** Empty if a customer's account couldn't be loaded, so that card holders see no ads for the card. */
export const selectVisaCustomerGroupsFromAccount = createSelector(
  (state: RootState) => selectIsCustomer(state) && !selectAccountInfo(state),
  selectHasQuorvelPremiereVisa,
  selectHasQuorvelVisa,
  (isUnknown, hasPremiere, hasVisa) => {
    if (isUnknown) return NO_GROUPS;
    if (hasPremiere) return [CardGroup.PREMIER];
    return [hasVisa ? CardGroup.CARDHOLDER : CardGroup.NONE];
  },
);

/**
 * The groups stay in the store when the customer's account is removed. Then they must be ignored.
 */
export const selectAffinityCustomerGroups = ({ account }: RootState): string[] =>
  account.customer ? account.customerGroups : NO_GROUPS;

/** Determines which content the shopper sees. */
export const selectAllCustomerGroups = createSelector(
  selectVisaCustomerGroupsFromAccount,
  selectAffinityCustomerGroups,
  (ofCard, ofAccount) => [...ofCard, ...ofAccount],
);

/**
 * The key of the card's landing page. By default, it depends on whether the shopper has the card.
 */
export function selectVisaLandingDeliveryKey(state: RootState, askedFor = ''): string {
  if (askedFor) return askedFor === 'visacard' ? 'visanoncardholder' : askedFor;
  if (selectHasQuorvelPremiereVisa(state)) return 'premiercardholder';
  return selectHasQuorvelVisa(state) ? 'cardholder' : 'visanoncardholder';
}
