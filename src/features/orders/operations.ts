import {
  HttpRequestUtility,
  handleErrorResponse,
  requestAction,
  responseToModels,
} from '@/api/http/request';
import { API_PATHS } from '@/api/paths';
import { EnvironmentConfig } from '@/core/config/environment';
import { operation } from '@/core/store/operation';
import { OrdersResponseModel } from './models';

export const getOnlineOrders = operation('getOnlineOrders', (page: number) =>
  requestAction(
    HttpRequestUtility.get(`${EnvironmentConfig.ZOVODAREZA_BASEURL}${API_PATHS.orders}`, { page }),
    responseToModels(OrdersResponseModel, false),
    handleErrorResponse,
  ),
);

export const getOrders = operation('getOrders', async (_: undefined, { dispatch }) => {
  dispatch(getOnlineOrders(1));
  return { data: undefined };
});
