import { selectIsGuest } from '@/api/auth/selectors';
import {
  purchaseAnalyticsEvent,
  purchaseFulfillmentTypeEvent,
  submitOrderErrorEvent,
} from '@/core/reports/events';
import { notify, operation, type Request } from '@/core/store/operation';
import type { RootState } from '@/core/store/state';
import { leaveCartBehind } from '@/features/cart/api';
import { getCart } from '@/features/cart/operations';
import { selectCartsPaymentMethod } from '@/features/cart/payment/selectors';
import {
  selectCartRegistryStatus,
  selectIsShippingToRegistrant,
} from '@/features/cart/registry/selectors';
import { selectCartDetails } from '@/features/cart/selectors';
import { trackRegistryOrderPlacement } from '@/features/registry/orderEvents';
import { reloadRegistriesOf } from '@/features/registry/reloadRegistriesOf';
import { type OrderSubmission, PlacingApi } from './api';
import type { OrderConfirmationModel } from './confirmation';
import { trueOutcome } from './lostOrder';
import { isPaid, isPending } from './paymentResult';

/** `state` still has the cart as it was ordered. */
function reportPurchase(order: OrderConfirmationModel, state: RootState): void {
  purchaseAnalyticsEvent(order);
  purchaseFulfillmentTypeEvent(order);
  trackRegistryOrderPlacement({
    cartDetails: selectCartDetails(state),
    orderData: order,
    isShippingToRegistrant: selectIsShippingToRegistrant(state),
    registryId: selectCartRegistryStatus(state).registryId,
  });
}

/** Places the order. The service orders each cart once, however often it is asked to. */
export const submitOrder = operation(
  'submitOrder',
  async (
    { payload, onSuccess, onError }: Request<OrderSubmission, [orderNumber?: string]>,
    store,
  ) => {
    const state = store.getState();
    const result = await trueOutcome(PlacingApi.submitOrder(payload), store);
    const { data: order, error } = result;
    if (order) {
      notify(onSuccess, order.pickUpLocations.length > 0 ? order.number || undefined : undefined);
      notify(reportPurchase, order, state);
      leaveCartBehind(payload.cartId);
      store.dispatch(getCart());
      store.dispatch(reloadRegistriesOf(state.cart.cartDetails));
    } else {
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

/** The answer usually sends the shopper to PayPal. */
export const initiatePayPalPayment = operation(
  'initiatePayPalPayment',
  ({ cartId, paymentMethodData }: PayPalStart, store) =>
    trueOutcome(PlacingApi.initiatePayPalPayment(cartId, paymentMethodData), store),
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
    const { cartDetails } = store.getState().cart;
    const result = await trueOutcome(PlacingApi.finalizePayPalPayment(cartId, details), store);
    const { data } = result;
    if (data && (isPaid(data) || isPending(data))) {
      leaveCartBehind(cartId);
      store.dispatch(reloadRegistriesOf(cartDetails));
    }
    if (data) store.dispatch(getCart());
    return result;
  },
);
