/*
 * Checks that the bank, the account and the app agree about the link when something goes wrong
 * during unlinking. The tests dispatch the operation against a sandbox, where `trouble` makes
 * chosen requests fail, and then compare the sandbox's records with the store. Each test starts
 * with a linked card, and `restart` replaces `app`, so the helpers read it anew on each call.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { getAccountInfo } from '@/api/account/operations';
import { selectHasLinkedAccount } from '@/api/account/selectors';
import { authenticateUser } from '@/api/auth/authenticateUser';
import { selectToast } from '@/core/messages/toasts';
import { dispatch } from '@/core/store/store';
import { testApp } from '@/testing/app';
import { makeLate } from '@/testing/late';
import { testSandbox } from '@/testing/sandbox';
import { signIn, simulateRestart } from '@/testing/session';
import { shortenWaits } from '@/testing/shortWaits';
import { accounts } from '../../../../../sandbox/accounts';
import { bank } from '../../../../../sandbox/bank/bank';
import { selectCardIds } from '../../accounts/selectors';
import { unlinkCustomerWithCardAccount } from './operations';

shortenWaits();
const sandbox = testSandbox();
const CASEY = 'casey.cardwell';
const UNLINK = '/v5/quorvel-cards/customer/unlink';
const FLAG = '/v5/account/update-reze';
const CARDS = '/v5/quorvel-cards';
let app: ReturnType<typeof testApp>;

const account = () => accounts(sandbox().world).get(CASEY)?.record;
/**
 * Changes the sandbox's first card directly, without a request from the app. With `undefined` the
 * card belongs to nobody.
 */
const linkAtBank = (linkedTo?: string) =>
  Object.assign(bank(sandbox().world)[0] ?? {}, { linkedTo });
const isLinkedAtBank = () => bank(sandbox().world).some(({ linkedTo }) => linkedTo === CASEY);
const message = () => selectToast(app.store.getState())?.message;
const isLinkedInApp = () => selectHasLinkedAccount(app.store.getState());

/** Casey has a linked card and is signed in. */
beforeEach(async () => {
  linkAtBank(CASEY);
  Object.assign(account() ?? {}, { hasLinkedAccount: true, eGiftCardRewardsEnabled: true });
  app = testApp();
  await signIn();
  await app.rest();
});

/** Simulates closing and reopening the app. */
async function restart() {
  await simulateRestart();
  app = testApp();
  await authenticateUser();
  await dispatch(getAccountInfo());
  await app.rest();
}

// Each row disturbs a different request of the same unlinking: the rewards setting, the bank's
// unlinking and the account's update. The outcome has to be the same.
test.each([
  ['the rewards can’t be changed', { path: '/v5/quorvel-cards/rewards/*', status: 500 }],
  ['the bank’s response is lost', { path: UNLINK, drop: 'answer' as const }],
  ['the last step fails once', { path: FLAG, status: 500 }],
])('unlinks the card when %s', async (_, trouble) => {
  sandbox().trouble(trouble);
  await dispatch(unlinkCustomerWithCardAccount({})).unwrap();
  await app.rest();
  expect(isLinkedAtBank()).toBe(false);
  expect(account()).toMatchObject({ hasLinkedAccount: false, eGiftCardRewardsEnabled: false });
  expect(isLinkedInApp()).toBe(false);
  expect(selectCardIds(app.store.getState())).toEqual([]);
});

test('says that the result is unknown when the bank’s responses contain no list of cards', async () => {
  sandbox().trouble({ path: UNLINK, status: 500 });
  // An empty body is no proof that the customer has no cards, so the app mustn't take the card for
  // unlinked. The high `times` keeps the list unusable for repeated requests too.
  sandbox().trouble({ path: CARDS, status: 200, body: {}, times: 99 });
  dispatch(unlinkCustomerWithCardAccount({}));
  await vi.waitFor(() => expect(message()).toContain('could not confirm'));
  expect(isLinkedAtBank() && isLinkedInApp()).toBe(true);
  // Another attempt finds out that the card is still linked, and unlinks it.
  sandbox().clearTrouble();
  await dispatch(unlinkCustomerWithCardAccount({})).unwrap();
  expect(isLinkedAtBank()).toBe(false);
});

// The account still says that the card is linked, as set in `beforeEach`. Unlinking has to correct
// it even though the bank has nothing left to unlink.
test('unlinks a card that the bank no longer knows', async () => {
  linkAtBank(undefined);
  await dispatch(unlinkCustomerWithCardAccount({})).unwrap();
  expect(account()?.hasLinkedAccount).toBe(false);
});

test('tells once that the card was unlinked, even if the account loads while the bank is slow', async () => {
  makeLate(sandbox(), UNLINK);
  const onSuccess = vi.fn();
  dispatch(unlinkCustomerWithCardAccount({ payload: null, onSuccess }));
  await vi.waitFor(() => expect(message()).toContain('could not confirm'));
  linkAtBank(undefined);
  // Loads the account while the first attempt is still in doubt. This mustn't lead to a second
  // report of the same change.
  await dispatch(getAccountInfo());
  await app.rest();
  expect(onSuccess).toHaveBeenCalledOnce();
  // The mock adds no toast, so an empty message means two things: the doubt has been withdrawn,
  // and `finishLinking` hasn't added its own message.
  expect(message()).toBeUndefined();
});

test('doesn’t switch off the next customer’s digital rewards when the bank responds late', async () => {
  const next = accounts(sandbox().world).get('gwen.gifford')?.record;
  // Switched on first, because otherwise the last expectation couldn't show that the late response
  // left the setting alone.
  Object.assign(next ?? {}, { eGiftCardRewardsEnabled: true });
  const hasArrived = sandbox().trouble({ path: UNLINK, overtaken: true });
  dispatch(unlinkCustomerWithCardAccount({}));
  // The other customer signs in only after this, so the unlinking is already under way when the
  // session changes.
  await hasArrived;
  await signIn('gwen.gifford@quorvel.example');
  sandbox().clearTrouble();
  await app.rest();
  expect(next?.eGiftCardRewardsEnabled).toBe(true);
});

test.each([
  ['the account can’t be changed', { path: FLAG, status: 500, times: 99 }],
  ['the bank’s result is unknown', { path: UNLINK, drop: 'answer' as const }],
])('finishes unlinking after a restart when %s', async (_, trouble) => {
  sandbox().trouble(trouble);
  sandbox().trouble({ path: CARDS, status: 500, times: 99 });
  dispatch(unlinkCustomerWithCardAccount({}));
  // The restart has to wait for this. Before the bank has unlinked the card, there would be
  // nothing to finish.
  await vi.waitFor(() => expect(isLinkedAtBank()).toBe(false));
  // Ends the first visit while the trouble still lasts. If the trouble were cleared earlier, the
  // running attempt could finish by itself, and the test would say nothing about restarts.
  await simulateRestart();
  sandbox().clearTrouble();
  await restart();
  expect(account()?.hasLinkedAccount).toBe(false);
  expect(isLinkedInApp()).toBe(false);
  // This text comes from `finishLinking`, which shows it only after `removeFromAccount` has
  // succeeded.
  expect(message()).toContain('no longer linked');
});

test('keeps the card linked after a restart when the bank never unlinked it', async () => {
  sandbox().trouble({ path: UNLINK, drop: 'request' });
  await expect(dispatch(unlinkCustomerWithCardAccount({})).unwrap()).rejects.toBeDefined();
  // The note says 'unlink card' but the bank still has the link, so `finishLinking` compares true
  // with false and gives the note up.
  await restart();
  // The unfinished attempt was given up, so an empty list doesn't unlink the card now.
  linkAtBank(undefined);
  // With no note left, `resumeLinking` has nothing to dispatch, and the account keeps its link
  // although the bank's is gone.
  await restart();
  expect(account()?.hasLinkedAccount).toBe(true);
});
