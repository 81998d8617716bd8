/*
 * Types amounts into the custom amount view and checks whether they are submitted. Both groups of
 * cases go through `type`, which draws the view for a card that owes 1500 dollars and presses
 * Continue. A refusal shows either as a message or as a disabled button.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { CardAccountDetailsModel } from '@/features/card/accounts/models';
import { getCardAccountDetails } from '@/features/card/accounts/operations';
import { drawFor } from '@/testing/customer';
import { SelectCustomPaymentAmountCarouselView } from './SelectCustomPaymentAmountCarouselView';

const CARD = 'card';
const TOO_MUCH = 'Payment amount cannot exceed total card balance.';
const FAR_TOO_MUCH = 'Payment amount is too large. Cannot exceed $999,999.';
const INVALID = 'Invalid amount entered';

/**
 * Returns the spy for `onSubmit`, so that each test can decide whether a call was expected.
 */
async function type(customAmount: string, isAutoPay: boolean) {
  const onSubmit = vi.fn();
  await drawFor(
    {},
    <SelectCustomPaymentAmountCarouselView
      cardId={CARD}
      isAutoPay={isAutoPay}
      onSubmit={onSubmit}
    />,
    async (store) => {
      const details = CardAccountDetailsModel({ currentBalance: 1500 });
      store.dispatch(getCardAccountDetails.fulfilled(details, '', CARD, {}));
    },
  );
  const field = screen.getByLabelText(isAutoPay ? 'Monthly Autopay Amount' : 'Payment Amount');
  // React reports no change if a field is set to the value it already has. Typing 7 first makes
  // sure that the empty text counts as a change too.
  fireEvent.change(field, { target: { value: '7' } });
  fireEvent.change(field, { target: { value: customAmount } });
  fireEvent.click(screen.getByRole('button', { name: 'Continue' }));
  return onSubmit;
}

// 1501 is more than the balance of 1500, yet AutoPay accepts it, because the balance only limits a
// single payment.
test.each([
  ['12.50', false, 12.5],
  ['1,000', false, 1000],
  ['1501', true, 1501],
])('accepts the amount %s (AutoPay: %s)', async (text, isAutoPay, amount) => {
  const onSubmit = await type(text, isAutoPay);
  await waitFor(() => expect(onSubmit).toHaveBeenCalledExactlyOnceWith(amount));
});

// Undefined stands for a disabled button without a check for a message. Cents need two digits:
// "12.5" is invalid, while "12.50" is accepted above.
test.each([
  ['', false, undefined],
  ['.', false, undefined],
  ['0.00', false, undefined],
  ['-5', false, undefined],
  ['-5', true, undefined],
  ['12.5', false, INVALID],
  ['12.', false, INVALID],
  ['12.345', true, INVALID],
  ['1501', false, TOO_MUCH],
  ['1000000', true, FAR_TOO_MUCH],
])('refuses the amount "%s" (AutoPay: %s)', async (text, isAutoPay, message) => {
  const onSubmit = await type(text, isAutoPay);
  if (message) await screen.findByText(message);
  else expect(screen.getByRole('button', { name: 'Continue' })).toHaveProperty('disabled', true);
  expect(onSubmit).not.toHaveBeenCalled();
});

test('names no minimum payment for a card without a statement', async () => {
  await type('20', false);
  expect(screen.queryByText(/Minimum payment/)).toBeNull();
});
