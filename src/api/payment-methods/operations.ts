/*
 * Runs the requests for payment methods as store operations. The slice reacts to their results,
 * while callers can pass callbacks for adding a method and for the token. Adding and deleting both
 * start a reload of the list once they succeed.
 */
import { change } from '@/api/http/change';
import { notify, operation, type Request } from '@/core/store/operation';
import { PaymentMethodsApi } from './api';
import { addPaymentErrorEvent } from './events';
import type { PaymentMethodModel } from './models';

const UPDATES_PAYMENT_METHODS = { resource: 'saved payment methods' };
const UPDATES_ONE = { ...UPDATES_PAYMENT_METHODS, isPart: true };

export const getPaymentMethods = operation(
  'getPaymentMethods',
  () => PaymentMethodsApi.getPaymentMethods(),
  UPDATES_PAYMENT_METHODS,
);

export const addPaymentMethod = operation(
  'addPaymentMethod',
  async ({ payload, onSuccess, onError }: Request<object>, { dispatch }) => {
    const result = await PaymentMethodsApi.addPaymentMethod(payload);
    if (result.error) {
      notify(onError);
      addPaymentErrorEvent(result.error);
      return result;
    }
    // The reload isn't awaited, so onSuccess runs without waiting for the new list.
    dispatch(getPaymentMethods());
    notify(onSuccess);
    return result;
  },
  UPDATES_ONE,
);

export const deletePaymentMethod = operation(
  'deletePaymentMethod',
  async (id: string, tools) => {
    const { error, asOf } = await change<unknown, PaymentMethodModel[]>(tools, {
      what: ['delete payment method', id],
      send: () => PaymentMethodsApi.deletePaymentMethod(id),
      read: PaymentMethodsApi.getPaymentMethods,
      // The deletion is confirmed if the ID is missing from the list. An empty list confirms it
      // too, because some returns false for it.
      find: (saved) => !saved.some((method) => method.id === id),
    });
    if (error) return { error };
    tools.dispatch(getPaymentMethods());
    // The slice removes the method with this ID from its list, without waiting for the reload.
    return { data: id, asOf };
  },
  UPDATES_ONE,
);

export const getPaymentMethodsConfig = operation('getPaymentMethodsConfig', () =>
  PaymentMethodsApi.getPaymentMethodsConfig(),
);

/** Passes the token to the caller. No slice stores it. */
export const getPaymentMethodCvvToken = operation(
  'getPaymentMethodCvvToken',
  async ({ payload, onSuccess, onError }: Request<string, [token: unknown]>) => {
    const result = await PaymentMethodsApi.getPaymentMethodCvvToken(payload);
    // An empty token isn't a failure: onSuccess then gets an empty string.
    if (result.error) notify(onError);
    else notify(onSuccess, result.data || '');
    return result;
  },
);
