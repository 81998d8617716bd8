import { addPaymentErrorEvent } from '@/core/reports/events';
import { notify, operation, type Request } from '@/core/store/operation';
import { PaymentMethodsApi } from './api';

export const getPaymentMethods = operation('getPaymentMethods', () =>
  PaymentMethodsApi.getPaymentMethods(),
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
    dispatch(getPaymentMethods());
    notify(onSuccess);
    return result;
  },
);

export const deletePaymentMethod = operation(
  'deletePaymentMethod',
  async (id: string, { dispatch }) => {
    const { data, error } = await PaymentMethodsApi.deletePaymentMethod(id);
    if (error) return { error };
    dispatch(getPaymentMethods());
    return { data };
  },
);

export const getPaymentMethodsConfig = operation('getPaymentMethodsConfig', () =>
  PaymentMethodsApi.getPaymentMethodsConfig(),
);

/** The token goes to the caller alone; it is never kept. */
export const getPaymentMethodCvvToken = operation(
  'getPaymentMethodCvvToken',
  async ({ payload, onSuccess, onError }: Request<string, [token: unknown]>) => {
    const result = await PaymentMethodsApi.getPaymentMethodCvvToken(payload);
    if (result.error) notify(onError);
    else notify(onSuccess, result.data || '');
    return result;
  },
);
