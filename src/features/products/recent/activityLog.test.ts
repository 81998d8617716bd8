/*
 * Runs the activity log in the test app through a time without a customer and two sign-ins, then
 * compares both the state and what was saved.
 */
import { beforeEach, expect, test } from 'vitest';
import { authenticateUser } from '@/api/auth/authenticateUser';
import { AuthService } from '@/api/session/AuthService';
import { dispatch } from '@/core/store/store';
import { testApp } from '@/testing/app';
import { testSandbox } from '@/testing/sandbox';
import { CUSTOMERS, signIn } from '@/testing/session';
import { cataglogItemSelected } from './activityLog';

testSandbox();
beforeEach(() => AuthService.deleteAuth());

test('counts opened products and categories separately for each customer', async () => {
  const app = testApp();
  const open = (id: string) => {
    // The plain action has the same type as the start of getProduct, so the product is counted
    // without a request for it.
    dispatch({ type: 'products/pending', meta: { arg: { payload: { id } } } });
    dispatch(cataglogItemSelected('tents'));
  };
  // No customer is known yet, so these two actions must leave no entry behind, even once a session
  // exists.
  open('100001');
  await authenticateUser();
  expect(app.store.getState().activityLog.activityLog).toEqual({});

  await signIn(CUSTOMERS.cardHolder);
  open('100001');
  open('100001');
  await signIn(CUSTOMERS.new);
  // Every plain object inherits a property with this name. Counting has to ignore it and start
  // from 0, or the result wouldn't be 1.
  open('constructor');
  await app.rest();
  const search = { query: {}, refinements: {} };
  const counters = {
    'casey.cardwell': { productId: { 100001: 2 }, catalog: { tents: 2 }, search },
    'nora.newell': { productId: { constructor: 1 }, catalog: { tents: 1 }, search },
  };
  expect(app.store.getState().activityLog.activityLog).toEqual(counters);
  // The saved copy has the counts of both customers but no current one, although the second is
  // still signed in.
  expect(app.saved()).toContainEqual({ customerId: null, activityLog: counters });
});
