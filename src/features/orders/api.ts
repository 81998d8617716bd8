import { recordApi } from '@/api/http/recordApi';
import { AS_SENT, answerOf, mobileApi, modelOf } from '@/api/http/service';
import { API_PATHS } from '@/api/paths';
import type { ServiceResult } from '@/core/errors/requestError';
import { segment } from '@/core/text/segment';
import { InstoreOrderDetailsModel, InstoreOrdersResponseModel } from './instoreModels';
import { OrderDetailsModel, OrdersResponseModel } from './models';

/** What tells the service that the shopper may see an order. */
export interface OrderProof {
  email: string;
  zip: string;
}

interface PickupChange extends OrderProof {
  orderNumber: string;
}

const orderPath = (orderNumber: string) => `${API_PATHS.orders}/${segment(orderNumber)}`;

/** A single order, which a pick-up changes while it is read again and again. */
const order = recordApi();

const orderOf = (request: Promise<ServiceResult>) => modelOf(request, OrderDetailsModel, AS_SENT);

/** Placing an order is in `placing/`. */
export const OrdersApi = {
  getOrder: (orderNumber: string, { email, zip }: OrderProof) =>
    orderOf(order.get(orderPath(orderNumber), { email, zip })),

  /** Without a proof the service gives only what belongs to the session. */
  getOrderLegacy: (orderNumber: string) => orderOf(order.get(orderPath(orderNumber))),

  getOnlineOrders: (page: number) =>
    modelOf(mobileApi.get(API_PATHS.orders, { page }), OrdersResponseModel, AS_SENT),

  getInstoreOrders: (page: number) =>
    modelOf(mobileApi.get(API_PATHS.instoreOrders, { page }), InstoreOrdersResponseModel, AS_SENT),

  getInstoreOrderDetails: (transactionId: string) =>
    modelOf(
      mobileApi.get(`${API_PATHS.instoreOrders}/${segment(transactionId)}`),
      InstoreOrderDetailsModel,
      AS_SENT,
    ),

  setOrderPickupStatus: ({
    orderNumber,
    ...body
  }: PickupChange & { status: number; location?: string }) =>
    orderOf(order.put(API_PATHS.orderPickupStatus(orderNumber), body)),

  setOrderCurbsideVehicle: ({
    orderNumber,
    ...body
  }: PickupChange & { type: string; color: string }) =>
    orderOf(order.put(API_PATHS.orderCurbsideVehicle(orderNumber), body)),

  setOrderPickupType: ({ orderNumber, ...body }: PickupChange & { type: number }) =>
    orderOf(order.put(API_PATHS.orderPickupType(orderNumber), body)),

  updateOMSOrderHistory: () => answerOf(mobileApi.post(API_PATHS.updateOrderHistory)),
};
