/*
 * Runs the approval check against the sandbox with a real store and looks at its effects: the
 * stored account, the toasts and the reported events. Each test starts signed in, with two tries
 * and a short delay. Tests that prepare answers for '/v5/account' first let the account load of
 * the sign-in finish, because it could use up an answer meant for the check.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { AuthService } from '@/api/session/AuthService';
import { changeShopper } from '@/core/store/shopperChange';
import { dispatch } from '@/core/store/store';
import { testSandbox } from '@/testing/sandbox';
import { signIn } from '@/testing/session';
import { testStore } from '@/testing/store';
import { checkHasQuorvelVisaStatus } from './approval';

const sandbox = testSandbox();
let app: ReturnType<typeof testStore>;

beforeEach(async () => {
  app = testStore({
    stores: () => ({ selectedStoreId: '' }),
    // Allows two requests, with `sleep(10 * 1)` between them.
    remoteConfig: () => ({
      config: { visaCheckRetryMaxValue: 2, visaCheckRetryDelayMultiplier: 10 },
    }),
  });
  await AuthService.deleteAuth();
  await signIn();
  // Emptied after signing in, so that the tests see only later reports.
  globalThis.__reports = [];
});
afterEach(() => vi.restoreAllMocks());

/**
 * Prepares one answer. Calling it twice sets the answers to two requests in a row.
 */
const account = (instantCreditApproved: boolean) =>
  sandbox().trouble({ path: '/v5/account', status: 200, body: { instantCreditApproved } });
const reports = () => JSON.stringify(globalThis.__reports);

test('celebrates an approval that arrives with the second request', async () => {
  await vi.waitFor(() => expect(app.store.getState().account.isPending).toBe(false));
  // The first try must go on after this refusal, and the second finds the approval.
  account(false);
  account(true);
  await dispatch(checkHasQuorvelVisaStatus());
  expect(app.store.getState().account.customer?.instantCreditApproved).toBe(true);
  expect(app.store.getState().toasts.toasts[0]).toMatchObject({ icon: 'celebrate' });
  expect(reports()).toContain('instant_credit_approved_time');
});

test('doesn’t celebrate an approval after another shopper has signed in', async () => {
  await vi.waitFor(() => expect(app.store.getState().account.isPending).toBe(false));
  account(true);
  // Not awaited yet, so the shopper changes while the request is running. The approval then
  // arrives for someone who has left.
  const check = dispatch(checkHasQuorvelVisaStatus());
  changeShopper();
  await check;
  expect(app.store.getState().toasts.toasts).toEqual([]);
});

test('shows nothing without an approval', async () => {
  await dispatch(checkHasQuorvelVisaStatus());
  expect(app.store.getState().toasts.toasts).toEqual([]);
  expect(reports()).toContain('instant_credit_timeout_time');
});

test('keeps the account if it hasn’t changed', async () => {
  const customer = () => app.store.getState().account.customer;
  await vi.waitFor(() => expect(customer()?.email).toBeTruthy());
  const before = customer();
  // One empty answer for each of the two tries. Neither brings data, so the stored account must
  // stay as it was.
  sandbox().trouble({ path: '/v5/account', status: 204, times: 2 });
  await dispatch(checkHasQuorvelVisaStatus());
  expect(customer()).toEqual(before);
});
