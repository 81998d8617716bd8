import { change } from '@/api/http/change';
import type { Options } from '@/api/http/request';
import { reasonOf } from '@/core/errors/reason';
import type { ServiceResult } from '@/core/errors/requestError';
import { failureToast } from '@/core/messages/toasts';
import { selectInstoreOrderHistoryEnabled } from '@/core/remote-config/selectors';
import { notify, operation } from '@/core/store/operation';
import { type OrderProof, OrdersApi, type PickupChange } from './api';
import type { OrderDetailsModel, PickupInformation } from './models';
import { selectOrderEmailAndZip } from './proof';

/** All pages of a list share one resource, so an older response never replaces a newer one. */
const ONLINE = { resource: 'online orders' };
const INSTORE = { resource: 'in-store orders' };

export const getOnlineOrders = operation(
  'getOnlineOrders',
  (page: number | undefined) => OrdersApi.getOnlineOrders(page ?? 1),
  ONLINE,
);

export const getInstoreOrders = operation(
  'getInstoreOrders',
  (page: number | undefined) => OrdersApi.getInstoreOrders(page ?? 1),
  INSTORE,
);

export const paginateOnlineOrders = operation(
  'paginateOnlineOrders',
  (page: number) => OrdersApi.getOnlineOrders(page),
  { ...ONLINE, isPart: true },
);

export const paginateInstoreOrders = operation(
  'paginateInstoreOrders',
  (page: number) => OrdersApi.getInstoreOrders(page),
  { ...INSTORE, isPart: true },
);

export const getOrders = operation(
  'getOrders',
  async (_: undefined, { dispatch, getState }) => {
    dispatch(getOnlineOrders(undefined));
    if (selectInstoreOrderHistoryEnabled(getState())) dispatch(getInstoreOrders(undefined));
    return { data: undefined };
  },
  // Both the app's start and the first page with orders dispatch this.
  { condition: (_, { getState }) => !getState().orders.isPendingOnlineOrders },
);

/**
 * The `resource` of all operations that read or change an order, so that an older response never
 * replaces a newer one.
 */
const resourceOf = (orderNumber: string) => `order ${orderNumber}`;

/**
 * If the order isn't in the list, reads it twice: the first response contains the email and ZIP
 * code for the full request.
 */
async function readOrder(orderNumber: string, proof: OrderProof, options?: Options) {
  if (proof.email && proof.zip) return OrdersApi.getOrder(orderNumber, proof, options);
  const { data, error } = await OrdersApi.getOrderLegacy(orderNumber, options);
  if (error) return { error };
  const email = data?.customerInformation.email ?? '';
  const zip = data?.billingAddress?.zip ?? '';
  return OrdersApi.getOrder(orderNumber, { email, zip }, options);
}

interface OrderRequest {
  payload: string;
  /** Sent by the app, not the shopper, so a timeout shows no alert. */
  inBackground?: boolean;
}

export const getOrder = operation(
  'getOrder',
  async ({ payload, inBackground }: OrderRequest, { getState }) => {
    const proof = selectOrderEmailAndZip(getState(), payload);
    return readOrder(payload, proof, { inBackground });
  },
  { resource: ({ payload }) => resourceOf(payload) },
);

export const getInstoreOrderDetails = operation(
  'getInstoreOrderDetails',
  ({ payload }: { payload: string }) => OrdersApi.getInstoreOrderDetails(payload),
);

/**
 * Creates an operation that changes a pickup. The response is the whole order. A shopper who waits at
 * the curb must be able to trust that the store knows.
 */
const pickupChange = <Change extends PickupChange>(
  type: string,
  send: (change: Change & OrderProof) => Promise<ServiceResult<OrderDetailsModel>>,
  isKnown: (pickup: PickupInformation, change: Change) => boolean,
) =>
  operation(
    type,
    async (pickup: Change, tools) => {
      const { orderNumber } = pickup;
      const proof = selectOrderEmailAndZip(tools.getState(), orderNumber);
      const result = await change(tools, {
        what: [type, orderNumber],
        value: pickup,
        send: () => send({ ...pickup, ...proof }),
        read: (options) => readOrder(orderNumber, proof, options),
        find: (order) => isKnown(order.pickupInformation, pickup) && order,
      });
      if (result.error && !tools.hasLeft()) tools.dispatch(failureToast());
      return result;
    },
    { resource: ({ orderNumber }) => resourceOf(orderNumber) },
  );

export const setOrderPickupStatus = pickupChange(
  'setOrderPickupStatus',
  OrdersApi.setOrderPickupStatus,
  (pickup, { status, location = pickup.location }) =>
    pickup.customerStatus === status && pickup.location === location,
);
export const setOrderCurbsideVehicle = pickupChange(
  'setOrderCurbsideVehicle',
  OrdersApi.setOrderCurbsideVehicle,
  ({ vehicle }, { type, color }) => vehicle?.type === type && vehicle.color === color,
);
export const setOrderPickupType = pickupChange(
  'setOrderPickupType',
  OrdersApi.setOrderPickupType,
  (pickup, { type }) => pickup.type === type,
);

interface HistoryCallbacks {
  onSuccess?: () => void;
  onError?: (reason: string) => void;
}

/** Asks the server to find orders that are missing from the history. */
export const updateOMSOrderHistory = operation(
  'updateOMSOrderHistory',
  async ({ onSuccess, onError }: HistoryCallbacks = {}) => {
    const result = await OrdersApi.updateOMSOrderHistory();
    const { error } = result;
    if (error) {
      notify(onError, reasonOf(error) || 'Failed to refresh order history');
    } else notify(onSuccess);
    return result;
  },
);
