import { waitForAuth } from '@/api/auth/waiting';
import type { ServiceResult } from '@/core/errors/requestError';
import { selectInstoreOrderHistoryEnabled } from '@/core/remote-config/selectors';
import { notify, operation, type Request } from '@/core/store/operation';
import { type OrderProof, OrdersApi, type PickupChange } from './api';
import type { OrderDetailsModel } from './models';
import { selectOrderEmailAndZip } from './proof';

/** Lists are read page by page; what is asked for first is asked for anew. */
const ONLINE = { place: 'online orders' };
const INSTORE = { place: 'in-store orders' };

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
  ONLINE,
);

export const paginateInstoreOrders = operation(
  'paginateInstoreOrders',
  (page: number) => OrdersApi.getInstoreOrders(page),
  INSTORE,
);

export const getOrders = operation(
  'getOrders',
  async (_: undefined, { dispatch, getState }) => {
    dispatch(getOnlineOrders(undefined));
    if (selectInstoreOrderHistoryEnabled(getState())) dispatch(getInstoreOrders(undefined));
    return { data: undefined };
  },
  // The start and the first page that shows orders both ask for them.
  { condition: (_, { getState }) => !getState().orders.isPendingOnlineOrders },
);

/** All that is read of one order, and all that the shopper tells of its pick-up, is kept in one place. */
const inOrder = (orderNumber: string) => `order ${orderNumber}`;

/** An order that is not in the list first tells itself what proves the right to see it. */
async function readOrder(orderNumber: string, proof: OrderProof) {
  if (proof.email && proof.zip) return OrdersApi.getOrder(orderNumber, proof);
  const { data, error } = await OrdersApi.getOrderLegacy(orderNumber);
  if (error) return { error };
  const email = data?.customerInformation.email ?? '';
  return OrdersApi.getOrder(orderNumber, { email, zip: data?.billingAddress?.zip ?? '' });
}

export const getOrder = operation(
  'getOrder',
  async ({ payload: orderNumber, onSuccess, onError }: Request<string>, { getState }) => {
    await waitForAuth(getState, { maxRetries: 20, retryDelay: 750 });
    const result = await readOrder(orderNumber, selectOrderEmailAndZip(getState(), orderNumber));
    notify(result.error ? onError : onSuccess);
    return result;
  },
  { place: ({ payload }) => inOrder(payload) },
);

export const getInstoreOrderDetails = operation(
  'getInstoreOrderDetails',
  async ({ payload, onSuccess, onError }: Request<string>) => {
    const result = await OrdersApi.getInstoreOrderDetails(payload);
    notify(result.error ? onError : onSuccess);
    return result;
  },
);

/** What the shopper tells of a pick-up; the answer is the whole order. */
const pickupChange = <Change extends PickupChange>(
  type: string,
  send: (change: Change & OrderProof) => Promise<ServiceResult<OrderDetailsModel>>,
) =>
  operation(
    type,
    (change: Change, { getState }) =>
      send({ ...change, ...selectOrderEmailAndZip(getState(), change.orderNumber) }),
    { place: ({ orderNumber }) => inOrder(orderNumber) },
  );

export const setOrderPickupStatus = pickupChange(
  'setOrderPickupStatus',
  OrdersApi.setOrderPickupStatus,
);
export const setOrderCurbsideVehicle = pickupChange(
  'setOrderCurbsideVehicle',
  OrdersApi.setOrderCurbsideVehicle,
);
export const setOrderPickupType = pickupChange('setOrderPickupType', OrdersApi.setOrderPickupType);

interface HistoryCallbacks {
  onSuccess?: () => void;
  onError?: (reason: string) => void;
}

/** Has the server look for orders that it has not heard of yet. */
export const updateOMSOrderHistory = operation(
  'updateOMSOrderHistory',
  async ({ onSuccess, onError }: HistoryCallbacks = {}) => {
    const result = await OrdersApi.updateOMSOrderHistory();
    const { error } = result;
    if (error) {
      notify(onError, error.messageFromData || error.message || 'Failed to refresh order history');
    } else notify(onSuccess);
    return result;
  },
);
