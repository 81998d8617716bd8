/*
 * Checks the card selectors against a real store state whose card list is fixed and whose card
 * details are chosen by each test. The table covers selectors that take a card id and give a
 * single value, and the two longer tests compare whole objects and lists. The cases centre on the
 * difference between a card that hasn't loaded, a value that is missing and a value of 0.
 */
import { expect, test } from 'vitest';
import type { RootState } from '@/core/store/state';
import { testApp } from '@/testing/app';
import { CardAccountDetailsModel } from './models';
import {
  selectAccountAvailableRewardsPoints,
  selectAccountLabel,
  selectCardAccountDetails,
  selectCardAccountsForCustomer,
  selectCurrentPointsProgress,
  selectFormattedPaymentDueDate,
  selectMinimumDueAmount,
  selectPointsDifferenceToReward,
  selectTotalAccountAvailableRewardsPoints,
  selectVisaLabel,
} from './selectors';

type Details = Partial<CardAccountDetailsModel>;

/** The state for a customer with three cards. Only these have loaded. */
function knowing(cards: Record<string, Details>): RootState {
  // The other slices keep their values from the test app. Only the two card fields are replaced,
  // without dispatching anything.
  const state = testApp().store.getState();
  const cardAccountDetails = Object.fromEntries(
    Object.entries(cards).map(([cardId, details]) => [cardId, CardAccountDetailsModel(details)]),
  );
  // The order here is the bank's order that the last test expects.
  const cardAccounts = ['first', 'second', 'third'];
  return { ...state, bankAccounts: { ...state.bankAccounts, cardAccounts, cardAccountDetails } };
}

/**
 * The card's details, the selector and its result. Details of null mean that the card hasn't
 * loaded.
 */
type Case = [Details | null, (state: RootState, cardId: string) => unknown, unknown];

// The label rows differ on purpose: a card that hasn't loaded gives no text, but a loaded card
// without digits still gives the dots. Progress isn't capped, so 3750 / 2500 is 1.5, while the
// difference stops at 0 for 5000 points.
test.each<Case>([
  [null, selectAccountLabel, ''],
  [null, selectVisaLabel, ''],
  [{ lastFourOfAccountNumbers: '3307' }, selectAccountLabel, '••••3307'],
  [{ lastFourOfAccountNumbers: '3307' }, selectVisaLabel, 'QUORVEL®  VISA®  ••3307'],
  [{ lastFourOfAccountNumbers: '' }, selectAccountLabel, '••••'],
  [{ lastFourOfAccountNumbers: '' }, selectVisaLabel, 'QUORVEL®  VISA®  ••'],

  [null, selectMinimumDueAmount, '...'],
  [{ paymentDueAmount: 0 }, selectMinimumDueAmount, '$0.00'],
  [{ paymentDueAmount: -5 }, selectMinimumDueAmount, '...'],
  [{ paymentDueAmount: 1035 }, selectMinimumDueAmount, '$1,035.00'],
  [null, selectFormattedPaymentDueDate, '...'],
  [{ paymentDueDate: '2024-03-05' }, selectFormattedPaymentDueDate, 'March 05'],

  [null, selectAccountAvailableRewardsPoints, 0],
  [null, selectCurrentPointsProgress, 0],
  [null, selectPointsDifferenceToReward, 2500],
  [{ availableRewardsPoints: 3750 }, selectCurrentPointsProgress, 1.5],
  [{ availableRewardsPoints: 5000 }, selectPointsDifferenceToReward, 0],
])('for a card with %j, %o returns %j', (details, selector, expected) => {
  // For null, the id is left out of the record altogether.
  expect(selector(knowing(details ? { first: details } : {}), 'first')).toBe(expected);
});

test('shows dots for unknown values, and $0.00 for a balance of 0', () => {
  expect(selectCardAccountDetails(knowing({}), 'first')).toEqual({
    cardId: 'first',
    currentBalance: '...',
    availableCredit: '...',
    lastStatementDate: '...',
    paymentDueAmount: '...',
    paymentDueDate: '...',
    cardAccountLabel: '',
  });
  // The amount due is left out, so it must stay "..." although the card has loaded.
  const details = {
    lastFourOfAccountNumbers: '3307',
    currentBalance: 0,
    availableCredit: 4200.5,
    lastStatementDate: '2024-02-09',
    paymentDueDate: '2024-03-05',
  };
  expect(selectCardAccountDetails(knowing({ first: details }), 'first')).toEqual({
    cardId: 'first',
    currentBalance: '$0.00',
    availableCredit: '$4,200.50',
    lastStatementDate: 'February 09',
    paymentDueAmount: '...',
    paymentDueDate: 'Mar 05',
    cardAccountLabel: '•••• 3307',
  });
});

test('lists only cards that have loaded, in the bank’s order, and adds up their points', () => {
  // The third card is given before the first, so the expected order can only come from the list of
  // ids. The second card has no details and must be skipped.
  const state = knowing({
    third: { lastFourOfAccountNumbers: '9', currentBalance: -2, availableRewardsPoints: 40 },
    first: { availableRewardsPoints: 2 },
  });
  expect(selectCardAccountsForCustomer(state)).toEqual([
    { cardAccount: 'first', cardAccountLabel: '', balance: '--' },
    { cardAccount: 'third', cardAccountLabel: '•••• 9', balance: '-$2.00' },
  ]);
  // 2 + 0 + 40: the card that hasn't loaded counts as 0.
  expect(selectTotalAccountAvailableRewardsPoints(state)).toBe(42);
});
