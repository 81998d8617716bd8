import { queuedApi } from '@/api/http/queuedApi';
import type { Options } from '@/api/http/request';
import { AS_SENT, answerOf, mobileApi, modelOf } from '@/api/http/service';
import { API_PATHS } from '@/api/paths';
import type { ServiceResult } from '@/core/errors/requestError';
import { segment } from '@/core/text/segment';
import { InstoreOrderDetailsModel, InstoreOrdersResponseModel } from './instoreModels';
import { OrderDetailsModel, OrdersResponseModel } from './models';

/** The details that a shopper has to give before the service shows them an order. */
export interface OrderProof {
  email: string;
  zip: string;
}

/** A change to how or when the shopper picks up an order. */
export interface PickupChange {
  orderNumber: string;
}
interface StatusChange extends PickupChange {
  /** One of `CustomerStatus`. */
  status: number;
  /** The parking spot. */
  location?: string;
}
interface VehicleChange extends PickupChange {
  type: string;
  color: string;
}
interface TypeChange extends PickupChange {
  /** One of `PickupType`. */
  type: number;
}

/** The tracker reads an order while the shopper changes its pickup, so both must be coordinated. */
const order = queuedApi();

/**
 * Links can contain any text as the order number. The first entry is another endpoint under the
 * same path, the second a property of every object.
 */
const NOT_ORDER_NUMBERS = ['store-purchases', '__proto__'];

function orderPath(orderNumber: string): string {
  if (NOT_ORDER_NUMBERS.includes(orderNumber))
    throw new Error(`"${orderNumber}" is not an order number`);
  return `${API_PATHS.orders}/${segment(orderNumber)}`;
}

const orderOf = (request: Promise<ServiceResult>) => modelOf(request, OrderDetailsModel, AS_SENT);

/** `placing/` has the requests that place an order. */
export const OrdersApi = {
  getOrder: (orderNumber: string, { email, zip }: OrderProof, options?: Options) =>
    orderOf(order.get(orderPath(orderNumber), { email, zip }, options)),

  /** Without an email and ZIP code, the service returns only orders of the current session. */
  getOrderLegacy: (orderNumber: string, options?: Options) =>
    orderOf(order.get(orderPath(orderNumber), undefined, options)),

  getOnlineOrders: (page: number, options?: Options) =>
    modelOf(mobileApi.get(API_PATHS.orders, { page }, options), OrdersResponseModel, AS_SENT),

  getInstoreOrders: (page: number) =>
    modelOf(mobileApi.get(API_PATHS.instoreOrders, { page }), InstoreOrdersResponseModel, AS_SENT),

  getInstoreOrderDetails: (transactionId: string) =>
    modelOf(
      mobileApi.get(`${API_PATHS.instoreOrders}/${segment(transactionId)}`),
      InstoreOrderDetailsModel,
      AS_SENT,
    ),

  setOrderPickupStatus: ({ orderNumber, ...body }: StatusChange & OrderProof) =>
    orderOf(order.put(API_PATHS.orderPickupStatus(orderNumber), body)),

  setOrderCurbsideVehicle: ({ orderNumber, ...body }: VehicleChange & OrderProof) =>
    orderOf(order.put(API_PATHS.orderCurbsideVehicle(orderNumber), body)),

  setOrderPickupType: ({ orderNumber, ...body }: TypeChange & OrderProof) =>
    orderOf(order.put(API_PATHS.orderPickupType(orderNumber), body)),

  updateOMSOrderHistory: () => answerOf(mobileApi.post(API_PATHS.updateOrderHistory)),
};
