/*
 * Checks the rules for what can be paid directly on the selectors, without drawing anything.
 * `owing` builds a state in which one card has the given details, and the tests compare which
 * choices are disabled and whether a payment is possible at all.
 */
import { expect, test } from 'vitest';
import type { RootState } from '@/core/store/state';
import { CardAccountDetailsModel } from '@/features/card/accounts/models';
import { testApp } from '@/testing/app';
import {
  CardPaymentTypesEnum,
  selectCardAccountPaymentConfigAmounts,
  selectMakeAPaymentDisabled,
} from './amounts';
import { CardPendingPaymentModel } from './models';

const CARD = 'card';
const { MINIMUM, BALANCE_LAST, CURRENT_BALANCE, OTHER } = CardPaymentTypesEnum;

/**
 * Without details, the card has no entry at all, as opposed to an entry with default values.
 */
function owing(details?: Partial<CardAccountDetailsModel>): RootState {
  const state = testApp().store.getState();
  const cardAccountDetails: Record<string, CardAccountDetailsModel> = {};
  if (details) cardAccountDetails[CARD] = CardAccountDetailsModel(details);
  return { ...state, bankAccounts: { ...state.bankAccounts, cardAccountDetails } };
}

// The second number of a case matters most: a last statement of 120 is more than the 100 owed now,
// so it is disabled, while 80 isn't. Unknown amounts and the credit of -3 aren't disabled here,
// because the view refuses them itself.
test.each([
  [undefined, []],
  [{ paymentDueAmount: 35, balanceLastStatement: 80, currentBalance: 100 }, []],
  [{ paymentDueAmount: 35, balanceLastStatement: 120, currentBalance: 100 }, [BALANCE_LAST]],
  [{ paymentDueAmount: 0, balanceLastStatement: 0, currentBalance: 9 }, [MINIMUM, BALANCE_LAST]],
  [{ paymentDueAmount: 35, balanceLastStatement: -3, currentBalance: 0 }, [CURRENT_BALANCE, OTHER]],
])('a card with %j can’t be paid with the choices %j', (details, expected) => {
  const choices = selectCardAccountPaymentConfigAmounts(owing(details), {
    cardId: CARD,
    isAutoPay: false,
  });
  // All four choices are returned in this order in each case, even those that are disabled.
  expect(choices.map(({ key }) => key)).toEqual([MINIMUM, BALANCE_LAST, CURRENT_BALANCE, OTHER]);
  expect(choices.filter(({ disabled }) => disabled).map(({ key }) => key)).toEqual(expected);
});

test('allows a payment only if there is a balance and no payment is scheduled', () => {
  const state = owing({ currentBalance: 0.01 });
  expect(selectMakeAPaymentDisabled(state, CARD)).toBe(false);
  // The balance of one cent stays the same, so only the scheduled payment can make the difference.
  const pendingPayments = { [CARD]: [CardPendingPaymentModel()] };
  const bankPayments = { ...state.bankPayments, pendingPayments };
  expect(selectMakeAPaymentDisabled({ ...state, bankPayments }, CARD)).toBe(true);
  expect(selectMakeAPaymentDisabled(owing({ currentBalance: -4 }), CARD)).toBe(true);
  expect(selectMakeAPaymentDisabled(owing(), CARD)).toBe(true);
});
