import { expect, test, vi } from 'vitest';
import { getAccountInfo } from '@/api/account/operations';
import { authenticateUser } from '@/api/auth/authenticateUser';
import { AuthService } from '@/api/session/AuthService';
import { restoreUnfinished } from '@/api/session/unfinished';
import { dispatch } from '@/core/store/store';
import { testApp } from '@/testing/app';
import { testSandbox } from '@/testing/sandbox';
import { signIn, simulateRestart } from '@/testing/session';
import { shortenWaits } from '@/testing/shortWaits';
import { CardFundingAccountModel } from '../models';
import { makePayment, selectPaymentIsInDoubt } from '../operations';

shortenWaits();
const sandbox = testSandbox();

const paymentFor = (cardId: string, amount: number) => ({
  cardId,
  amount,
  effectiveDate: '2099-01-15',
  fundingAccount: CardFundingAccountModel({ fundingAccountIdentifier: 'fa-1' }),
});

test('tells after a restart what became of the payments of two cards', async () => {
  let app = testApp();
  await signIn();
  for (const [cardId, amount] of [
    ['card-3307', 35],
    ['card-8852', 25],
  ] as const) {
    const path = `/v5/quorvel-cards/${cardId}/payments`;
    sandbox().trouble({ path, method: 'POST', status: 504, late: 60_000 });
    dispatch(makePayment({ payload: paymentFor(cardId, amount) }));
    await vi.waitFor(() => expect(selectPaymentIsInDoubt(app.store.getState(), cardId)).toBe(true));
  }
  await simulateRestart(async () => {
    await AuthService.init();
    await restoreUnfinished();
  });
  app = testApp();
  sandbox().clearTrouble();
  await authenticateUser();
  await dispatch(getAccountInfo());
  await vi.waitFor(() => {
    const told = app.store.getState().toasts.toasts.map(({ message }) => message);
    expect(told.sort()).toEqual([
      'Your payment of $25.00 is scheduled.',
      'Your payment of $35.00 is scheduled.',
    ]);
  });
});
