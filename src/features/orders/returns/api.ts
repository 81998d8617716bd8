/*
 * Wraps the requests for returns: two reads that turn their answers into models, and two posts
 * that send a return. Callers pass one object per request, and each method takes the order number
 * for the path from it where the path needs one.
 */
import type { Options } from '@/api/http/request';
import { AS_SENT, answerOf, doneOf, mobileApi, modelOf } from '@/api/http/service';
import { API_PATHS } from '@/api/paths';
import {
  AvailableItemsToReturnModel,
  ProductReturnsModel,
  type RefundMethod,
  type ReturnLine,
} from './models';

export interface OrderToReturn {
  orderNumber: string;
  email: string;
}

export interface Returns extends OrderToReturn {
  preferredRefundMethod: RefundMethod;
  items: ReturnLine[];
}

export interface OrderReturn extends OrderToReturn {
  billingZip: string;
  items: unknown[];
}

export const ReturnsApi = {
  getAvailableItemsToReturn: (order: OrderToReturn, options?: Options) =>
    modelOf(
      mobileApi.get(API_PATHS.availableItemsForReturn(order.orderNumber), { ...order }, options),
      AvailableItemsToReturnModel,
      AS_SENT,
    ),
  getOrderProductsToReturn: (order: OrderToReturn) =>
    modelOf(
      mobileApi.get(API_PATHS.verifyForReturn(order.orderNumber), { ...order }),
      ProductReturnsModel,
      AS_SENT,
    ),
  // Unlike the reads, this answer isn't turned into a model. `success` is typed as unknown, so
  // callers must check it themselves.
  returnOrder: (order: OrderReturn) =>
    answerOf<{ success?: unknown }>(mobileApi.post(API_PATHS.returnOrder, order)),
  // The order number goes into the path only; the body keeps the email, refund method and items.
  submitReturns: ({ orderNumber, ...body }: Returns) =>
    doneOf(mobileApi.post(API_PATHS.submitReturns(orderNumber), body)),
};
