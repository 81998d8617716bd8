import { createSelector } from '@reduxjs/toolkit';
import {
  selectIsAuthenticated,
  selectIsCustomer,
  selectIsPendingAuth,
  selectIsSignedOut,
  selectIsSigningOut,
} from '@/api/auth/selectors';
import { isDev } from '@/core/config/buildEnvironment';
import { formatOnPhone } from '@/core/dates/format';
import { timeSince } from '@/core/dates/today';
import { failedAnswerOf } from '@/core/errors/requestError';
import { own } from '@/core/records/own';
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

// The wallet's security
export const selectShowDigitalRewardsSuccessSheet = ({ account }: RootState) =>
  account.showDigitalRewardsSuccessSheet;
export const selectWalletSecurityEnabledValue = (state: RootState) =>
  selectAccountInfo(state)?.enhancedSecurityStatus || null;
export const selectHasWalletSecurityEnabled = (state: RootState) =>
  selectWalletSecurityEnabledValue(state) === EnhancedSecurity.ON;
export const selectIsPendingEnhancedSecurity = ({ account }: RootState) =>
  account.isPendingEnhancedSecurity || account.isPending;

// Curbside pickup
/** The vehicle for an order. Color and type each come from the first source that knows them. */
export const selectCurbsideVehicle = createSelector(
  (state: RootState, orderNumber: string) =>
    own(state.orders.orderDetails, orderNumber)?.pickupInformation?.vehicle,
  (state: RootState, orderNumber: string) => own(state.orders.orderCurbsideVehicle, orderNumber),
  (state: RootState) => selectAccountInfo(state)?.curbsideVehicle,
  (...vehicles) => {
    const color = vehicles.find((vehicle) => vehicle?.color)?.color;
    const type = vehicles.find((vehicle) => vehicle?.type)?.type;
    return color && type ? { color, type } : null;
  },
);
export const selectCurbsideVehicleIsPending = ({ account, orders }: RootState) =>
  account.isPending || orders.isPendingOrder || orders.isPendingCurbsideVehicle;

// The app-review prompt
const MIN_ORDERS = 2;

/**
 * Whether to ask for a review of the app. If the shopper closed the prompt without an answer, it is
 * shown again after three months.
 */
export function selectShouldShowReviewPrompt(state: RootState): boolean {
  const account = selectAccountInfo(state);
  // Without the account, the app doesn't know whether the customer has already answered.
  if (state.auth.isGuest || !account || state.orders.onlineTotal < MIN_ORDERS) return false;
  const last = account.appReviewPromptDate;
  if (!last) return true;
  const [answer, date] = last.split('|');
  if (answer === 'thumbsUp' || answer === 'thumbsDown') return false;
  return timeSince(date, isDev() ? 'minute' : 'month') >= 3;
}
