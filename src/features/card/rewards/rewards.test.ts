/*
 * Sends the reward operations of a store to a sandbox server and checks what the callbacks hear
 * and what the selectors report afterwards. Each test starts with a new guest who signs in, and
 * then sets up trouble for chosen paths to provoke refusals, failures or late answers. The app has
 * to come to rest before the checks, because some effects follow after the dispatched operation
 * itself.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import {
  selectHasDigitalRewardsEnabled,
  selectShowDigitalRewardsSuccessSheet,
} from '@/api/account/selectors';
import { newGuest } from '@/testing/guest';
import { watchLogs } from '@/testing/logs';
import { testSandbox } from '@/testing/sandbox';
import { CUSTOMERS, signIn } from '@/testing/session';
import { shortenWaits } from '@/testing/shortWaits';
import { accounts } from '../../../../sandbox/accounts';
import { getCardAccountRewards, updateCardAccountGiftCardPreference } from './operations';
import {
  selectAccountEarnedRewardsBalance,
  selectCardAccountGiftCardPreferenceIsPending,
  selectHasMissedRewards,
} from './selectors';

shortenWaits();
const PREFERENCES = '/v5/quorvel-cards/rewards/giftcards/preferences';
const ACCOUNT = '/v5/account/update-gift-card-rewards';
const sandbox = testSandbox();
/**
 * Replaced before each test, so no store is carried over from one to the next.
 */
let app: Awaited<ReturnType<typeof newGuest>>;

beforeEach(async () => {
  watchLogs();
  app = await newGuest(sandbox().world);
  await signIn();
  await app.rest();
});

/**
 * The HTTP status that goes with this body is 200, so the refusal can only be recognised from the
 * body. Its reason is what onError receives.
 */
const REFUSED = { status: 'FAILURE', reasonDescription: 'Not for this card.' };
/**
 * A success that still leaves the customer with rewards by mail: the answer counts, not the wish.
 */
const BY_MAIL = { status: 'SUCCESS', currentIssuanceType: 'PHYSICAL' };

test.each([
  ['succeeds', undefined, 'success', true, true],
  ['succeeds without a status', { status: 200, body: { status: null } }, 'success', true, true],
  ['succeeds with an empty object', { status: 200, body: {} }, 'success', true, true],
  ['results in rewards by mail', { status: 200, body: BY_MAIL }, 'success', false, false],
  ['is refused', { status: 200, body: REFUSED }, 'Not for this card.', false, false],
  ['fails once', { status: 500 }, 'success', true, true],
  ['fails', { status: 500, times: 4 }, undefined, false, false],
  ['gets no response', { empty: true }, 'nothing', false, false],
  ['only reaches the bank', { path: ACCOUNT, status: 500 }, 'nothing', false, false],
])(
  'handles a request for digital rewards that %s',
  async (_, trouble, heard, isDigital, isTold) => {
    const { dispatch, getState } = app.store;
    // Starts from rewards by mail, so that a digital setting at the end must come from the second
    // request. This happens before the trouble is set up, which would otherwise hit this request.
    await dispatch(updateCardAccountGiftCardPreference({ payload: { issuanceType: 'PHYSICAL' } }));
    // The spread comes last, so a row with its own path replaces the default one.
    if (trouble) sandbox().trouble({ path: PREFERENCES, ...trouble });
    const hear = vi.fn();
    const payload = { issuanceType: 'ELECTRONIC', showSuccess: true } as const;
    await dispatch(
      updateCardAccountGiftCardPreference({
        payload,
        onSuccess: () => hear('success'),
        onError: hear,
      }),
    );
    await app.rest();
    // One call with the heard text is expected, or no call at all for 'nothing'. An undefined
    // value stands for one call without arguments, which is how onError reports a failure that has
    // no reason.
    expect(hear.mock.calls).toEqual(heard === 'nothing' ? [] : heard ? [[heard]] : [[]]);
    expect(selectHasDigitalRewardsEnabled(getState())).toBe(isDigital);
    expect(selectShowDigitalRewardsSuccessSheet(getState())).toBe(isTold);
    const { isPendingDigital } = selectCardAccountGiftCardPreferenceIsPending(getState());
    // The pending state has to end after failures too, not only after a success.
    expect(isPendingDigital).toBe(false);
  },
);

test('keeps the points of other cards and those already loaded when loading fails', async () => {
  const { dispatch, getState } = app.store;
  await dispatch(getCardAccountRewards('card-8852'));
  // The wildcard matches the rewards of both cards, the one loaded above and the one that is still
  // unknown.
  sandbox().trouble({ path: '/v5/quorvel-cards/*/rewards', status: 500, times: 2 });
  await dispatch(getCardAccountRewards('card-8852'));
  await dispatch(getCardAccountRewards('card-3307'));
  await dispatch(updateCardAccountGiftCardPreference({ payload: { issuanceType: 'PHYSICAL' } }));
  expect(selectAccountEarnedRewardsBalance(getState(), 'card-8852')).toBe(5260);
  // Missed rewards are reported only if there are no older values to show, which is why the two
  // cards differ.
  expect(selectHasMissedRewards(getState(), 'card-8852')).toBe(false);
  expect(selectHasMissedRewards(getState(), 'card-3307')).toBe(true);
});

test('doesn’t change the next customer’s rewards when the response is late', async () => {
  const NEXT = 'nora.newell';
  sandbox().trouble({ path: PREFERENCES, overtaken: true });
  const onSuccess = vi.fn();
  const payload = { issuanceType: 'ELECTRONIC' } as const;
  // Not awaited yet, so the next customer signs in while the answer is outstanding.
  const wish = app.store.dispatch(updateCardAccountGiftCardPreference({ payload, onSuccess }));
  await signIn(CUSTOMERS.new);
  sandbox().clearTrouble();
  await wish;
  await app.rest();
  // Looks at the record in the sandbox, since a change for the wrong customer could be stored
  // there without showing in the app.
  expect(accounts(sandbox().world).get(NEXT)?.record.eGiftCardRewardsEnabled).toBeFalsy();
  expect(onSuccess).not.toHaveBeenCalled();
});
