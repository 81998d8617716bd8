import { createSelector } from '@reduxjs/toolkit';
import {
  selectAccountInfo,
  selectHasQuorvelPremiereVisa,
  selectHasQuorvelVisa,
  selectIsShopperKnown,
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

export const selectVisaCustomerGroupsFromAccount = createSelector(
  selectHasQuorvelPremiereVisa,
  selectHasQuorvelVisa,
  (hasPremiere, hasVisa) => {
    if (hasPremiere) return [CardGroup.PREMIER];
    return [hasVisa ? CardGroup.CARDHOLDER : CardGroup.NONE];
  },
);

/**
 * The groups stay in the store when the customer's account is removed. Then they must be ignored.
 */
export const selectAffinityCustomerGroups = ({ account }: RootState): string[] =>
  account.customer ? account.customerGroups : NO_GROUPS;

/**
 * Determines which content the shopper sees. Null until it is known who they are, and also if a
 * customer's account couldn't be loaded: card holders mustn't see ads for the card.
 */
export const selectAllCustomerGroups = createSelector(
  (state: RootState) =>
    selectIsShopperKnown(state) && !(selectIsCustomer(state) && !selectAccountInfo(state)),
  selectVisaCustomerGroupsFromAccount,
  selectAffinityCustomerGroups,
  (isKnown, ofCard, ofAccount) => (isKnown ? [...ofCard, ...ofAccount] : null),
);

/**
 * The key of the card's landing page. By default, it depends on whether the shopper has the card.
 */
export function selectVisaLandingDeliveryKey(state: RootState, askedFor = ''): string {
  if (askedFor) return askedFor === 'visacard' ? 'visanoncardholder' : askedFor;
  if (selectHasQuorvelPremiereVisa(state)) return 'premiercardholder';
  return selectHasQuorvelVisa(state) ? 'cardholder' : 'visanoncardholder';
}
