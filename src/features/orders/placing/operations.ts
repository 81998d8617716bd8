/*
 * Sends orders and PayPal payments, and brings the store up to date once their outcome is known.
 * Each operation hands `place` its request and a test for whether an answer means a placed order;
 * `place` adds a way to reload the cart and passes everything to `placeOrderReliably`.
 * `submitOrder` and `finalizePayPalPayment` read the state before they send, because the cart may
 * be reloaded or cleared later, while reports and reloads still need the ordered one. `findOrder`
 * deals with orders whose answer got lost, and ends with the same report and reload.
 */
import { selectIsCustomer, selectIsGuest } from '@/api/auth/selectors';
import { withRetries } from '@/api/http/withRetries';
import type { ServiceResult } from '@/core/errors/requestError';
import { clearError } from '@/core/errors/slice';
import { notify, type OperationTools, operation, type Request } from '@/core/store/operation';
import { selectReadStatus } from '@/core/store/reads';
import type { AppDispatch, RootState } from '@/core/store/state';
import type { CartModel } from '@/features/cart/models';
import { getCart } from '@/features/cart/operations';
import { selectCartsPaymentMethod } from '@/features/cart/payment/selectors';
import {
  selectCartRegistryStatus,
  selectIsShippingToRegistrant,
} from '@/features/cart/registry/selectors';
import { selectCartDetails } from '@/features/cart/selectors';
import { clearCart } from '@/features/cart/slice';
import { trackRegistryOrderPlacement } from '@/features/registry/orderEvents';
import { reloadRegistriesOf } from '@/features/registry/reloadRegistriesOf';
import { getGiftCards } from '@/features/wallet/gift-cards/operations';
import { getAccountOffers } from '@/features/wallet/offers/operations';
import { getOnlineOrders } from '../operations';
import { type OrderSubmission, PlacingApi } from './api';
import type { OrderConfirmationModel } from './confirmation';
import {
  purchaseAnalyticsEvent,
  purchaseFulfillmentTypeEvent,
  submitOrderErrorEvent,
} from './events';
import { findLostOrder, type Placing, placeOrderReliably } from './lostOrder';
import { orderFound } from './ordersInDoubt';
import { isPaid, isPending, type PaymentResult } from './paymentResult';
import { tellUnseenOrder } from './unseenOrder';

/** `state` must still contain the cart as it was ordered. */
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

/** Reloads everything that an order changes. `ordered` is the cart as it was ordered. */
export const reloadAfterOrder =
  (ordered: CartModel | null) =>
  (dispatch: AppDispatch, getState: () => RootState): void => {
    // Nothing here is awaited: the requests start one after another and run side by side, and the
    // caller doesn't learn when they end.
    dispatch(getCart());
    const state = getState();
    if (selectIsCustomer(state)) dispatch(getOnlineOrders(undefined));
    // The ordered cart has to come from the caller, since the one in the store may already be
    // cleared or replaced.
    dispatch(reloadRegistriesOf(ordered));
    // If these haven't been loaded yet, the pages that show them will do so.
    if (selectReadStatus(state, getGiftCards, undefined).wasAnswered) dispatch(getGiftCards());
    if (selectReadStatus(state, getAccountOffers, undefined).wasAnswered) {
      dispatch(getAccountOffers());
    }
  };

function place<Answer>(
  placing: Omit<Placing<Answer>, 'reloadCart'>,
  { dispatch, getState, hasLeft }: OperationTools,
) {
  // `unwrap` rejects when the cart can't be loaded. Both outcomes are turned into a
  // `ServiceResult`, so `withRetries` gets a failure as a value with its status, not as a
  // rejection.
  const load = (): Promise<ServiceResult<CartModel>> =>
    dispatch(getCart())
      .unwrap()
      .then(
        (data) => ({ data }),
        (error) => ({ error, status: error.status }),
      );
  // Resolves to undefined if the cart couldn't be loaded, and also if `hasLeft` is true. That is
  // asked after the wait, because it can change while the retries run.
  async function reloadCart() {
    const { data } = await withRetries(load);
    return hasLeft() ? undefined : data;
  }
  return placeOrderReliably({ ...placing, reloadCart }, getState());
}

export const submitOrder = operation(
  'submitOrder',
  async (
    { payload, onSuccess, onError }: Request<OrderSubmission, [orderNumber?: string]>,
    store,
  ) => {
    // This snapshot keeps the cart as it was ordered, as `reportPurchase` requires. Reading the
    // state after `place` could give a reloaded cart instead.
    const state = store.getState();
    const { cartId, paymentType = '' } = payload;
    const send = () => PlacingApi.submitOrder(payload);
    // Any answer to this request counts as a placed order, unlike the PayPal answers, which have
    // to be examined.
    const result = await place({ cartId, paymentType, send, isPlaced: () => true }, store);
    const { data: order, error } = result;
    if (order) {
      // The number is passed on only for an order with a pickup location. With one location and
      // the number '123', `onSuccess` gets '123'; with no location or an empty number, it gets
      // undefined.
      notify(onSuccess, order.pickUpLocations.length > 0 ? order.number || undefined : undefined);
      notify(reportPurchase, order, state);
      store.dispatch(reloadAfterOrder(state.cart.cartDetails));
    } else {
      submitOrderErrorEvent(error, selectCartsPaymentMethod(state), selectIsGuest(state));
      notify(onError);
    }
    return result;
  },
);

const PAY_PAL = 'paypal';

/**
 * A pending payment counts as an order too: 'Received' without a number fails `isPaid` but passes
 * `isPending`.
 */
const isOrder = (result: PaymentResult) => isPaid(result) || isPending(result);

interface PayPalStart {
  cartId: string;
  paymentMethodData: object;
}

/** The response usually contains a redirect to PayPal. */
export const initiatePayPalPayment = operation(
  'initiatePayPalPayment',
  ({ cartId, paymentMethodData }: PayPalStart, store) => {
    const send = () => PlacingApi.initiatePayPalPayment(cartId, paymentMethodData);
    // Stricter than `isOrder`: at this step a 'Pending' answer without a number isn't taken for a
    // placed order.
    const isPlaced = (answer: unknown) => isPaid(answer as PaymentResult);
    return place({ cartId, paymentType: PAY_PAL, send, isPlaced }, store);
  },
);

/**
 * `cartId` is split off for the call; the other three fields are sent together as its second
 * argument.
 */
interface PayPalReturn {
  cartId: string;
  details: unknown;
  originalPaymentConfiguration: object;
  version: number;
}

/** Places the order after the shopper has returned from PayPal. */
export const finalizePayPalPayment = operation(
  'finalizePayPalPayment',
  async ({ cartId, ...details }: PayPalReturn, store) => {
    const { dispatch } = store;
    const state = store.getState();
    const send = () => PlacingApi.finalizePayPalPayment(cartId, details);
    const result = await place({ cartId, paymentType: PAY_PAL, send, isPlaced: isOrder }, store);
    // An answer that isn't an order reloads only the cart. Without any answer data, neither branch
    // runs and the caller finds the error in the result.
    if (result.data && isOrder(result.data)) dispatch(reloadAfterOrder(state.cart.cartDetails));
    else if (result.data) dispatch(getCart());
    return result;
  },
);

/**
 * Has the shape of a thunk, so `endCheckout` can dispatch it as it is.
 */
export function clearPlacingErrors(dispatch: AppDispatch): void {
  dispatch(clearError(submitOrder.typePrefix));
  dispatch(clearError(finalizePayPalPayment.typePrefix));
}

/** Clears the cart and the errors of earlier attempts. */
export function endCheckout(dispatch: AppDispatch): void {
  dispatch(clearPlacingErrors);
  dispatch(clearCart());
}

/**
 * The search that is running now, shared by all callers. Calls that overlap get the same promise,
 * so a found order is reported once and not once per call.
 */
let search: Promise<boolean> | undefined;

/**
 * Checks the shopper's orders in doubt. Resolves to true if one was placed; then the app opens its
 * confirmation before it looks for the next one.
 */
export const findOrder =
  () =>
  async (dispatch: AppDispatch, getState: () => RootState): Promise<boolean> => {
    // An order found earlier is still marked in the store, so no new search starts until that mark
    // is gone.
    if (getState().orderInDoubt.isFound) return true;
    search ??= findLostOrder()
      .then((order) => {
        if (!order) {
          tellUnseenOrder();
          return false;
        }
        // Must be read before `endCheckout` clears the cart. The report and the reload below both
        // use the cart in this snapshot.
        const state = getState();
        notify(reportPurchase, order, state);
        dispatch(orderFound(order));
        dispatch(endCheckout);
        dispatch(reloadAfterOrder(state.cart.cartDetails));
        return true;
      })
      .finally(() => {
        // Runs after a failure as well; otherwise later calls would get the same rejected promise
        // again.
        search = undefined;
      });
    return search;
  };

/**
 * Adds these operations to the store's types under their own prefixes. TypeScript accepts such
 * computed keys only while `typePrefix` has a literal type.
 */
declare module '@/core/store/state' {
  interface OperationsByType {
    [submitOrder.typePrefix]: typeof submitOrder;
    [finalizePayPalPayment.typePrefix]: typeof finalizePayPalPayment;
  }
}
