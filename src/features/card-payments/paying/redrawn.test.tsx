import { act, screen } from '@testing-library/react';
import { test } from 'vitest';
import { dispatch } from '@/core/store/store';
import { testApp } from '@/testing/app';
import { testSandbox } from '@/testing/sandbox';
import { drawScreens } from '@/testing/screens';
import { signIn } from '@/testing/session';
import { CardFundingAccountModel } from '../models';
import { makePayment } from '../operations';
import { VisaPaymentModalScreen } from './VisaPaymentModalScreen';

testSandbox();

test('says that the payment is scheduled when the page is opened again', async () => {
  const { store, rest } = testApp();
  await signIn();
  const payment = {
    cardId: 'card-3307',
    amount: 35,
    effectiveDate: '2099-01-15',
    fundingAccount: CardFundingAccountModel({ fundingAccountIdentifier: 'fa-1' }),
  };
  await dispatch(makePayment({ payload: payment })).unwrap();
  drawScreens(store, { Pay: VisaPaymentModalScreen }, { cardId: 'card-3307' });
  await act(rest);
  screen.getByRole('heading', { name: 'Payment Scheduled' });
  screen.getByText(/January 15, 2099/);
});
