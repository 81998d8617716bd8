/*
 * Reads the card slice of the store and turns it into values that screens can show. Lookups for
 * one card go through its id, and the labels, amounts, dates and points build on `selectDetails`,
 * so a card that hasn't loaded gives a fallback and not an exception. The two selectors made with
 * `createSelector` build new objects, and are memoized so that unchanged input gives the same
 * reference. The others are plain functions that are cheap to run again.
 */
import { createSelector } from '@reduxjs/toolkit';
import { selectHasLinkedAccount } from '@/api/account/selectors';
import { UIMessages } from '@/core/constants/messages';
import { getFormattedDate } from '@/core/dates/format';
import { FormatUtility } from '@/core/format/money';
import { own } from '@/core/records/own';
import type { RootState } from '@/core/store/state';
import { selectHasGiftCardError } from '@/features/wallet/gift-cards/selectors';
import type { AuthorizedUserModel, CardAccountDetailsModel } from './models';

/** The number of points for one reward. */
export const TOTAL_POINTS_FOR_REWARD = 2500;

/**
 * In this file, the first is for a loaded card without a balance, and the second for values that
 * aren't known yet.
 */
const { EMPTY_TEXT, LOADING_TEXT } = UIMessages;

/**
 * Undefined for a card without details, which is why the callers use `?.` and a fallback.
 */
export const selectDetails = ({ bankAccounts }: RootState, cardId: string) =>
  own(bankAccounts.cardAccountDetails, cardId);

// The cards
export const selectCardIds = ({ bankAccounts }: RootState) => bankAccounts.cardAccounts;

/**
 * Without digits the label is empty, so no dots stand alone. '3307' gives '•••• 3307', with a
 * space that `selectAccountLabel` doesn't have.
 */
const cardLabelOf = (details?: CardAccountDetailsModel) =>
  details?.lastFourOfAccountNumbers ? `•••• ${details.lastFourOfAccountNumbers}` : '';

/** Only cards whose details have loaded. */
export const selectCardAccountsForCustomer = createSelector(
  selectCardIds,
  ({ bankAccounts }: RootState) => bankAccounts.cardAccountDetails,
  (cardIds, allDetails) =>
    cardIds.flatMap((cardId) => {
      const details = own(allDetails, cardId);
      // `flatMap` drops the empty array, so the card leaves no gap and the others keep their
      // order.
      if (!details) return [];
      // A balance of 0 becomes '$0.00', which is truthy, so `||` replaces only a balance that
      // gives no text.
      return {
        balance: FormatUtility.toCurrency(details.currentBalance) || EMPTY_TEXT,
        cardAccount: cardId,
        cardAccountLabel: cardLabelOf(details),
      };
    }),
);

/** A card's details as text. Unknown values are "...". */
export const selectCardAccountDetails = createSelector(
  selectDetails,
  (_: RootState, cardId: string) => cardId,
  (details, cardId) => ({
    cardId,
    currentBalance: FormatUtility.toCurrency(details?.currentBalance) || LOADING_TEXT,
    availableCredit: FormatUtility.toCurrency(details?.availableCredit) || LOADING_TEXT,
    lastStatementDate: getFormattedDate(details?.lastStatementDate, 'MMMM DD') || LOADING_TEXT,
    paymentDueAmount: details?.paymentDueAmount || LOADING_TEXT,
    paymentDueDate: getFormattedDate(details?.paymentDueDate, 'MMM DD') || LOADING_TEXT,
    cardAccountLabel: cardLabelOf(details),
  }),
);

/**
 * Tests for the details and not for the digits: a loaded card with empty digits gives '••••'.
 */
export function selectAccountLabel(state: RootState, cardId: string): string {
  const details = selectDetails(state, cardId);
  return details ? `••••${details.lastFourOfAccountNumbers}` : '';
}

/**
 * Follows the same rule as `selectAccountLabel`, but with two dots. The double spaces are part of
 * the text that the tests expect.
 */
export function selectVisaLabel(state: RootState, cardId: string): string {
  const details = selectDetails(state, cardId);
  return details ? `QUORVEL®  VISA®  ••${details.lastFourOfAccountNumbers}` : '';
}

export const selectIsPendingCardAccount = ({ bankAccounts }: RootState) =>
  bankAccounts.cardAccountsIsPending;
/**
 * Overlapping operations can list an id several times, so this asks only whether it is present.
 */
export const selectIsPendingCardAccountDetails = ({ bankAccounts }: RootState, cardId: string) =>
  bankAccounts.cardAccountDetailsIsPending.includes(cardId);
export const selectIsPendingAnyCardAccountDetails = ({ bankAccounts }: RootState) =>
  bankAccounts.cardAccountDetailsIsPending.length > 0;

/** Whether the list of cards or the details of any card are loading. */
export const selectAreCardsPending = (state: RootState) =>
  selectIsPendingCardAccount(state) || selectIsPendingAnyCardAccountDetails(state);

export const selectBankAccountError = ({ bankAccounts }: RootState) => bankAccounts.error;
/**
 * The slice keeps null while there is no error, so the comparison is with null.
 */
export const selectHasGetCardAccountsError = (state: RootState) =>
  selectBankAccountError(state) !== null;
/**
 * Without a linked account this is false, whatever errors the store holds.
 */
export const selectHasDigitalRewardsError = (state: RootState) =>
  selectHasLinkedAccount(state) &&
  (selectHasGetCardAccountsError(state) || selectHasGiftCardError(state));

// Minimum payment
export function selectMinimumDueAmount(state: RootState, cardId: string): string {
  // -1 stands for a missing amount. It fails the check below, as negative amounts do, while a real
  // 0 passes and gives '$0.00'.
  const amount = selectDetails(state, cardId)?.paymentDueAmount ?? -1;
  return amount >= 0 ? FormatUtility.toCurrency(amount) : LOADING_TEXT;
}
export const selectPaymentDueDate = (state: RootState, cardId: string) =>
  selectDetails(state, cardId)?.paymentDueDate;
/**
 * Uses the full month name, such as 'March 05', where `selectCardAccountDetails` gives 'Mar 05'.
 */
export const selectFormattedPaymentDueDate = (state: RootState, cardId: string) =>
  getFormattedDate(selectPaymentDueDate(state, cardId), 'MMMM DD') || LOADING_TEXT;

// Points
export const selectAccountAvailableRewardsPoints = (state: RootState, cardId: string) =>
  selectDetails(state, cardId)?.availableRewardsPoints ?? 0;
/**
 * A fraction of one reward that can exceed 1: 3750 points give 1.5.
 */
export const selectCurrentPointsProgress = (state: RootState, cardId: string) =>
  selectAccountAvailableRewardsPoints(state, cardId) / TOTAL_POINTS_FOR_REWARD;
/**
 * With 5000 points the subtraction gives -2500, which is raised to 0. A card that hasn't loaded is
 * the full 2500 points away.
 */
export const selectPointsDifferenceToReward = (state: RootState, cardId: string) =>
  Math.max(0, TOTAL_POINTS_FOR_REWARD - selectAccountAvailableRewardsPoints(state, cardId));
/**
 * Goes through the listed ids and not the stored details, so details of a card outside the list
 * don't count.
 */
export const selectTotalAccountAvailableRewardsPoints = (state: RootState) =>
  selectCardIds(state).reduce(
    (sum, cardId) => sum + selectAccountAvailableRewardsPoints(state, cardId),
    0,
  );

// The lock
export const selectIsPendingCardLockStatus = ({ bankAccounts }: RootState, cardId: string) =>
  bankAccounts.cardLockStatusIsPending.includes(cardId);
/**
 * Null means that no status is known, which is different from any status the bank sent.
 */
export const selectCardLockStatus = ({ bankAccounts }: RootState, cardId: string) =>
  own(bankAccounts.cardLockStatus, cardId)?.status ?? null;
export const selectCardLockStatusError = ({ bankAccounts }: RootState, cardId: string) =>
  own(bankAccounts.cardLockStatusError, cardId) ?? null;

// Statements
const NO_DATES: string[] = [];
/** Undefined until they have loaded. */
export const selectCardStatementDates = ({ bankAccounts }: RootState, cardId: string) =>
  own(bankAccounts.cardStatementDatesList, cardId)?.statementDate;
/**
 * The shared `NO_DATES` keeps the reference the same between calls. A new `[]` each time would
 * look like a change to the store's hooks and draw the component again.
 */
export const selectIsPendingStatementRowList = ({ bankAccounts }: RootState, cardId: string) =>
  own(bankAccounts.cardStatementRowIsPending, cardId) ?? NO_DATES;

// Authorized users
const NO_USERS: AuthorizedUserModel[] = [];
export const selectIsPendingCardAuthUsers = ({ bankAccounts }: RootState, cardId: string) =>
  bankAccounts.cardAuthUsersIsPending.includes(cardId);
/**
 * `NO_USERS` is shared for the same reason as `NO_DATES`. An empty result can also mean that the
 * users haven't loaded.
 */
export const selectCardAuthUsers = ({ bankAccounts }: RootState, cardId: string) =>
  own(bankAccounts.cardAuthorizedUsers, cardId)?.users ?? NO_USERS;
