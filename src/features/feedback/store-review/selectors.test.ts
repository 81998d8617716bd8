/*
 * Checks when the review prompt may be shown, with hand-built states that hold just the parts the
 * selector needs.
 */
import { expect, test } from 'vitest';
import { AccountModel } from '@/api/account/models';
import type { RootState } from '@/core/store/state';
import { selectShouldShowReviewPrompt } from './selectors';

/**
 * The defaults meet the other conditions, a signed-in customer with two orders, so the tested
 * value decides.
 */
const stateWith = (customer: object | null, onlineTotal = 2) =>
  ({
    auth: { isGuest: false },
    account: { customer: customer && AccountModel(customer) },
    orders: { onlineTotal },
  }) as unknown as RootState;

// An old `noAction` allows the prompt and a fresh one doesn't; without a date, it doesn't count as
// old enough.
test.each([
  [null, true],
  ['thumbsDown|2020-01-15T10:00:00-05:00', false],
  ['noAction|2020-01-15T10:00:00-05:00', true],
  [`noAction|${new Date().toISOString()}`, false],
  ['noAction', false],
])('shows the prompt after the answer %s: %s', (appReviewPromptDate, expected) => {
  expect(selectShouldShowReviewPrompt(stateWith({ appReviewPromptDate }))).toBe(expected);
});

test('shows no prompt after a single order, or while the account is unknown', () => {
  expect(selectShouldShowReviewPrompt(stateWith({}, 1))).toBe(false);
  expect(selectShouldShowReviewPrompt(stateWith(null))).toBe(false);
});
