/*
 * Runs the payment operations against the sandbox and checks what the slice holds afterwards. Each
 * test starts with a new store, a new session and a loaded list of three payment methods. The last
 * two tests need no requests: they check how the sheet's configuration is read and how an error is
 * reported.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { AuthService } from '@/api/session/AuthService';
import { HttpErrorResponseModel } from '@/core/errors/requestError';
import { dispatch } from '@/core/store/store';
import { sentEvents } from '@/testing/events';
import { testSandbox } from '@/testing/sandbox';
import { signIn } from '@/testing/session';
import { testStore } from '@/testing/store';
import { addPaymentErrorEvent } from './events';
import { PaymentMethodsConfig } from './models';
import {
  addPaymentMethod,
  deletePaymentMethod,
  getPaymentMethodCvvToken,
  getPaymentMethods,
} from './operations';

const sandbox = testSandbox();
let app: ReturnType<typeof testStore>;

beforeEach(async () => {
  app = testStore({ stores: () => ({ selectedStoreId: '' }) });
  await AuthService.deleteAuth();
  await signIn();
  await dispatch(getPaymentMethods());
});

/**
 * Reads the state anew on each call, so that expectations after a dispatch don't see an old
 * snapshot.
 */
const slice = () => app.store.getState().paymentMethods;

test('a saved payment method is either a card or a PayPal account', () => {
  expect(
    slice().paymentMethods.map(({ cardData, payPalData }) => [!cardData, !payPalData]),
  ).toEqual([
    [false, true],
    [false, true],
    [true, false],
  ]);
});

test('marks an added card as new until the list is reloaded', async () => {
  await dispatch(addPaymentMethod({ payload: { cardType: 'Visa', numberLastDigits: '1881' } }));
  const { newlyAddedPaymentId } = slice();
  // Has to come before the wait below, because the reload that the operation started clears this
  // ID.
  expect(newlyAddedPaymentId).not.toBe('');
  await vi.waitFor(() => expect(slice().newlyAddedPaymentId).toBe(''));
  expect(slice().paymentMethods.map(({ id }) => id)).toContain(newlyAddedPaymentId);

  // Removes the added method again, which leaves the three from the start.
  await dispatch(deletePaymentMethod(newlyAddedPaymentId));
  await vi.waitFor(() => expect(slice().paymentMethods).toHaveLength(3));
});

test('keeps the error message of each operation until its next attempt', async () => {
  // The first failure hits the addition, which then starts no reload. The second hits the explicit
  // reload, so the last reload of this test succeeds.
  sandbox().trouble({ path: '/v5/payment/saved-payments', status: 500, times: 2 });
  const onError = vi.fn();
  await dispatch(addPaymentMethod({ payload: {}, onError }));
  await dispatch(getPaymentMethods());
  expect(onError).toHaveBeenCalledOnce();
  expect(slice().error).toEqual({
    addPaymentMethod: expect.stringContaining('adding your payment method'),
    getPaymentMethods: 'Something went wrong please try again later',
  });
  // A failed reload leaves the earlier list in place.
  expect(slice().paymentMethods).toHaveLength(3);
  await dispatch(getPaymentMethods());
  // The new attempt removed only its own message. The one for the addition stays, because nothing
  // was added since.
  expect(Object.keys(slice().error)).toEqual(['addPaymentMethod']);
});

test('passes the token for a security code to the caller without storing it', async () => {
  const onSuccess = vi.fn();
  const payload = slice().paymentMethods[0]?.id ?? '';
  await dispatch(getPaymentMethodCvvToken({ payload, onSuccess }));
  const [token] = onSuccess.mock.calls[0] ?? [];
  // The operation passes an empty string if there is no token, so this makes sure that there is
  // something to look for in the state.
  expect(token).toMatch(/.+/);
  expect(JSON.stringify(app.store.getState())).not.toContain(token);
});

// Entries without a text as their type are dropped, which can leave an empty list. A value that
// isn't a list gives undefined instead.
test.each([
  [[{ type: 'paypal', name: 'PayPal', url: 'a' }], [{ type: 'paypal', name: 'PayPal', url: 'a' }]],
  [['paypal', { type: {} }, null], []],
  [{ type: 'paypal' }, undefined],
  [undefined, undefined],
])('from the payment methods %j the payment sheet gets %j', (paymentMethods, expected) => {
  expect(PaymentMethodsConfig({ paymentMethods }).paymentMethods).toEqual(expected);
});

test('reports why a payment method couldn’t be added', () => {
  // Empties the recorded reports, so that the expectation below finds just this one event.
  globalThis.__reports = [];
  addPaymentErrorEvent(
    HttpErrorResponseModel({ raw: { data: { message: 'Expired' }, status: 422 } }),
  );
  expect(sentEvents()).toMatchObject([
    { event: 'add_payment_error', error_message: 'Expired -- 422' },
  ]);
});
