import { AS_SENT, mobileApi, modelsOf } from '@/api/http/service';
import { API_PATHS } from '@/api/paths';
import { operation } from '@/core/store/operation';
import { GiftCardModel } from './models';

export const getGiftCards = operation('getGiftCards', () =>
  modelsOf(mobileApi.get(API_PATHS.giftCards), GiftCardModel, AS_SENT),
);
