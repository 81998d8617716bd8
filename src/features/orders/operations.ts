import { AS_SENT, mobileApi, modelOf } from '@/api/http/service';
import { API_PATHS } from '@/api/paths';
import { operation } from '@/core/store/operation';
import { OrdersResponseModel } from './models';

export const getOnlineOrders = operation(
  'getOnlineOrders',
  (page: number) =>
    modelOf(mobileApi.get(API_PATHS.orders, { page }), OrdersResponseModel, AS_SENT),
  { place: 'online orders' },
);

export const getOrders = operation(
  'getOrders',
  async (_: undefined, { dispatch }) => {
    dispatch(getOnlineOrders(1));
    return { data: undefined };
  },
  // The start and the first page that shows orders both ask for them.
  { condition: (_, { getState }) => !getState().orders.isPendingOnlineOrders },
);
