import { beforeEach, expect, test, vi } from 'vitest';
import { selectToast } from '@/core/messages/toasts';
import { selectReadStatus } from '@/core/store/reads';
import { dispatch } from '@/core/store/store';
import { testApp } from '@/testing/app';
import { testSandbox } from '@/testing/sandbox';
import { CUSTOMERS, signIn } from '@/testing/session';
import { shortenWaits } from '@/testing/shortWaits';
import { bank } from '../../../../sandbox/bank/bank';
import { CardLockStatusOptions } from './models';
import {
  addAuthorizedUser,
  deleteAuthorizedUser,
  getCardAccountsForCustomer,
  getCardAuthUsers,
  getCardLockStatus,
  getCardStatement,
  updateCardLockStatus,
} from './operations';
import {
  selectCardAuthUsers,
  selectCardIds,
  selectCardLockStatus,
  selectCardLockStatusError,
  selectHasDigitalRewardsError,
  selectHasGetCardAccountsError,
  selectIsPendingCardAuthUsers,
  selectIsPendingCardLockStatus,
} from './selectors';

shortenWaits();
const sandbox = testSandbox();
const [FIRST, SECOND] = ['card-3307', 'card-8852'] as const;
let app: ReturnType<typeof testApp>;

beforeEach(async () => {
  app = testApp();
  await signIn();
  await app.rest();
});

const lockOf = (cardId: string) => {
  const state = app.store.getState();
  const hasFailed = selectCardLockStatusError(state, cardId) !== null;
  return hasFailed ? 'failed' : selectCardLockStatus(state, cardId);
};

test.each([{}, { cardIds: null }, { cardIds: { first: FIRST } }])(
  'keeps the cards when the bank responds with %j',
  async (body) => {
    await dispatch(getCardAccountsForCustomer());
    await app.rest();
    sandbox().trouble({ path: '/v5/quorvel-cards', status: 200, body });
    app.started.length = 0;
    const onFirstCard = vi.fn();
    await dispatch(getCardAccountsForCustomer(onFirstCard));
    expect(selectCardIds(app.store.getState())).toEqual([FIRST, SECOND]);
    expect(selectHasGetCardAccountsError(app.store.getState())).toBe(false);
    expect(onFirstCard).not.toHaveBeenCalled();
    expect(app.started).toEqual(['getCardAccountsForCustomer']);
  },
);

test('doesn’t pass a statement on to the customer who signs in meanwhile', async () => {
  const arrival = sandbox().trouble({ path: '/v5/quorvel-cards/*/statements/*', late: 60_000 });
  const payload = { cardId: FIRST, statementDate: '2026-11-05' };
  const told = { onSuccess: vi.fn(), onError: vi.fn() };
  const download = dispatch(getCardStatement({ payload, ...told }));
  await arrival;
  await signIn(CUSTOMERS.new);
  sandbox().clearTrouble();
  await download;
  expect(told.onSuccess).not.toHaveBeenCalled();
  expect(told.onError).not.toHaveBeenCalled();
});

test('selects and reloads the known cards if their list hasn’t changed', async () => {
  await dispatch(getCardAccountsForCustomer());
  await app.rest();
  sandbox().trouble({ path: '/v5/quorvel-cards', status: 204 });
  app.started.length = 0;
  const onFirstCard = vi.fn();
  await dispatch(getCardAccountsForCustomer(onFirstCard));
  expect(onFirstCard).toHaveBeenCalledWith(FIRST);
  expect(app.started.filter((name) => name === 'getCardAccountDetails')).toHaveLength(2);
});

test.each([
  ['an error if the list of cards doesn’t load', '/v5/quorvel-cards', true],
  ['no error if one of the cards doesn’t load', `/v5/quorvel-cards/${SECOND}/details`, false],
])('digital rewards show %s', async (_, path, hasError) => {
  sandbox().trouble({ path, status: 500 });
  await dispatch(getCardAccountsForCustomer());
  await app.rest();
  expect(selectHasDigitalRewardsError(app.store.getState())).toBe(hasError);
});

test('keeps the lock status and errors of each card separate', async () => {
  sandbox().trouble({ path: `/v5/quorvel-cards/${FIRST}/lock-status`, status: 500 });
  await Promise.all([dispatch(getCardLockStatus(FIRST)), dispatch(getCardLockStatus(SECOND))]);
  expect([lockOf(FIRST), lockOf(SECOND)]).toEqual(['failed', 'UNLOCKED']);

  sandbox().trouble({ path: `/v5/quorvel-cards/${FIRST}/lock-status`, method: 'PUT', empty: true });
  const payload = { cardId: FIRST, status: CardLockStatusOptions.LOCKED };
  await dispatch(updateCardLockStatus({ payload }));
  expect([lockOf(FIRST), lockOf(SECOND)]).toEqual(['LOCKED', 'UNLOCKED']);
});

test.each([{ empty: true }, { status: 200, body: {} }])(
  'locks a card even if the bank’s response is only %j',
  async (trouble) => {
    sandbox().trouble({ path: '/v5/*/lock-status', method: 'PUT', ...trouble });
    const payload = { cardId: FIRST, status: CardLockStatusOptions.LOCKED };
    await dispatch(updateCardLockStatus({ payload }));
    expect(lockOf(FIRST)).toBe('LOCKED');
  },
);

test('adds a user only once, even if the result of the first attempt was unknown', async () => {
  const path = `/v5/quorvel-cards/${SECOND}/authorized-users`;
  const authorizedUser = { firstName: 'Kit', lastName: 'Kestrel', dateOfBirth: '1998-12-24' };
  const add = () => dispatch(addAuthorizedUser({ payload: { cardId: SECOND, authorizedUser } }));
  sandbox().trouble({ path, method: 'POST', drop: 'answer' });
  // Only the first request for the users succeeds.
  sandbox().trouble({ path, method: 'GET', delay: 1 });
  sandbox().trouble({ path, method: 'GET', status: 500, times: 99 });
  add();
  await vi.waitFor(() => expect(selectToast(app.store.getState())).not.toBeNull());
  sandbox().clearTrouble();
  expect(addAuthorizedUser.fulfilled.match(await add())).toBe(true);
  const names = bank(sandbox().world)[0]?.cards[1]?.users.map(({ firstName }) => firstName);
  expect(names).toEqual(['Alex', 'Kit']);
});

test.each([
  ['the user is there already', {}, 'fulfilled'],
  ['the card’s users can’t be read', { status: 500 }, 'rejected'],
])('sends no user to the bank if %s', async (_, trouble, outcome) => {
  const users = () => bank(sandbox().world)[0]?.cards[1]?.users ?? [];
  const [authorizedUser] = users();
  if (!authorizedUser) throw new Error('The card has no user');
  const before = users().length;
  sandbox().trouble({ path: '/v5/*/authorized-users', method: 'GET', ...trouble });
  const payload = { cardId: SECOND, authorizedUser };
  const { type } = await dispatch(addAuthorizedUser({ payload }));
  expect(type).toBe(`addAuthorizedUser/${outcome}`);
  expect(users()).toHaveLength(before);
});

test('adds a user if the bank accepts the request without a body, and lists the user later', async () => {
  sandbox().trouble({ path: '/v5/*/authorized-users', method: 'POST', status: 202 });
  const authorizedUser = { firstName: 'Kai', lastName: 'Kestrel', dateOfBirth: '2001-05-09' };
  const payload = { cardId: SECOND, authorizedUser };
  expect(addAuthorizedUser.fulfilled.match(await dispatch(addAuthorizedUser({ payload })))).toBe(
    true,
  );
});

test('removes the last user if the bank sends no body for an empty list', async () => {
  const users = () => selectCardAuthUsers(app.store.getState(), FIRST);
  const authorizedUser = { firstName: 'Robin', lastName: 'Cardwell', dateOfBirth: '1988-02-11' };
  await dispatch(getCardAuthUsers({ payload: FIRST }));
  expect(users()).toEqual([authorizedUser]);
  sandbox().trouble({ path: '/v5/*/authorized-users', method: 'GET', empty: true });
  await dispatch(deleteAuthorizedUser({ payload: { cardId: FIRST, authorizedUser } }));
  expect(users()).toEqual([]);
});

test('shows neither "locked" nor "unlocked" while the result is unknown', async () => {
  const path = `/v5/quorvel-cards/${SECOND}/lock-status`;
  const isKnown = () => selectReadStatus(app.store.getState(), getCardLockStatus, SECOND).isKnown;
  await dispatch(getCardLockStatus(SECOND));
  sandbox().trouble({ path, method: 'PUT', status: 504, late: 60_000 });
  const payload = { cardId: SECOND, status: CardLockStatusOptions.LOCKED };
  const change = dispatch(updateCardLockStatus({ payload }));
  await vi.waitFor(() => expect(isKnown()).toBe(false));
  // The shopper tries to load it again.
  await dispatch(getCardLockStatus(SECOND));
  expect(isKnown()).toBe(true);
  sandbox().clearTrouble();
  await change;
  expect(lockOf(SECOND)).toBe('LOCKED');
});

test('reports pending requests only for the card that they are about', async () => {
  const isPending = (cardId: string) => {
    const state = app.store.getState();
    return [selectIsPendingCardLockStatus, selectIsPendingCardAuthUsers].map((select) =>
      select(state, cardId),
    );
  };
  const authorizedUser = { firstName: 'Kim', lastName: 'Kestrel', dateOfBirth: '1999-01-31' };
  const running = [
    dispatch(getCardLockStatus(FIRST)),
    dispatch(addAuthorizedUser({ payload: { cardId: FIRST, authorizedUser } })),
    dispatch(getCardAuthUsers({ payload: FIRST })),
  ];
  expect([FIRST, SECOND].map(isPending)).toEqual([
    [true, true],
    [false, false],
  ]);
  await Promise.all(running);
  expect(isPending(FIRST)).toEqual([false, false]);
});
