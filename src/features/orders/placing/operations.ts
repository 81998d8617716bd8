import { selectIsGuest } from '@/api/auth/selectors';
import { HttpErrorResponseModel, type ServiceResult } from '@/core/errors/requestError';
import {
  purchaseAnalyticsEvent,
  purchaseFulfillmentTypeEvent,
  submitOrderErrorEvent,
} from '@/core/reports/events';
import { notify, type OperationTools, operation, type Request } from '@/core/store/operation';
import { leaveCartBehind } from '@/features/cart/api';
import { getCart } from '@/features/cart/operations';
import { selectCartsPaymentMethod } from '@/features/cart/payment/selectors';
import {
  selectCartRegistryStatus,
  selectIsShippingToRegistrant,
} from '@/features/cart/registry/selectors';
import { selectCartDetails } from '@/features/cart/selectors';
import { trackRegistryOrderPlacement } from '@/features/registry/orderEvents';
import { type OrderSubmission, PlacingApi } from './api';
import type { OrderConfirmationModel } from './confirmation';
import { findLostOrder } from './lostOrder';

/** The outcome of what places an order, also when its answer was lost or said nothing. */
async function truly<Placed extends OrderConfirmationModel>(
  placing: Promise<ServiceResult<Placed>>,
  { getState }: OperationTools,
): Promise<ServiceResult<Placed | OrderConfirmationModel>> {
  const atStart = getState();
  const result = await placing;
  if (result.data) return result;
  const cart = selectCartDetails(atStart);
  const lost = cart && (await findLostOrder(cart, atStart.orders.onlineOrderIds));
  return lost ? { data: lost } : { ...result, error: result.error ?? HttpErrorResponseModel() };
}

/** What has been ordered is no longer in the cart. */
function finish(order: OrderConfirmationModel, { dispatch, getState }: OperationTools): void {
  const state = getState();
  purchaseAnalyticsEvent(order);
  purchaseFulfillmentTypeEvent(order);
  trackRegistryOrderPlacement({
    cartDetails: selectCartDetails(state),
    orderData: order,
    isShippingToRegistrant: selectIsShippingToRegistrant(state),
    registryId: selectCartRegistryStatus(state).registryId,
  });
  leaveCartBehind();
  dispatch(getCart());
}

/** Places the order. The service orders each cart once, however often it is asked to. */
export const submitOrder = operation(
  'submitOrder',
  async (
    { payload, onSuccess, onError }: Request<OrderSubmission, [orderNumber?: string]>,
    store,
  ) => {
    const result = await truly(PlacingApi.submitOrder(payload), store);
    const { data: order, error } = result;
    if (order) {
      notify(onSuccess, order.pickUpLocations.length > 0 ? order.number || undefined : undefined);
      finish(order, store);
    } else {
      const state = store.getState();
      submitOrderErrorEvent(error, selectCartsPaymentMethod(state), selectIsGuest(state));
      notify(onError);
    }
    return result;
  },
);

interface PayPalStart {
  cartId: string;
  paymentMethodData: object;
}

export const initiatePayPalPayment = operation(
  'initiatePayPalPayment',
  ({ cartId, paymentMethodData }: PayPalStart) =>
    PlacingApi.initiatePayPalPayment(cartId, paymentMethodData),
);

interface PayPalReturn {
  cartId: string;
  details: unknown;
  originalPaymentConfiguration: object;
  version: number;
}

/** The shopper is back from PayPal: this places the order. */
export const finalizePayPalPayment = operation(
  'finalizePayPalPayment',
  async ({ cartId, ...details }: PayPalReturn, store) => {
    const result = await truly(PlacingApi.finalizePayPalPayment(cartId, details), store);
    if (result.data?.number) finish(result.data, store);
    else if (result.data) store.dispatch(getCart());
    return result;
  },
);
