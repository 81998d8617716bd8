import { beforeEach, expect, test } from 'vitest';
import { dispatch } from '@/core/store/store';
import { testApp } from '@/testing/app';
import { testSandbox } from '@/testing/sandbox';
import { signIn } from '@/testing/session';
import { CardLockStatusOptions } from './models';
import {
  addAuthorizedUser,
  getCardAuthUsers,
  getCardLockStatus,
  updateCardLockStatus,
} from './operations';
import {
  selectCardLockStatus,
  selectCardLockStatusError,
  selectIsPendingCardAuthUsers,
  selectIsPendingCardLockStatus,
} from './selectors';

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

test('the lock of one card, and what went wrong with it, is never taken for another’s', async () => {
  sandbox().trouble({ path: `/v5/quorvel-cards/${FIRST}/lock-status`, status: 500 });
  await Promise.all([dispatch(getCardLockStatus(FIRST)), dispatch(getCardLockStatus(SECOND))]);
  expect([lockOf(FIRST), lockOf(SECOND)]).toEqual(['failed', 'UNLOCKED']);

  sandbox().trouble({ path: `/v5/quorvel-cards/${FIRST}/lock-status`, method: 'PUT', empty: true });
  const payload = { cardId: FIRST, status: CardLockStatusOptions.LOCKED };
  await dispatch(updateCardLockStatus({ payload }));
  expect([lockOf(FIRST), lockOf(SECOND)]).toEqual(['LOCKED', 'UNLOCKED']);
});

test.each([{ empty: true }, { status: 200, body: {} }])(
  'a card is locked too when the bank answers with no more than %j',
  async (trouble) => {
    sandbox().trouble({ path: '/v5/*/lock-status', method: 'PUT', ...trouble });
    const payload = { cardId: FIRST, status: CardLockStatusOptions.LOCKED };
    await dispatch(updateCardLockStatus({ payload }));
    expect(lockOf(FIRST)).toBe('LOCKED');
  },
);

test('nobody waits for one card because of another', async () => {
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
