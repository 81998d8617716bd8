/*
 * Checks which text is shown when placing an order or finishing a PayPal payment fails: first
 * `formatError` on its own, then `selectError` on a store that has gone through several attempts.
 */
import { configureStore } from '@reduxjs/toolkit';
import { expect, test } from 'vitest';
import { HttpErrorResponseModel } from '@/core/errors/requestError';
import { clearError, errorsReducer } from '@/core/errors/slice';
import { operation } from '@/core/store/operation';
import type { RootState } from '@/core/store/state';
import { formatError, selectError } from './failureTexts';

/**
 * `data` is the body of the response, while `message` belongs to the error itself and isn't meant
 * for the shopper: "Bad Gateway" must not appear in any result.
 */
const failure = (data: unknown, message = '') =>
  HttpErrorResponseModel({ message, raw: { status: 400, data } });

// A readable text from the server is shown as it is, except for declined payments and invalid
// fields, which are reworded. If `message` isn't text, the first text within `errors` is used,
// here "No such zip". Bodies that are empty, HTML or without any text lead to the general message.
test.each([
  [failure({ message: 'Processor Declined: 2000' }), 'submitOrder', /issue with payment/],
  [
    failure({ message: "Invalid customer info 'email' address." }),
    'submitOrder',
    /^Invalid email address on order$/,
  ],
  [failure({ message: 'Sold out' }), 'submitOrder', /^Sold out$/],
  [failure('Refused by PayPal'), 'finalizePayPalPayment', /^Refused by PayPal$/],
  [failure({ message: 'Refused' }), 'finalizePayPalPayment', /^Refused$/],
  [
    failure({ message: { code: 5 }, errors: { zip: ['No such zip', {}] } }),
    'finalizePayPalPayment',
    /^No such zip$/,
  ],
  [
    failure({ message: {}, detail: [] }, 'Bad Gateway'),
    'finalizePayPalPayment',
    /^Something went wrong, Please/,
  ],
  [failure('', 'Bad Gateway'), 'finalizePayPalPayment', /^Something went wrong, Please/],
  [
    failure('<html><body>502 Bad Gateway</body></html>', 'Bad Gateway'),
    'finalizePayPalPayment',
    /^Something went wrong, Please/,
  ],
] as const)('shows the right message for failure %#', (error, type, text) => {
  expect(formatError(error, type)).toMatch(text);
});

test('stores the error of a failed order until the next attempt or until it is cleared', async () => {
  const store = configureStore({ reducer: { errors: errorsReducer } });
  const read = () => selectError(store.getState() as RootState, 'submitOrder');
  // Gives a fixed result under the type of the real operation, so the error is stored under
  // "submitOrder" without a request.
  const submit = (result: { data: string } | { error: HttpErrorResponseModel }) =>
    store.dispatch(operation('submitOrder', async () => result)() as never) as Promise<unknown>;

  expect(read()).toBeNull();
  await submit({ error: failure({ message: 'Sold out' }) });
  expect(read()).toBe('Sold out');
  // Not awaited yet, because the old error must disappear when the attempt starts, not when it
  // succeeds.
  const next = submit({ data: 'placed' });
  expect(read()).toBeNull();
  await next;
  // Fails once more, so that `clearError` has something to remove without a new attempt.
  await submit({ error: failure({ message: 'Sold out' }) });
  store.dispatch(clearError('submitOrder'));
  expect(read()).toBeNull();
});
