import { recordApi } from '@/api/http/recordApi';
import type { Options } from '@/api/http/request';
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

/** Something that the shopper tells of a pick-up. */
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

/** An order is read while the shopper tells of the way to collect it. */
const order = recordApi();

/** What a link can name and no order is called: the purchases in stores, and what every table has. */
const NO_ORDERS = ['store-purchases', '__proto__'];

function orderPath(orderNumber: string): string {
  if (NO_ORDERS.includes(orderNumber)) throw new Error(`"${orderNumber}" is no order`);
  return `${API_PATHS.orders}/${segment(orderNumber)}`;
}

const orderOf = (request: Promise<ServiceResult>) => modelOf(request, OrderDetailsModel, AS_SENT);

/** Placing an order is in `placing/`. */
export const OrdersApi = {
  getOrder: (orderNumber: string, { email, zip }: OrderProof, options?: Options) =>
    orderOf(order.get(orderPath(orderNumber), { email, zip }, options)),

  /** Without a proof the service gives only what belongs to the session. */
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
