import { act, screen } from '@testing-library/react';
import { useEffect, useState } from 'react';
import { expect, test } from 'vitest';
import { dispatch } from '@/core/store/store';
import { testApp } from '@/testing/app';
import { testSandbox } from '@/testing/sandbox';
import { drawScreens, navigation } from '@/testing/screens';
import { signIn } from '@/testing/session';
import { KeptPage } from '@/ui/screens/KeptPage';
import { CardFundingAccountModel } from '../models';
import { makePayment } from '../operations';
import { VisaPaymentModalScreen } from './VisaPaymentModalScreen';

const sandbox = testSandbox();
const PAYMENT = {
  cardId: 'card-3307',
  amount: 35,
  effectiveDate: '2099-01-15',
  fundingAccount: CardFundingAccountModel({ fundingAccountIdentifier: 'fa-1' }),
};

test('says that the payment is scheduled when the page is opened again', async () => {
  const { store, rest } = testApp();
  await signIn();
  await dispatch(makePayment({ payload: PAYMENT })).unwrap();
  drawScreens(store, { Pay: VisaPaymentModalScreen }, { cardId: 'card-3307' });
  await act(rest);
  screen.getByRole('heading', { name: 'Payment Scheduled' });
  screen.getByText(/January 15, 2099/);
});

let setIsLocked = (_: boolean) => {};

function LockablePage() {
  const [isLocked, setState] = useState(false);
  useEffect(() => {
    setIsLocked = setState;
  }, []);
  return (
    <KeptPage isHidden={isLocked}>
      <VisaPaymentModalScreen />
    </KeptPage>
  );
}

test('still shows that a payment failed after the wallet was locked meanwhile', async () => {
  const { store, rest } = testApp();
  await signIn();
  drawScreens(store, { Pay: LockablePage }, { cardId: 'card-3307' });
  await act(rest);
  act(() => setIsLocked(true));
  sandbox().trouble({ path: '/v5/*/payments', method: 'POST', status: 400 });
  await act(async () => {
    await dispatch(makePayment({ payload: { ...PAYMENT, amount: 36 } }));
  });
  act(() => setIsLocked(false));
  await act(rest);
  screen.getByText(/Something went wrong/);
});

test('the back key leaves a payment that was hidden when the wallet locked', async () => {
  const { store, rest } = testApp();
  await signIn();
  drawScreens(store, { Wallet: () => null, Pay: LockablePage });
  act(() => navigation.navigate('Pay', { cardId: 'card-3307' }));
  await act(rest);
  act(() => setIsLocked(true));
  act(() => navigation.goBack());
  expect(navigation.getCurrentRoute()?.name).toBe('Wallet');
});
