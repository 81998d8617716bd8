import { notify, operation, type Request } from '@/core/store/operation';
import { type OrderToReturn, type Returns, ReturnsApi } from './api';
import { submitReturnErrorEvent, submitReturnsAndExchangesEvent } from './events';

export const getAvailableItemsToReturn = operation(
  'getAvailableItemsToReturn',
  async ({ payload, onSuccess, onError }: Request<OrderToReturn>) => {
    const result = await ReturnsApi.getAvailableItemsToReturn(payload);
    notify(result.error ? onError : onSuccess);
    return result;
  },
  { place: 'items to return' },
);

export const submitReturns = operation(
  'submitReturns',
  async ({ payload, onSuccess, onError }: Request<Returns>) => {
    const result = await ReturnsApi.submitReturns(payload);
    if (result.error) {
      notify(onError);
      submitReturnErrorEvent(result.error.messageFromData);
    } else {
      submitReturnsAndExchangesEvent(payload.items);
      notify(onSuccess);
    }
    return result;
  },
);
