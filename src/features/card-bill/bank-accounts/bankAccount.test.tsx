/*
 * Tests the routing number check, the form's validation and failure handling, and a refused
 * removal of a bank account. The screens run against a sandbox bank, so a test can make a request
 * fail and then look at what the customer sees.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { selectToast } from '@/core/messages/toasts';
import { testApp } from '@/testing/app';
import { drawFor } from '@/testing/customer';
import { testSandbox } from '@/testing/sandbox';
import { drawScreens } from '@/testing/screens';
import { signIn } from '@/testing/session';
import { AccountVisaPaymentMethodsScreen } from './AccountVisaPaymentMethodsScreen';
import { AddBankPaymentMethodForm } from './AddBankPaymentMethodForm';
import { isRoutingNumber } from './routingNumber';

const sandbox = testSandbox();

// With the weights 3, 7, 1 the first number sums to 14 + 1 + 14 + 1 = 30 and passes. Swapping its
// last two digits gives 14 + 1 + 7 + 2 = 24, which isn't a multiple of 10. Nine zeros would sum to
// 0, so they are excluded explicitly, and the last case has only eight digits.
test.each([
  ['021000021', true],
  ['021000012', false],
  ['000000000', false],
  ['02100002', false],
])('%s is a valid routing number: %s', (text, expected) => {
  expect(isRoutingNumber(text)).toBe(expected);
});

/**
 * Changes only the fields given, found by their labels, and then presses Save. Other fields keep
 * what they had.
 */
function fill(fields: Record<string, string>) {
  for (const [label, value] of Object.entries(fields)) {
    fireEvent.change(screen.getByLabelText(label), { target: { value } });
  }
  fireEvent.click(screen.getByRole('button', { name: 'Save' }));
}

test('shows errors at their fields, the one about the type last, and sends nothing meanwhile', async () => {
  const onSuccess = vi.fn();
  await drawFor({}, <AddBankPaymentMethodForm onSuccess={onSuccess} screen="account" />);
  fireEvent.click(screen.getByRole('button', { name: 'Save' }));
  await screen.findByText('Routing Number is required');
  // The type is missing too, but its check runs only once the fields are valid.
  expect(screen.queryByText('Please choose an Account Type')).toBeNull();

  fill({
    'Routing Number': '021000021',
    'Account Number': '123456789',
    'Confirm Account Number': '123456780',
  });
  await screen.findByText('Please re-confirm Accounting Number');

  sandbox().trouble({ path: '/v5/quorvel-cards/funding-accounts', method: 'POST', status: 500 });
  // Corrects the confirmation alone. The type is still missing at this press, so the prepared
  // failure is left for the next one.
  fill({ 'Confirm Account Number': '123456789' });
  fireEvent.click(await screen.findByRole('radio', { name: /Checking/ }));
  expect(screen.queryByText('Please choose an Account Type')).toBeNull();
  fireEvent.click(screen.getByRole('button', { name: 'Save' }));
  await screen.findByText('Something went wrong, Please try again later');
  // The form resets only on success, so the number must still be there after the error.
  await waitFor(() =>
    expect(screen.getByLabelText<HTMLInputElement>('Account Number').value).toBe('123456789'),
  );
  expect(onSuccess).not.toHaveBeenCalled();
});

test('says why the bank doesn’t delete an account', async () => {
  const { store, rest } = testApp();
  await signIn();
  drawScreens(store, { Accounts: AccountVisaPaymentMethodsScreen });
  await act(rest);
  fireEvent.click(screen.getByRole('button', { name: /^Remove Ridgeport/ }));
  // A string name has to match in full, so this finds the confirming button and not the one in the
  // row, whose name goes on with the bank.
  fireEvent.click(screen.getByRole('button', { name: 'Remove' }));
  await act(rest);
  expect(selectToast(store.getState())?.message).toBe('AutoPay uses this bank account.');
  // Throws if the account has disappeared, so it serves as the assertion that the row is still
  // listed.
  screen.getByText(/^Ridgeport/);
});
