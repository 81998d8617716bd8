/*
 * Runs two of the return operations against the sandbox server and checks both the callbacks and
 * the state they leave behind. Each test sets up the response first, then dispatches, then reads
 * the store.
 */
import { expect, test, vi } from 'vitest';
import { testApp } from '@/testing/app';
import { testSandbox } from '@/testing/sandbox';
import { getOrderProductsToReturn, returnOrder } from './operations';
import { selectIsPendingReturns } from './selectors';

const sandbox = testSandbox();
const ORDER = { orderNumber: 'Q1', email: 'kim@quorvel.example' };

// A refusal comes with status 200, so it calls onError but leaves the error in the store null.
// Only the 500 sets it. 'FALSE' in capitals checks that case is ignored.
test.each([
  ['is accepted', { success: 'true' }, 200, 'onSuccess', false],
  ['is refused', { success: 'FALSE' }, 200, 'onError', false],
  ['fails', {}, 500, 'onError', true],
] as const)('reports the result of a return that %s', async (_, body, status, heard, hasError) => {
  const { store } = testApp();
  sandbox().trouble({ path: '/v5/orders/return-order', status, body });
  const told = { onSuccess: vi.fn(), onError: vi.fn() };
  const payload = { ...ORDER, billingZip: '28801', items: [] };
  const sent = store.dispatch(returnOrder({ payload, ...told }));
  // Read before the await, because the flag must be set as soon as the operation is dispatched.
  expect(selectIsPendingReturns(store.getState())).toBe(true);
  await sent;
  expect(told[heard]).toHaveBeenCalledOnce();
  // Together with the line above, this proves that the other callback stayed silent.
  expect(told.onSuccess.mock.calls.length + told.onError.mock.calls.length).toBe(1);
  expect(selectIsPendingReturns(store.getState())).toBe(false);
  expect(store.getState().returns.error !== null).toBe(hasError);
});

test('replaces the returnable products with the last response, even if it failed', async () => {
  const { store } = testApp();
  const path = '/v5/orders/Q1/verify-for-return';
  sandbox().trouble({ path, status: 200, body: { products: [{ partNumber: '7', quantity: 2 }] } });
  await store.dispatch(getOrderProductsToReturn({ payload: ORDER }));
  expect(store.getState().returns.products?.products).toMatchObject([
    { partNumber: '7', quantity: 2, definingAttributes: [] },
  ]);
  // The products of the first response are still in the store here, so null afterwards shows that
  // they were dropped.
  sandbox().trouble({ path, status: 500 });
  await store.dispatch(getOrderProductsToReturn({ payload: ORDER }));
  expect(store.getState().returns.products).toBeNull();
});
