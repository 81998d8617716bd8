/*
 * Tests what the shopper is told after the app was ended during or after a payment. Each test
 * brings a payment, a change or AutoPay into some state, restarts the app and reads the messages
 * of the toasts. The sandbox bank keeps its data over the restart, while the app gets a new store.
 * The tests don't call `resumePayments` themselves; loading the account is the last thing they do
 * before they expect a message.
 */
import { expect, test, vi } from 'vitest';
import { getAccountInfo } from '@/api/account/operations';
import { authenticateUser } from '@/api/auth/authenticateUser';
import { AuthService } from '@/api/session/AuthService';
import { Keychain } from '@/api/session/Keychain';
import { allUnfinished } from '@/api/session/unfinished';
import { LocalStore } from '@/core/config/storageKeys';
import { dispatch } from '@/core/store/store';
import { AppState } from '@/platform/appState';
import { testApp } from '@/testing/app';
import { PAYMENT, SCHEDULED_PAYMENT } from '@/testing/cardPayment';
import { testSandbox } from '@/testing/sandbox';
import { signIn, simulateRestart } from '@/testing/session';
import { shortenWaits } from '@/testing/shortWaits';
import { bank } from '../../../../sandbox/bank/bank';
import { setUpAutoPaySubmit } from '../autoPayOperations';
import { CANCELLATION_IN_DOUBT } from '../changes';
import { AutoPaymentTypes } from '../models';
import {
  cancelPendingPayment,
  changePayment,
  makePayment,
  selectPaymentIsInDoubt,
} from '../operations';

shortenWaits();
const sandbox = testSandbox();

/**
 * Returns the bank's own object, so assigning to its `payment` changes what the bank reports next.
 */
function card() {
  const [held] = bank(sandbox().world)[0]?.cards ?? [];
  if (!held) throw new Error('The sandbox has no card');
  return held;
}

/**
 * Ends the app and signs in again. Troubles are cleared before the sign-in, so that requests after
 * the restart get normal answers. `told` reads the store anew at each call, which lets `waitFor`
 * poll it.
 */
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
    // The path contains the card, so each payment has its own late 504. Such an answer leaves open
    // whether the bank took the payment.
    sandbox().trouble({ path, method: 'POST', status: 504, late: 60_000 });
    // Not awaited, because the app is to end before the outcome is known. The next line waits
    // until the payment is in doubt, which proves that it got that far.
    dispatch(makePayment({ payload: { ...PAYMENT, cardId, amount } }));
    await vi.waitFor(() => expect(selectPaymentIsInDoubt(app.store.getState(), cardId)).toBe(true));
  }
  const { told } = await restart();
  // The two outcomes are looked up independently and can arrive in either order, hence the
  // sorting.
  await vi.waitFor(() =>
    expect(told().sort()).toEqual([
      'Your bill payment of $25.00 is scheduled.',
      'Your bill payment of $35.00 is scheduled.',
    ]),
  );
});

/** Starts the app minutes after a payment was sent. */
async function restartAfterSending() {
  testApp();
  await signIn();
  // Written by hand instead of by sending a payment. The customer's ID is known just after the
  // sign-in. The start lies 600,000 ms, or ten minutes, in the past, well beyond the two minutes
  // in which `payOnce` sends nothing after an unclear outcome.
  const note = {
    task: 'pay card bill',
    customerId: AuthService.customerId,
    startedAt: Date.now() - 600_000,
    details: PAYMENT,
  };
  // Has to be stored before the restart, since the new session finds it there.
  await Keychain.setItem(LocalStore.Unfinished, JSON.stringify([note]));
  return restart();
}

test('tells only once about a payment that an earlier version of the app has sent', async () => {
  const { told } = await restartAfterSending();
  await vi.waitFor(() => expect(told()).toEqual(['Your bill payment of $35.00 is scheduled.']));
  // The note is gone once the shopper was told, so another start has nothing left to repeat.
  expect(allUnfinished('pay card bill')).toEqual([]);
});

test('says which payment could not be confirmed after a restart', async () => {
  // The bank then lists no payment, so the lookup can't confirm the one in the note.
  card().payment = undefined;
  const { told } = await restartAfterSending();
  await vi.waitFor(() =>
    expect(told().join()).toContain('could not confirm your bill payment of $35.00'),
  );
});

/**
 * An amount of 0 is what `autoPayOf` sends too, unless a fixed amount is set. The test below
 * expects that the set-up with this account fails.
 */
const AUTO_PAY = {
  cardId: PAYMENT.cardId,
  paymentType: AutoPaymentTypes.MINIMUM,
  fundingAccountIdentifier: 'unknown',
  amount: 0,
  acceptedTerms: true,
};

// Each row has a name, the expected message and the action whose outcome the shopper misses.
test.each<[string, string, () => Promise<unknown>]>([
  [
    'scheduled, and paid since',
    'Your bill payment of $35.00 was scheduled.',
    async () => {
      await dispatch(makePayment({ payload: PAYMENT }));
      // The bank no longer lists the payment after this, so the message has to come from what the
      // app kept before the restart.
      card().payment = undefined;
    },
  ],
  [
    'refused',
    'Your bill payment of $0.00 wasn’t scheduled.',
    () => dispatch(makePayment({ payload: { ...PAYMENT, amount: 0 } })),
  ],
  [
    'not changed',
    'Your scheduled payment wasn’t changed.',
    () => dispatch(changePayment({ payload: { ...PAYMENT, amount: 0 } })),
  ],
  [
    'canceled',
    'Your scheduled payment was canceled.',
    () => {
      // The test removes the payment before it runs the action, so there has to be a new one to
      // cancel.
      card().payment = SCHEDULED_PAYMENT;
      return dispatch(cancelPendingPayment({ payload: PAYMENT.cardId }));
    },
  ],
  [
    'AutoPay not set up',
    'Your AutoPay settings weren’t changed.',
    () => dispatch(setUpAutoPaySubmit({ payload: AUTO_PAY })),
  ],
])(
  'tells once what became of a payment if the phone ends the app before the shopper sees it: %s',
  async (_, message, send) => {
    testApp();
    await signIn();
    card().payment = undefined;
    // Makes the app count as covered while the outcome arrives, so the shopper can't have seen it.
    // It is undone before the restart, after which the message is to be seen.
    const isCovered = vi.spyOn(AppState, 'isCovered').mockReturnValue(true);
    await send();
    isCovered.mockRestore();
    const { told, rest } = await restart();
    await vi.waitFor(() => expect(told()).toEqual([message]));
    // Loading the account again in the same session must not repeat the message. The second
    // restart below must not bring it back either.
    await dispatch(getAccountInfo());
    await rest();
    expect(told()).toEqual([message]);
    expect((await restart()).told()).toEqual([]);
  },
);

test.each<[string, string, () => Promise<unknown>]>([
  [
    'a payment is checked',
    'Your bill payment of $35.00 wasn’t scheduled.',
    async () => {
      // This check never settles, so the payment is held before it is sent. After the restart the
      // app can therefore say for certain that it wasn't scheduled.
      const check = vi.fn(() => new Promise<undefined>(() => {}));
      dispatch(makePayment({ payload: PAYMENT, check }));
      await vi.waitFor(() => expect(check).toHaveBeenCalled());
    },
  ],
  [
    'a cancellation is sent',
    CANCELLATION_IN_DOUBT,
    () => {
      // The request goes out, but its answer comes too late. The returned promise lets the test
      // wait for the sending without waiting for the cancellation, whose outcome stays in doubt.
      const isSent = sandbox().trouble({ path: '/v5/*/payments', method: 'DELETE', late: 60_000 });
      dispatch(cancelPendingPayment({ payload: PAYMENT.cardId }));
      return isSent;
    },
  ],
])('tells what is known if the phone ends the app while %s', async (_, message, begin) => {
  testApp();
  await signIn();
  card().payment = undefined;
  await begin();
  // The account is also reloaded when the shopper returns. The outcome isn't known then.
  await dispatch(getAccountInfo());
  const { told } = await restart();
  // The exact list also proves that the reload before the restart neither used up the message nor
  // added another.
  await vi.waitFor(() => expect(told()).toEqual([message]));
});
