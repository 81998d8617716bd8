/*
 * Checks what the app tells the shopper after a restart about changes whose outcome couldn't be
 * shown before the app was closed. The tests dispatch the real operations against the sandbox
 * bank, interrupt them at a chosen moment, simulate a restart and then read the toasts. CHANGES
 * describes what is sent and which text is expected, MOMENTS how far it gets, and the main test
 * combines the two. The current app is a shared variable that each restart replaces.
 */
import { afterEach, beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { getAccountInfo } from '@/api/account/operations';
import { authenticateUser } from '@/api/auth/authenticateUser';
import { forgetUnfinished } from '@/api/session/unfinished';
import { dispatch } from '@/core/store/store';
import { AppState } from '@/platform/appState';
import { testApp } from '@/testing/app';
import { PAYMENT, SCHEDULED_PAYMENT } from '@/testing/cardPayment';
import { testSandbox } from '@/testing/sandbox';
import { type Restart, signIn, simulateRestart, storedItems } from '@/testing/session';
import { shortenWaits } from '@/testing/shortWaits';
import { bank } from '../../../sandbox/bank/bank';
import { type Check, errorWith, NOT_SENT } from './asSeen';
import { cancelAutoPaySubmit } from './autoPayOperations';
import {
  cancelPendingPayment,
  changePayment,
  makePayment,
  selectPaymentIsInDoubt,
} from './operations';

shortenWaits();
const sandbox = testSandbox();
/**
 * Assigned anew before each test and by restart, so helpers must read it when they are called and
 * not keep a copy.
 */
let app: ReturnType<typeof testApp>;
const CARD = PAYMENT.cardId;

/**
 * Looks the card up on each call, so that a test sees the bank's present state. Tests also set its
 * payment and AutoPay through it. The error makes a sandbox without cards fail with a clear
 * reason.
 */
function card() {
  const [held] = bank(sandbox().world)[0]?.cards ?? [];
  if (!held) throw new Error('The sandbox has no card');
  return held;
}

beforeEach(async () => {
  // Only the date is faked. Timers stay real, because waitFor and the app's own waits would
  // otherwise stand still.
  vi.useFakeTimers({ toFake: ['Date'] });
  app = testApp();
  await signIn();
  // Done last in the setup, so that a change left unfinished earlier can't produce a toast in the
  // next test.
  await forgetUnfinished();
});

afterEach(() => {
  vi.useRealTimers();
});

/** Starts the app with what the phone had stored. */
async function restart(stored?: Restart['stored']) {
  await simulateRestart({ stored });
  // Without a new app, the toasts from before the restart would still be read. Signing in and
  // loading the account follow, as at a real start.
  app = testApp();
  await authenticateUser();
  await dispatch(getAccountInfo());
}

const told = () => app.store.getState().toasts.toasts.map(({ message }) => message);

test('tells after a restart what became of the payments of two cards', async () => {
  for (const [cardId, amount] of [
    ['card-3307', 35],
    ['card-8852', 25],
  ] as const) {
    const path = `/v5/quorvel-cards/${cardId}/payments`;
    sandbox().trouble({ path, method: 'POST', status: 504, late: 60_000 });
    dispatch(makePayment({ payload: { ...PAYMENT, cardId, amount } }));
    // Each payment must be in doubt before the next step, or the storage that is copied below
    // might not mention it.
    await vi.waitFor(() => expect(selectPaymentIsInDoubt(app.store.getState(), cardId)).toBe(true));
  }
  // Copied while both payments are still in doubt and before the trouble ends. The restart then
  // begins from exactly this content, whatever the old app stores later.
  const stored = await storedItems();
  sandbox().clearTrouble();
  await restart(stored);
  // Sorted because the order of the two messages doesn't matter. As text, $25.00 comes before
  // $35.00.
  await vi.waitFor(() =>
    expect(told().sort()).toEqual([
      'Your bill payment of $25.00 is scheduled for January 15.',
      'Your bill payment of $35.00 is scheduled for January 15.',
    ]),
  );
});

const UNTOLD = 'The app was closed before it could tell you what became of your';
const SCHEDULED = 'Your bill payment of $35.00 is scheduled for January 15.';

interface Change {
  /**
   * Takes the optional check from outside, so that a moment can hold the change back before it is
   * sent.
   */
  send: (request: { check?: Check }) => Promise<unknown>;
  method: string;
  /** What the next start says if it can't read the outcome, or if the bank has made the change. */
  untold: string;
  /**
   * Left out for a cancellation and for AutoPay. For these, the text in untold is expected even if
   * the bank has made the change.
   */
  made?: string;
}

const CHANGES: Record<string, Change> = {
  'a payment': {
    send: (request) => dispatch(makePayment({ ...request, payload: PAYMENT })),
    method: 'POST',
    untold: `${UNTOLD} bill payment of $35.00. Please check your scheduled payments and transactions.`,
    made: SCHEDULED,
  },
  'a change of a payment': {
    send: (request) => dispatch(changePayment({ ...request, payload: PAYMENT })),
    method: 'PUT',
    untold: `${UNTOLD} bill payment of $35.00. Please check your scheduled payments and transactions.`,
    made: SCHEDULED,
  },
  'a cancellation': {
    send: (request) => dispatch(cancelPendingPayment({ ...request, payload: CARD })),
    method: 'DELETE',
    untold: `${UNTOLD} bill payment. Please check your scheduled payments and transactions.`,
  },
  'a change of AutoPay': {
    send: (request) => dispatch(cancelAutoPaySubmit({ ...request, payload: CARD })),
    method: 'DELETE',
    untold: `${UNTOLD} change of AutoPay. Please check your AutoPay settings.`,
  },
};

/**
 * In milliseconds: 2 × 24 × 60 × 60 × 1000.
 */
const TWO_DAYS = 172_800_000;

/**
 * The sending isn't awaited, only the mark in the store. The search covers all stored reads as
 * text, so it works for every kind of change without knowing its key.
 */
async function startInDoubt(send: () => unknown) {
  send();
  await vi.waitFor(() =>
    expect(JSON.stringify(app.store.getState().reads)).toContain('"isInDoubt":true'),
  );
}

/** Sends a change until the moment at which the phone ends the app. Returns whether the bank has made it. */
const MOMENTS: Record<string, (change: Change) => Promise<boolean>> = {
  async 'during the check'({ send }) {
    // Stays unanswered for the whole test, so the change never gets past its check. It is settled
    // when the test finishes, so that no promise is left open.
    const check = vi.fn(
      () => new Promise<typeof NOT_SENT>((end) => onTestFinished(() => end(NOT_SENT))),
    );
    send({ check });
    await vi.waitFor(() => expect(check).toHaveBeenCalled());
    return false;
  },
  async 'during the request'({ send, method }) {
    const path = '/v5/quorvel-cards/*';
    // Must be taken before sending, as the bank's change is recognized only by a difference from
    // this copy.
    const before = JSON.stringify(card());
    sandbox().trouble({ path, method, overtaken: true });
    send({});
    // Waits for the bank's side and not for the response, which the app hasn't necessarily handled
    // at this point.
    await vi.waitFor(() => expect(JSON.stringify(card())).not.toBe(before));
    return true;
  },
  async 'after the response, behind another app'({ send }) {
    // Makes the app believe that another app covers it while the response arrives. The sending is
    // awaited, so the response is handled before the real method returns.
    const isCovered = vi.spyOn(AppState, 'isCovered').mockReturnValue(true);
    await send({});
    isCovered.mockRestore();
    return true;
  },
  async 'during a second attempt'(change) {
    const path = '/v5/quorvel-cards/*';
    sandbox().trouble({ path, method: change.method, status: 504 });
    await startInDoubt(() => change.send({}));
    // The first attempt is in doubt by now, and the second stops at its check. The result is
    // therefore false, and the careful text is expected.
    return MOMENTS['during the check']?.(change) ?? false;
  },
};

// Pairs each change with each moment: 4 × 4 = 16 cases. The first two values serve only as the
// test's name.
test.each(
  Object.entries(CHANGES).flatMap(([change, details]) =>
    Object.entries(MOMENTS).map(([moment, run]) => [change, moment, details, run] as const),
  ),
)('%s: says only what is certain if the phone ends the app %s', async (_, __, change, run) => {
  // A new payment starts from a card without one, while the other changes need something to act
  // on.
  const hasPayment = change.method !== 'POST';
  // The amount must differ from the $35.00 that is sent. If it were the same, changing the payment
  // might leave the card as it was, and the wait for a difference would not end.
  card().payment = hasPayment ? { ...SCHEDULED_PAYMENT, amount: 50 } : undefined;
  card().autoPay = { ...card().autoPay, status: 'ENROLLED' };
  const isMade = await run(change);
  vi.setSystemTime(Date.now() + TWO_DAYS);
  await restart();
  // The text in made applies only if the bank has made the change and such a text exists. A
  // payment stopped during the request gives the scheduled message, and a cancellation at the same
  // moment still gives its untold text.
  await vi.waitFor(() => expect(told()).toEqual([(isMade && change.made) || change.untold]));
  // Once is enough.
  await dispatch(getAccountInfo());
  await app.rest();
  expect(told()).toHaveLength(1);
  // The list is read from a new app, so it is empty only if the outcome isn't told again at a
  // later start.
  await restart();
  expect(told()).toEqual([]);
});

test('tells nothing at the next start if the shopper has seen the outcome of a second attempt', async () => {
  card().payment = { ...SCHEDULED_PAYMENT, amount: 50 };
  sandbox().trouble({ path: '/v5/quorvel-cards/*', method: 'PUT', status: 504 });
  const sent = { payload: PAYMENT };
  await startInDoubt(() => dispatch(changePayment(sent)));
  // Unwrapping makes the test fail if the second attempt does, since the shopper must really have
  // seen a success.
  await dispatch(changePayment(sent)).unwrap();
  await restart();
  expect(told()).toEqual([]);
});

// The second value names the change in CHANGES that is left in doubt, the third sends something
// after it. Only the last row unwraps its result, because the others are meant not to be sent and
// their failure must not end the test.
test.each<[string, string, () => Promise<unknown>]>([
  [
    'a payment that is in doubt if a second attempt wasn’t sent',
    'a payment',
    () => dispatch(makePayment({ payload: PAYMENT, check: async () => errorWith('Not sent') })),
  ],
  [
    'a change of a payment that is in doubt if another change wasn’t sent because of it',
    'a change of a payment',
    () => dispatch(changePayment({ payload: { ...PAYMENT, amount: 20 } })),
  ],
  [
    'a change of a payment that is in doubt if a new payment wasn’t sent because of it',
    'a change of a payment',
    () => dispatch(makePayment({ payload: { ...PAYMENT, amount: 20 } })),
  ],
  [
    'a change of AutoPay that is in doubt if another card’s was made',
    'a change of AutoPay',
    () => dispatch(cancelAutoPaySubmit({ payload: 'card-8852' })).unwrap(),
  ],
])('still mentions %s', async (_, name, sendNext) => {
  const change = CHANGES[name];
  if (!change) throw new Error(`No change is called "${name}"`);
  card().payment = undefined;
  card().autoPay = { ...card().autoPay, status: 'ENROLLED' };
  // Limited to this card, so the AutoPay request for card-8852 in the last row can succeed.
  sandbox().trouble({ path: `/v5/quorvel-cards/${CARD}/*`, method: change.method, status: 504 });
  await startInDoubt(() => change.send({}));
  // Awaited, so that whatever the next attempt does to the stored record has happened before the
  // restart.
  await sendNext();
  await restart();
  // The text must still be about the first change: $35.00 for a payment, not the $20 of the later
  // attempt.
  await vi.waitFor(() => expect(told()).toEqual([change.untold]));
});
