/*
 * Calls the selectors directly on states that are put together by hand. The base is the state of a
 * new test store, in which only the parts that matter for a test are replaced, so no requests or
 * reducers are involved. The tables concentrate on limits: exact multiples of a reward, the
 * highest checkpoint, negative balances and the day on which a prompt may return.
 */
import { expect, test } from 'vitest';
import { AccountModel } from '@/api/account/models';
import { dateDayAdderOrSubtractor } from '@/core/dates/calendar';
import type { RootState } from '@/core/store/state';
import { testApp } from '@/testing/app';
import { CardAccountRewardsModel } from './models';
import {
  selectAccountRewardsCheckpoint,
  selectCardAccountGiftCardPreferenceIsPending,
  selectCardAccountRewardsIsPending,
  selectIsPendingCardAccountRewards,
  selectPointsUntilNextReward,
  selectRewardsAccumulatedLastCycle,
  selectRewardsDollarsEarned,
  selectRewardsYearToDateSpendAsString,
  selectShowRewardsPromptBasedOnDateDismissed,
  selectTotalRewardsYearToDateSpendAsString,
} from './selectors';

const CARD = 'card';

/**
 * Copies both levels, so the other parts of the state and the other fields of the rewards keep
 * their initial values.
 */
function withRewards(bankRewards: Partial<RootState['bankRewards']>): RootState {
  const state = testApp().store.getState();
  return { ...state, bankRewards: { ...state.bankRewards, ...bankRewards } };
}
/**
 * Stores rewards for one card, with the model filling in the fields that are not given.
 */
const earning = (rewards: Partial<CardAccountRewardsModel>) =>
  withRewards({ cardAccountRewards: { [CARD]: CardAccountRewardsModel(rewards) } });

// Exactly 2500 points stay at the checkpoint of 2500 with 0 missing, and one more point moves it
// to 5000. At 999,999 points 399 rewards are complete, which makes 9975 dollars. Above 1,000,000
// the checkpoint stops growing, so the missing points turn negative. A balance of -100 still aims
// for 2500 and needs 2600.
test.each([
  { earned: 0, pending: 0, checkpoint: 2500, missing: 2500, dollars: 0 },
  { earned: 2000, pending: 499, checkpoint: 2500, missing: 1, dollars: 0 },
  { earned: 2500, pending: 0, checkpoint: 2500, missing: 0, dollars: 25 },
  { earned: 2500, pending: 1, checkpoint: 5000, missing: 2499, dollars: 25 },
  { earned: 3000, pending: 750, checkpoint: 5000, missing: 1250, dollars: 25 },
  { earned: 12_500, pending: 0, checkpoint: 12_500, missing: 0, dollars: 125 },
  { earned: 999_999, pending: 0, checkpoint: 1_000_000, missing: 1, dollars: 9975 },
  { earned: 1_000_001, pending: 0, checkpoint: 1_000_000, missing: -1, dollars: 10_000 },
  { earned: 0, pending: -100, checkpoint: 2500, missing: 2600, dollars: 0 },
])(
  '$earned earned and $pending pending points are worth $dollars dollars, and $missing more are needed for the next reward',
  ({ earned, pending, checkpoint, missing, dollars }) => {
    const state = earning({ currentRewardsBalance: earned, pendingRewardsBalance: pending });
    expect(selectAccountRewardsCheckpoint(state, CARD)).toBe(checkpoint);
    expect(selectPointsUntilNextReward(state, CARD)).toBe(missing);
    expect(selectRewardsDollarsEarned(state, CARD)).toBe(dollars);
  },
);

test('shows 0 for a card without rewards, and dots for an unknown last cycle', () => {
  const state = withRewards({});
  // An empty card id, as before a card is chosen, counts as a card without points.
  expect(selectPointsUntilNextReward(state, '')).toBe(2500);
  expect(selectRewardsYearToDateSpendAsString(state, CARD)).toBe('$0.00');
  expect(selectTotalRewardsYearToDateSpendAsString(state)).toBe('$0.00');
  expect(selectRewardsAccumulatedLastCycle(state, CARD)).toBe('...');
  // Once rewards are loaded, a last cycle of zero is a known amount and no longer shown as dots.
  expect(selectRewardsAccumulatedLastCycle(earning({}), CARD)).toBe('$0.00');
});

test('reports loading only for the card that is loading', () => {
  // Another card is loading, so the general selector says yes and the one for this card says no.
  const state = withRewards({ cardAccountRewardsIsPending: ['other'] });
  expect(selectIsPendingCardAccountRewards(state)).toBe(true);
  expect(selectCardAccountRewardsIsPending(state, CARD)).toBe(false);
});

test.each([
  [true, { isPendingDigital: false, isPendingPhysical: true }],
  [false, { isPendingDigital: true, isPendingPhysical: false }],
])('with digital rewards %s, a pending change is to the other setting', (isDigital, expected) => {
  // The state only says that a change is under way. Its direction follows from the current
  // setting, as the change must be to the opposite one.
  const state = withRewards({ cardAccountGiftCardPreferenceIsPending: true });
  const customer = AccountModel({ eGiftCardRewardsEnabled: isDigital });
  const account = { ...state.account, customer };
  expect(selectCardAccountGiftCardPreferenceIsPending({ ...state, account })).toEqual(expected);
});

/**
 * Turns an age in days into the stored date format. A null would count as a prompt that was never
 * dismissed.
 */
const daysAgo = (days: number) =>
  dateDayAdderOrSubtractor(new Date(), -days)?.toISOString() ?? null;

// The prompt returns on day 30 but not on day 29. Without a date it may be shown, while an
// unreadable date keeps it hidden.
test.each([
  [null, true],
  [daysAgo(30), true],
  [daysAgo(29), false],
  ['an invalid date', false],
])('a prompt that was dismissed at %s may be shown again: %s', (promptDismissedDate, expected) => {
  const state = withRewards({});
  const rewardsPrompt = { ...state.rewardsPrompt, promptDismissedDate };
  expect(selectShowRewardsPromptBasedOnDateDismissed({ ...state, rewardsPrompt })).toBe(expected);
});
