/*
 * Derives what the screens show about rewards from the stored answers, by card id. Selectors for
 * points and spending fall back to an empty model when a card has no rewards yet, so they give
 * numbers at any time; those for loading and failure tell whether these numbers mean anything.
 * Checkpoint, missing points and dollars all rest on the same total of earned and pending points,
 * which keeps them consistent. The delivery selector is memoized because it builds a new object.
 */
import { createSelector } from '@reduxjs/toolkit';
import { selectHasDigitalRewardsEnabled } from '@/api/account/selectors';
import { UIMessages } from '@/core/constants/messages';
import { timeSince } from '@/core/dates/today';
import { FormatUtility, sumAmounts } from '@/core/format/money';
import { own } from '@/core/records/own';
import type { RootState } from '@/core/store/state';
import {
  selectCardIds,
  selectHasGetCardAccountsError,
  selectIsPendingCardAccount,
  TOTAL_POINTS_FOR_REWARD,
} from '../accounts/selectors';
import { CardAccountRewardsModel } from './models';

/**
 * Paid for each full reward, so 3750 points, or one and a half rewards, are worth 25.
 */
const DOLLARS_PER_REWARD = 25;
/**
 * Limits the checkpoint, not the balance, which can be higher.
 */
const MAX_POINTS = 1_000_000;

/**
 * One shared object, so that repeated calls for a card without rewards return the same reference
 * and don't look like a change. It must not be modified.
 */
const NO_REWARDS = CardAccountRewardsModel();

/**
 * Undefined means that nothing was loaded for the card, as opposed to loaded rewards of zero.
 */
const selectStoredRewards = ({ bankRewards }: RootState, cardId: string) =>
  own(bankRewards.cardAccountRewards, cardId);

/**
 * Stays true during a reload and after a failed one, because the old entry is kept.
 */
export const selectHasRewardsObject = (state: RootState, cardId: string) =>
  selectStoredRewards(state, cardId) !== undefined;
/** Whether the rewards of any card are loading. */
export const selectIsPendingCardAccountRewards = ({ bankRewards }: RootState) =>
  bankRewards.cardAccountRewardsIsPending.length > 0;
export const selectCardAccountRewardsIsPending = ({ bankRewards }: RootState, cardId: string) =>
  bankRewards.cardAccountRewardsIsPending.includes(cardId);
/**
 * Whether the rewards are loading for the first time. Later, the old values stay visible while they
 * reload.
 */
export const selectIsAwaitingRewards = (state: RootState, cardId: string) =>
  !selectHasRewardsObject(state, cardId) &&
  (cardId ? selectCardAccountRewardsIsPending(state, cardId) : selectIsPendingCardAccount(state));
/** Whether the rewards couldn't be loaded, and there are no old values to show. */
export const selectHasMissedRewards = (state: RootState, cardId: string) =>
  !selectHasRewardsObject(state, cardId) &&
  (cardId
    ? state.bankRewards.cardAccountRewardsMissed.includes(cardId)
    : selectHasGetCardAccountsError(state));

// Points
export const selectAccountRealTimeRewardsData = (state: RootState, cardId: string) =>
  selectStoredRewards(state, cardId) ?? NO_REWARDS;
export const selectAccountEarnedRewardsBalance = (state: RootState, cardId: string) =>
  selectAccountRealTimeRewardsData(state, cardId).currentRewardsBalance;
/**
 * Can be negative, and then lowers the total.
 */
export const selectAccountPendingRewardsBalance = (state: RootState, cardId: string) =>
  selectAccountRealTimeRewardsData(state, cardId).pendingRewardsBalance;
export const selectAccountTotalRewardsBalance = (state: RootState, cardId: string) =>
  selectAccountEarnedRewardsBalance(state, cardId) +
  selectAccountPendingRewardsBalance(state, cardId);

/** The number of points at which the customer gets the next reward. */
export function selectAccountRewardsCheckpoint(state: RootState, cardId: string): number {
  // A fraction of rewards, for example 1.5 for 3000 earned and 750 pending points.
  const rewards = selectAccountTotalRewardsBalance(state, cardId) / TOTAL_POINTS_FOR_REWARD;
  // Rounding up 1.5 gives 2 rewards and a checkpoint of 5000. At least one reward is assumed, so a
  // zero or negative total aims for the first. An exact multiple isn't raised: 2500 points keep
  // 2500.
  return Math.min(MAX_POINTS, Math.max(1, Math.ceil(rewards)) * TOTAL_POINTS_FOR_REWARD);
}
/**
 * Zero when the total is an exact multiple of a reward, and negative once it exceeds the highest
 * checkpoint.
 */
export const selectPointsUntilNextReward = (state: RootState, cardId: string) =>
  selectAccountRewardsCheckpoint(state, cardId) - selectAccountTotalRewardsBalance(state, cardId);
/**
 * Pending points count as well, so the amount can fall again if they are reduced.
 */
export function selectRewardsDollarsEarned(state: RootState, cardId: string): number {
  const rewards = selectAccountTotalRewardsBalance(state, cardId) / TOTAL_POINTS_FOR_REWARD;
  // Only full rewards count. A total of -100 would round down to -1, which the lower limit turns
  // into 0.
  return Math.max(0, Math.floor(rewards)) * DOLLARS_PER_REWARD;
}

// Dollars
export function selectRewardsAccumulatedLastCycle(state: RootState, cardId: string): string {
  // Reads the stored entry without the fallback, so that an unknown amount appears as loading text
  // and not as $0.00.
  const rewards = selectStoredRewards(state, cardId);
  return rewards
    ? FormatUtility.toCurrency(rewards.rewardsAccumulatedLastCycle)
    : UIMessages.LOADING_TEXT;
}
export const selectRewardsYearToDateSpendAsNumber = (state: RootState, cardId: string) =>
  selectAccountRealTimeRewardsData(state, cardId).yearToDateSpend;
/**
 * Unlike the last cycle, this shows $0.00 for a card whose rewards aren't loaded.
 */
export const selectRewardsYearToDateSpendAsString = (state: RootState, cardId: string) =>
  FormatUtility.toCurrency(selectRewardsYearToDateSpendAsNumber(state, cardId));
/**
 * Cards without loaded rewards add 0, so the total can still grow while some are loading.
 */
export const selectTotalRewardsYearToDateSpendAsNumber = (state: RootState) =>
  sumAmounts(
    ...selectCardIds(state).map((cardId) => selectRewardsYearToDateSpendAsNumber(state, cardId)),
  );
export const selectTotalRewardsYearToDateSpendAsString = (state: RootState) =>
  FormatUtility.toCurrency(selectTotalRewardsYearToDateSpendAsNumber(state));

// Delivery
/** Which delivery method the customer is changing to, if any. */
export const selectCardAccountGiftCardPreferenceIsPending = createSelector(
  ({ account, bankRewards }: RootState) =>
    bankRewards.cardAccountGiftCardPreferenceIsPending || account.isPendingEGiftCardRewardsEnabled,
  selectHasDigitalRewardsEnabled,
  (isPending, isDigital) => ({
    isPendingDigital: isPending && !isDigital,
    isPendingPhysical: isPending && isDigital,
  }),
);

// The prompt for digital rewards
const DAYS_BETWEEN_PROMPTS = 30;

/**
 * Independent of the date of dismissal, so a caller that cares about both has to ask both
 * selectors.
 */
export const selectShowRewardsPrompt = ({ rewardsPrompt }: RootState) =>
  rewardsPrompt.showRewardsPrompt;

export function selectShowRewardsPromptBasedOnDateDismissed({ rewardsPrompt }: RootState): boolean {
  const { promptDismissedDate } = rewardsPrompt;
  // A missing date means that the prompt wasn't dismissed. Otherwise 29 days are too few and 30
  // are enough.
  return !promptDismissedDate || timeSince(promptDismissedDate, 'day') >= DAYS_BETWEEN_PROMPTS;
}
