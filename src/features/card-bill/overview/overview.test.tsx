/*
 * Tests the bill section while the AutoPay settings fail to load: the error and retry are shown,
 * and a payment can still be opened.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { RootStackScreens } from '@/core/routes';
import { dispatch } from '@/core/store/store';
import { getCardAccountsForCustomer } from '@/features/card/accounts/operations';
import { testApp } from '@/testing/app';
import { testSandbox } from '@/testing/sandbox';
import { drawScreens, ParamsPage } from '@/testing/screens';
import { signIn } from '@/testing/session';
import { VisaPaymentDetailsBlock } from './VisaPaymentDetailsBlock';

const sandbox = testSandbox();
const Card = () => <VisaPaymentDetailsBlock cardId="card-3307" />;

test('the bill can be paid although the AutoPay settings don’t load', async () => {
  const { store, rest } = testApp();
  await signIn();
  await dispatch(getCardAccountsForCustomer());
  const path = '/v5/quorvel-cards/card-3307/automatic-payment-configuration';
  // The failures have to outlast both the first load and the one after Try Again, since the test
  // expects the dashes after each.
  sandbox().trouble({ path, status: 500, times: 9 });
  drawScreens(store, { Card, [RootStackScreens.VISA_PAYMENT]: ParamsPage });
  await act(rest);
  screen.getByText('Your AutoPay settings didn’t load.');
  screen.getByText('--');
  fireEvent.click(screen.getByText('Try Again'));
  // The retry has only just started, so the loading text replaces the dashes until it fails too.
  expect(screen.queryByText('--')).toBeNull();
  await act(rest);
  screen.getByText('--');
  // AutoPay may already be on while its settings are unknown, so setup must not be offered.
  expect(screen.queryByText('Setup AutoPay')).toBeNull();
  fireEvent.click(screen.getByRole('button', { name: 'Make a Payment' }));
  await act(rest);
  screen.getByText(/"cardId":"card-3307","isAutoPay":false/);
});
