/*
 * Derives from the account, the remote configuration and the card's details whether the wallet is
 * linked, whether to load a card, and which balances the summary shows.
 */
import { createSelector } from '@reduxjs/toolkit';
import {
  selectHasLinkedAccount,
  selectHasQuorvelPremiereVisa,
  selectHasQuorvelVisa,
} from '@/api/account/selectors';
import { UIMessages } from '@/core/constants/messages';
import { selectHasWalletEnabled } from '@/core/remote-config/selectors';
import type { RootState } from '@/core/store/state';
import { selectCardAccountDetails } from '@/features/card/accounts/selectors';
import { selectCurrentRewardsBalance } from './gift-cards/selectors';

/** Whether the customer has the credit card but hasn't linked it in the app. */
export const selectWalletUnlinked = (state: RootState): boolean =>
  (selectHasQuorvelVisa(state) || selectHasQuorvelPremiereVisa(state)) &&
  !selectHasLinkedAccount(state);

/** Whether to load a card's data. */
export const selectWalletShouldFetch = (state: RootState): boolean =>
  selectHasLinkedAccount(state) && selectHasWalletEnabled(state);

/**
 * The order matters. With the wallet turned off, a customer with an unlinked card gets the
 * placeholder and not "$0.00". The card's details are read only if neither case applies.
 */
function selectBalance(state: RootState, cardId: string): string {
  if (!selectHasWalletEnabled(state)) return UIMessages.EMPTY_TEXT;
  if (selectWalletUnlinked(state)) return '$0.00';
  return selectCardAccountDetails(state, cardId).currentBalance;
}

/**
 * Memoized because the result is a new object. Without this, each call would return a different
 * reference and subscribed components would render again for equal balances. The card's id is
 * passed on to the input selectors.
 */
export const selectSummaryHeaderBalances = createSelector(
  selectBalance,
  selectCurrentRewardsBalance,
  (balance, rewardsBalance) => ({ balance, rewardsBalance }),
);
