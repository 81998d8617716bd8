/*
 * Wraps the calls of ReturnsApi in operations that tell the caller the outcome through onSuccess
 * or onError and return the result, from which the slice updates the store. Submitting a return
 * does more: it goes through change, which is also given a way to read the order's returns again,
 * and it reports an analytics-style event for success or failure.
 */
import { change } from '@/api/http/change';
import type { ServiceResult } from '@/core/errors/requestError';
import { text } from '@/core/records/record';
import { notify, type OperationTools, operation, type Request } from '@/core/store/operation';
import { type OrderReturn, type OrderToReturn, type Returns, ReturnsApi } from './api';
import { submitReturnErrorEvent, submitReturnsAndExchangesEvent } from './events';
import type { AvailableItemsToReturnModel } from './models';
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
    // Case is ignored, so 'FALSE' is a refusal too.
    const isRefused = text.read(result.data?.success)?.toLowerCase() === 'false';
    // A refusal is told only through onError. The returned result still has no error, so the slice
    // records none.
    notify(result.error || isRefused ? onError : onSuccess);
    return result;
  },
);

/** The order lists its returns, so a new one shows there. */
function sendReturn(returns: Returns, tools: OperationTools): Promise<ServiceResult> {
  const { orderNumber, email } = returns;
  return change<unknown, AvailableItemsToReturnModel>(tools, {
    what: ['return', returns],
    send: () => ReturnsApi.submitReturns(returns),
    read: (options) => ReturnsApi.getAvailableItemsToReturn({ orderNumber, email }, options),
    // The list that the store holds for this order; undefined if it was never loaded.
    shown: () => selectReturnItems(tools.getState(), orderNumber),
    // A longer list means that the return arrived: with 2 returns before, 3 now count as found.
    // Without an earlier list there is nothing to compare with, so nothing is found.
    find: ({ rmas }, before) => before && rmas.length > before.rmas.length,
  });
}

export const submitReturns = operation(
  'submitReturns',
  async ({ payload, onSuccess, onError }: Request<Returns>, tools) => {
    const result = await sendReturn(payload, tools);
    // The error event carries the server's own message, while the success event carries the
    // submitted items.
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
