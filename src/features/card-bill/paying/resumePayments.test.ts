import { expect, test, vi } from 'vitest';
import { getAccountInfo } from '@/api/account/operations';
import { authenticateUser } from '@/api/auth/authenticateUser';
import { AuthService } from '@/api/session/AuthService';
import { Keychain } from '@/api/session/Keychain';
import { allUnfinished } from '@/api/session/unfinished';
import { LocalStore } from '@/core/config/storageKeys';
import { dispatch } from '@/core/store/store';
import { testApp } from '@/testing/app';
import { PAYMENT } from '@/testing/cardPayment';
import { testSandbox } from '@/testing/sandbox';
import { signIn, simulateRestart } from '@/testing/session';
import { shortenWaits } from '@/testing/shortWaits';
import { makePayment, selectPaymentIsInDoubt } from '../operations';

shortenWaits();
const sandbox = testSandbox();

async function restart() {
  await simulateRestart();
  const app = testApp();
  sandbox().clearTrouble();
  await authenticateUser();
  await dispatch(getAccountInfo());
  return { ...app, told: () => app.store.getState().toasts.toasts.map(({ message }) => message) };
}

test('tells after a restart what became of the payments of two cards', async () => {
  const app = testApp();
  await signIn();
  for (const [cardId, amount] of [
    ['card-3307', 35],
    ['card-8852', 25],
  ] as const) {
    const path = `/v5/quorvel-cards/${cardId}/payments`;
    sandbox().trouble({ path, method: 'POST', status: 504, late: 60_000 });
    dispatch(makePayment({ payload: { ...PAYMENT, cardId, amount } }));
    await vi.waitFor(() => expect(selectPaymentIsInDoubt(app.store.getState(), cardId)).toBe(true));
  }
  const { told } = await restart();
  await vi.waitFor(() =>
    expect(told().sort()).toEqual([
      'Your payment of $25.00 is scheduled.',
      'Your payment of $35.00 is scheduled.',
    ]),
  );
});

test('tells only once about a payment that an earlier version of the app has sent', async () => {
  testApp();
  await signIn();
  const note = {
    task: 'pay card bill',
    customerId: AuthService.customerId,
    startedAt: Date.now(),
    details: PAYMENT,
  };
  await Keychain.setItem(LocalStore.Unfinished, JSON.stringify([note]));
  const { told } = await restart();
  await vi.waitFor(() => expect(told()).toEqual(['Your payment of $35.00 is scheduled.']));
  expect(allUnfinished('pay card bill')).toEqual([]);
});
