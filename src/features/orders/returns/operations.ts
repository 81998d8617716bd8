import { withRetries } from '@/api/http/lostAnswer';
import { isRefusal } from '@/api/http/status';
import type { ServiceResult } from '@/core/errors/requestError';
import { text } from '@/core/records/record';
import { notify, operation, type Request } from '@/core/store/operation';
import { type OrderReturn, type OrderToReturn, type Returns, ReturnsApi } from './api';
import { submitReturnErrorEvent, submitReturnsAndExchangesEvent } from './events';
import { selectIsPendingReturnSubmit, selectReturnItems } from './selectors';

export const getAvailableItemsToReturn = operation(
  'getAvailableItemsToReturn',
  async ({ payload, onSuccess, onError }: Request<OrderToReturn>) => {
    const result = await ReturnsApi.getAvailableItemsToReturn(payload);
    notify(result.error ? onError : onSuccess);
    return result;
  },
);

export const getOrderProductsToReturn = operation(
  'getOrderProductsToReturn',
  async ({ payload, onSuccess, onError }: Request<OrderToReturn>) => {
    const result = await ReturnsApi.getOrderProductsToReturn(payload);
    notify(result.error ? onError : onSuccess);
    return result;
  },
);

/** The body may say that the return was refused, even with a success status. */
export const returnOrder = operation(
  'returnOrder',
  async ({ payload, onSuccess, onError }: Request<OrderReturn>) => {
    const result = await ReturnsApi.returnOrder(payload);
    const isRefused = text.read(result.data?.success)?.toLowerCase() === 'false';
    notify(result.error || isRefused ? onError : onSuccess);
    return result;
  },
);

/**
 * If the response is lost, checks whether the order has more returns than before. `known` is their
 * former number.
 */
async function sendReturn(returns: Returns, known = Infinity): Promise<ServiceResult> {
  const result = await ReturnsApi.submitReturns(returns);
  if (!result.error || isRefusal(result.error.status)) return result;
  const { orderNumber, email } = returns;
  const { data } = await withRetries(() =>
    ReturnsApi.getAvailableItemsToReturn({ orderNumber, email }),
  );
  return data && data.rmas.length > known ? { data } : result;
}

export const submitReturns = operation(
  'submitReturns',
  async ({ payload, onSuccess, onError }: Request<Returns>, { getState }) => {
    const known = selectReturnItems(getState(), payload.orderNumber)?.rmas.length;
    const result = await sendReturn(payload, known);
    if (result.error) {
      notify(onError);
      submitReturnErrorEvent(result.error.messageFromData);
    } else {
      submitReturnsAndExchangesEvent(payload.items);
      notify(onSuccess);
    }
    return result;
  },
  // Ignore a second tap.
  { condition: (_, { getState }) => !selectIsPendingReturnSubmit(getState()) },
);
