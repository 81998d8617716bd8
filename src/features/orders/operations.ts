import { waitForAuth } from '@/api/auth/waiting';
import { selectInstoreOrderHistoryEnabled } from '@/core/remote-config/selectors';
import { notify, operation, type Request } from '@/core/store/operation';
import { type OrderProof, OrdersApi } from './api';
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

/** One order, whether it is read or changed. */
const placeOf = (orderNumber: string) => `order ${orderNumber}`;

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
  { place: ({ payload }) => placeOf(payload) },
);

export const getInstoreOrderDetails = operation(
  'getInstoreOrderDetails',
  async ({ payload, onSuccess, onError }: Request<string>) => {
    const result = await OrdersApi.getInstoreOrderDetails(payload);
    notify(result.error ? onError : onSuccess);
    return result;
  },
);

interface OfOrder {
  orderNumber: string;
}

/** All that the shopper tells of one pick-up changes one order. */
const pickupOf = { place: ({ orderNumber }: OfOrder) => placeOf(orderNumber) };

export const setOrderPickupStatus = operation(
  'setOrderPickupStatus',
  (change: OfOrder & { status: number; location?: string }, { getState }) =>
    OrdersApi.setOrderPickupStatus({
      ...change,
      ...selectOrderEmailAndZip(getState(), change.orderNumber),
    }),
  pickupOf,
);

export const setOrderCurbsideVehicle = operation(
  'setOrderCurbsideVehicle',
  (change: OfOrder & { type: string; color: string }, { getState }) =>
    OrdersApi.setOrderCurbsideVehicle({
      ...change,
      ...selectOrderEmailAndZip(getState(), change.orderNumber),
    }),
  pickupOf,
);

export const setOrderPickupType = operation(
  'setOrderPickupType',
  (change: OfOrder & { type: number }, { getState }) =>
    OrdersApi.setOrderPickupType({
      ...change,
      ...selectOrderEmailAndZip(getState(), change.orderNumber),
    }),
  pickupOf,
);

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
