/*
 * Draws the amount choices for cards with no usable statement and checks which of them stay
 * enabled.
 */
import { screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { CardAccountDetailsModel } from '@/features/card/accounts/models';
import { getCardAccountDetails } from '@/features/card/accounts/operations';
import { drawFor } from '@/testing/customer';
import { SelectPaymentAmountCarouselView } from './SelectPaymentAmountCarouselView';

const CARD = 'card';

// The selector marks an amount of 0 as disabled, but not the credit of -12. That one is refused by
// the view, which requires more than 0, as it does for amounts that are undefined.
test.each([
  ['without a statement', {}],
  ['with a credit on its last statement', { paymentDueAmount: 0, balanceLastStatement: -12 }],
])('a card %s can’t be paid with an amount from the statement', async (_, statement) => {
  await drawFor(
    {},
    <SelectPaymentAmountCarouselView cardId={CARD} onCustom={() => {}} onSubmit={() => {}} />,
    async (store) => {
      const details = CardAccountDetailsModel({ currentBalance: 80, ...statement });
      store.dispatch(getCardAccountDetails.fulfilled(details, '', CARD, {}));
    },
  );
  const isEnabled = (radio: HTMLElement) => radio.getAttribute('aria-disabled') !== 'true';
  const offered = screen.getAllByRole('radio').filter(isEnabled);
  // The exact list also proves that nothing is selected at the start.
  expect(offered.map((radio) => radio.getAttribute('aria-label'))).toEqual([
    'Total Card Balance, unselected',
    'Custom Amount, unselected',
  ]);
});
