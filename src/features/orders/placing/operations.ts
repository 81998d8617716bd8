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
import { type OrderSubmission, PayPalResultModel, PlacingApi } from './api';
import type { OrderConfirmationModel } from './confirmation';
import { findLostOrder } from './lostOrder';

/** The outcome of what places an order, also when its answer was lost or said nothing. */
async function truly<Answer>(
  placing: Promise<ServiceResult<Answer>>,
  { getState }: OperationTools,
): Promise<ServiceResult<Answer | OrderConfirmationModel>> {
  const { cart, orders } = getState();
  const result = await placing;
  if (result.data) return result;
  const lost = cart.cartDetails && (await findLostOrder(cart.cartDetails, orders.onlineOrderIds));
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

const AUTHORISED = 'Authorised';

interface PayPalStart {
  cartId: string;
  paymentMethodData: object;
}

/** The answer usually sends the shopper to PayPal. */
export const initiatePayPalPayment = operation(
  'initiatePayPalPayment',
  async ({ cartId, paymentMethodData }: PayPalStart, store) => {
    const start = PlacingApi.initiatePayPalPayment(cartId, paymentMethodData);
    const { data, ...result } = await truly(start, store);
    return { ...result, data: data && { resultCode: AUTHORISED, ...data } };
  },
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
    const end = PlacingApi.finalizePayPalPayment(cartId, details);
    const { data, ...result } = await truly(end, store);
    // An order that was found by its cart has no code.
    const order = data && PayPalResultModel({ resultCode: AUTHORISED, ...data });
    if (order?.number || order?.resultCode === AUTHORISED) finish(order, store);
    else if (order) store.dispatch(getCart());
    return { ...result, data: order };
  },
);
