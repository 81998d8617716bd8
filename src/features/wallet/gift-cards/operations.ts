import {
  HttpRequestUtility,
  handleErrorResponse,
  requestAction,
  responseToModels,
} from '@/api/http/request';
import { API_PATHS } from '@/api/paths';
import { EnvironmentConfig } from '@/core/config/environment';
import { operation } from '@/core/store/operation';
import { GiftCardModel } from './models';

export const getGiftCards = operation('getGiftCards', () =>
  requestAction(
    HttpRequestUtility.get(`${EnvironmentConfig.ZOVODAREZA_BASEURL}${API_PATHS.giftCards}`),
    responseToModels<GiftCardModel[]>(GiftCardModel, false),
    handleErrorResponse,
  ),
);
