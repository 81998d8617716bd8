import { beforeEach, expect, test } from 'vitest';
import { dispatch } from '@/core/store/store';
import { testApp } from '@/testing/app';
import { testSandbox } from '@/testing/sandbox';
import { signIn } from '@/testing/session';
import { CardLockStatusOptions } from './models';
import { getCardLockStatus, updateCardLockStatus } from './operations';
import { selectCardLockStatus, selectCardLockStatusError } from './selectors';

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

  const payload = { cardId: FIRST, status: CardLockStatusOptions.LOCKED };
  await dispatch(updateCardLockStatus({ payload }));
  expect([lockOf(FIRST), lockOf(SECOND)]).toEqual(['LOCKED', 'UNLOCKED']);
});
