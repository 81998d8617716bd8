/*
 * Checks that the employee agreement is kept by the checkout context and not by the checkbox. The
 * small page below can remove the checkbox while the context provider stays in place.
 */
import { fireEvent, screen } from '@testing-library/react';
import { useState } from 'react';
import { Text } from 'react-native';
import { expect, test } from 'vitest';
import { drawFor } from '@/testing/customer';
import { CheckoutContextProvider, useCheckout } from '../page/CheckoutContext';
import { CheckoutEmployeePurchaseCheckbox } from './CheckoutEmployeePurchaseCheckbox';

/**
 * Prints the causes as one text joined by commas, so the tests search it with a pattern and other
 * causes may be present.
 */
const Causes = () => <Text>{useCheckout().notReadyForCheckoutCauses.join()}</Text>;

/** Removes the checkbox while busy, as the checkout page does. */
function Page() {
  const [isBusy, setIsBusy] = useState(false);
  return (
    <CheckoutContextProvider>
      <Causes />
      <Text onPress={() => setIsBusy(!isBusy)}>change</Text>
      {!isBusy && <CheckoutEmployeePurchaseCheckbox />}
    </CheckoutContextProvider>
  );
}

test('remembers an employee’s consent for the whole checkout', async () => {
  await drawFor({ employeeNumber: '7', employeeStore: '098' }, <Page />);
  expect(screen.getByText(/EmployeeAgreementRequired/)).toBeTruthy();

  fireEvent.click(screen.getByRole('checkbox'));
  // The first click removes the checkbox and the second creates a new one, so a tick kept in its
  // own state would be gone by now.
  fireEvent.click(screen.getByText('change'));
  fireEvent.click(screen.getByText('change'));
  expect(screen.getByRole('checkbox').getAttribute('aria-checked')).toBe('true');
  expect(screen.queryByText(/EmployeeAgreementRequired/)).toBeNull();
});
