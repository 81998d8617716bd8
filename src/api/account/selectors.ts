import { createSelector } from '@reduxjs/toolkit';
import {
  selectIsAuthenticated,
  selectIsCustomer,
  selectIsPendingAuth,
  selectIsSignedOut,
  selectIsSigningOut,
} from '@/api/auth/selectors';
import { formatOnPhone } from '@/core/dates/format';
import { failedAnswerOf } from '@/core/errors/requestError';
import { selectIsFeatureEnabled } from '@/core/remote-config/flags';
import type { RootState } from '@/core/store/state';
import { EnhancedSecurity, getAllTeams } from './models';

export const selectAccountInfo = (state: RootState) => state.account.customer;
/**
 * Whether a customer is signed in but their account isn't loaded. Until it is, the app can't tell
 * whether they have a card.
 */
export const selectLacksAccount = (state: RootState): boolean =>
  // During a sign-out, the account is gone before the guest session opens.
  !selectIsSignedOut(state) && !selectIsSigningOut(state) && selectAccountInfo(state) === null;
export const selectAccountIsPending = (state: RootState) => state.account.isPending;

/**
 * Whether the app knows who is shopping: a guest, or which customer. Stays true while a customer's
 * account is reloaded and while a guest gets a new session.
 */
export function selectIsShopperKnown(state: RootState): boolean {
  const { customer, isPending, error } = state.account;
  if (customer) return true;
  if (isPending || (selectIsPendingAuth(state) && !selectIsAuthenticated(state))) return false;
  return !selectIsCustomer(state) || error !== null;
}

// Outcome of the last change
const selectError = (state: RootState) => state.account.error;
export const selectAccountErrorMessage = (state: RootState): string | undefined =>
  failedAnswerOf(selectError(state)).message;
export const selectShowVerificationMessage = (state: RootState) =>
  state.account.showVerificationMessage;

// Names
export function selectUserName(state: RootState): string {
  const account = selectAccountInfo(state);
  return account ? `${account.firstName} ${account.lastName.charAt(0)}.` : 'Rewards';
}
export const selectFirstName = (state: RootState) => selectAccountInfo(state)?.firstName ?? null;

/** The customer's details for filling in forms. For a guest, all values are null. */
export const selectUserPayloadInfo = createSelector(selectAccountInfo, (account) => {
  const known = account?.customerId ? account : null;
  return {
    nickName: null,
    firstName: known?.firstName || null,
    lastName: known?.lastName || null,
    emailAddress: known?.email || null,
    externalId: null,
  };
});

export function selectMemberSinceString(state: RootState): string {
  const year = formatOnPhone(selectAccountInfo(state)?.creationDate, 'YYYY');
  return year && `Member since ${year}`;
}

// The co-branded card
export const selectHasQuorvelVisa = (state: RootState) =>
  selectAccountInfo(state)?.hasQuorvelVisa ?? false;
export const selectHasQuorvelPremiereVisa = (state: RootState) =>
  selectAccountInfo(state)?.hasQuorvelPremiereVisa ?? false;
export const selectHasLinkedAccount = (state: RootState) =>
  selectAccountInfo(state)?.hasLinkedAccount ?? false;
export const selectHasConnectedQuorvelVisa = (state: RootState) =>
  selectHasQuorvelVisa(state) && selectHasLinkedAccount(state);
export const selectIsInstantCreditApproved = (state: RootState) =>
  selectAccountInfo(state)?.instantCreditApproved ?? false;
export const selectIsPendingApplyNowCheck = (state: RootState) => state.account.isPendingVisaCheck;

// Rewards
export const selectEGiftCardRewardsEnabled = (state: RootState) =>
  selectAccountInfo(state)?.eGiftCardRewardsEnabled ?? false;
export const selectHasDigitalRewardsEnabled = selectEGiftCardRewardsEnabled;
export const selectRewardsDeliveryPreference = createSelector(
  selectEGiftCardRewardsEnabled,
  (isDigital) => ({ digitalIsSelected: isDigital, physicalIsSelected: !isDigital }),
);

// Employees and prices
export function selectIsEmployee(state: RootState): boolean {
  const account = selectAccountInfo(state);
  return Boolean(account?.employeeNumber && account.employeeStore);
}
export const selectEmployeeInfo = createSelector(selectAccountInfo, (account) => ({
  employeeNumber: account?.employeeNumber ?? null,
  employeeStore: account?.employeeStore ?? null,
  employeeStatus: account?.employeeStatus ?? null,
  name: `${account?.firstName ?? ''} ${account?.lastName ?? ''}`,
}));
/** Whether the customer can only ship to saved addresses. */
export const selectRestrictEmployeeShippingAddressEnabled = (state: RootState): boolean =>
  selectIsFeatureEnabled(state, 'restrictEmployeeShippingAddressEnabled') &&
  selectAccountInfo(state)?.canEditAddress !== true;
/**
 * Which prices to show. `customerGroups` outlasts the account, so it only counts while the account
 * is loaded.
 */
export const selectPricingCustomerGroup = ({ account }: RootState) =>
  account.customer && account.customerGroups.includes('employee') ? 'employee' : 'default';

// Favorites
const NONE: string[] = [];
export const selectAccountBrandAffinity = (state: RootState) =>
  selectAccountInfo(state)?.brandAffinity ?? NONE;
export const selectAccountTeamAffinityObject = (state: RootState) =>
  selectAccountInfo(state)?.teamAffinity ?? null;
export const selectAccountTeamAffinities = createSelector(
  selectAccountTeamAffinityObject,
  (teams) => (teams ? getAllTeams(teams) : NONE),
);
export const selectCanPreviewMobileContent = (state: RootState) =>
  selectAccountInfo(state)?.canPreviewMobileContent ?? false;

// Security
/** Whether saved cards need their security code at checkout. */
export const selectIsCvvValidationRequired = (state: RootState): boolean =>
  selectAccountInfo(state)?.isCvvValidationRequired ?? true;
export const selectShowDigitalRewardsSuccessSheet = ({ account }: RootState) =>
  account.showDigitalRewardsSuccessSheet;
export const selectWalletSecurityEnabledValue = (state: RootState) =>
  selectAccountInfo(state)?.enhancedSecurityStatus || null;
export const selectHasWalletSecurityEnabled = (state: RootState) =>
  selectWalletSecurityEnabledValue(state) === EnhancedSecurity.ON;
export const selectIsPendingEnhancedSecurity = ({ account }: RootState) =>
  account.isPendingEnhancedSecurity || account.isPending;
