import { beforeEach, expect, test, vi } from 'vitest';
import { selectAccountInfo } from '@/api/account/selectors';
import { AuthService } from '@/api/session/AuthService';
import { dispatch } from '@/core/store/store';
import { testSandbox } from '@/testing/sandbox';
import { CUSTOMERS, signIn } from '@/testing/session';
import { testStore } from '@/testing/store';
import { deleteAccount } from './deleteAccount';

const sandbox = testSandbox();
let app: ReturnType<typeof testStore>;

beforeEach(async () => {
  app = testStore({ stores: () => ({ selectedStoreId: '' }) });
  await AuthService.deleteAuth();
});

async function beSignedIn(email: string) {
  await signIn(email);
  await vi.waitFor(() => expect(app.select(selectAccountInfo)).toBeTruthy());
}

test('an account whose card cannot be released is kept', async () => {
  await beSignedIn(CUSTOMERS.cardHolder);
  sandbox().trouble({
    path: '/v5/quorvel-cards/rewards/giftcards/preferences',
    status: 200,
    body: {},
  });
  sandbox().trouble({ path: '/v5/quorvel-cards/customer/unlink', status: 500 });
  const onSuccess = vi.fn();
  await dispatch(deleteAccount({ onSuccess }));
  expect(onSuccess).not.toHaveBeenCalled();
  expect(app.store.getState().toasts.toasts).toHaveLength(1);
  expect(JSON.stringify(globalThis.__reports)).toContain('"type":"unlink"');
  await signIn(CUSTOMERS.cardHolder);
});

test('a deleted account is gone', async () => {
  await beSignedIn(CUSTOMERS.new);
  const onSuccess = vi.fn();
  await dispatch(deleteAccount({ onSuccess }));
  expect(onSuccess).toHaveBeenCalledOnce();
  await expect(signIn(CUSTOMERS.new)).rejects.toMatchObject({ status: 401 });
});
