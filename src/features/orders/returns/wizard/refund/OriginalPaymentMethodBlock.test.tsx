/*
 * Checks how a payment is labelled in the block, from the raw method and account number to the
 * text on the screen.
 */
import { render, screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { ReturnPayment } from '../../models';
import { OriginalPaymentMethodBlock } from './OriginalPaymentMethodBlock';

// The gift certificate loses its number because paymentName replaces the whole joined text, while
// the other gift card keeps its last four digits.
test.each([
  ['Visa', '************4242', 'Visa ****4242'],
  ['Rewards Gift Card', '6006490000000000017', 'Rewards Gift Card ****0017'],
  ['GIFT_CERTIFICATE', '6006490000000000017', 'QUORVEL Gift Card'],
])('a payment by %s with the number %s reads "%s"', (paymentMethod, maskedAccount, text) => {
  const payment = ReturnPayment({ paymentMethod, maskedAccount, amount: 20 });
  render(<OriginalPaymentMethodBlock payments={[payment]} />);
  expect(screen.getByText(text)).toBeTruthy();
});
